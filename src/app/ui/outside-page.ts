import {
  Component,
  computed,
  DestroyRef,
  type ElementRef,
  inject,
  input,
  linkedSignal,
  viewChild,
} from '@angular/core';
import { DomSanitizer, type SafeResourceUrl } from '@angular/platform-browser';
import { LoadingText } from './loading-text';

/** Finds the height, in pixels, in a message of the site; undefined in every other message. */
export type HeightReader = (message: unknown) => unknown;

/** Another site in a frame. Only an http(s) address is shown; anything else leaves the place empty. */
@Component({
  selector: 'app-outside-page',
  imports: [LoadingText],
  template: `
    @for (load of loads(); track load) {
      @if (isLoading()) {
        <app-loading-text />
      }
      <iframe
        #frame
        allowfullscreen
        [attr.scrolling]="scrolls() ? null : 'no'"
        [src]="load"
        [title]="name()"
        [attr.id]="frameId()"
        [attr.class]="frameClass()"
        (load)="noteLoad(frame)"
      ></iframe>
    }
  `,
  styles: `
    :host {
      position: relative;
      display: block;
      overflow: hidden;
      height: 100%;
    }
    /* Behind the frame, which covers it with the first thing that it draws */
    app-loading-text {
      position: absolute;
      inset: 0 0 auto;
      padding: 0 var(--edge);
    }
    iframe {
      position: relative;
      display: block;
      width: 100%;
      height: 100%;
      border: 0;
    }
  `,
  host: { '[style.height.px]': 'height()' },
})
export class OutsidePage {
  /** From the brand's configuration, or a server's answer. */
  readonly address = input<string>();
  /** Another number loads the same address again. */
  readonly round = input(0);
  readonly name = input.required<string>();
  readonly frameId = input<string>();
  readonly frameClass = input<string>();
  /** Given for a site that tells its height: the place is as high from then on. */
  readonly heightIn = input<HeightReader>();
  /** Addresses of the sites that may tell it. Without them it is whatever the frame shows. */
  readonly tellers = input<readonly string[]>();

  /** Not, where the site wants all of it to be seen at once. */
  readonly scrolls = input(true);

  private readonly sanitizer = inject(DomSanitizer);
  private readonly frame = viewChild<ElementRef<HTMLIFrameElement>>('frame');

  /** Each load has a frame of its own: the browser's way back leaves the page, not the site's last load. */
  protected readonly loads = computed((): readonly SafeResourceUrl[] => {
    this.round();
    const address = this.address();
    return address && isWebAddress(address)
      ? [this.sanitizer.bypassSecurityTrustResourceUrl(address)]
      : [];
  });
  protected readonly isLoading = linkedSignal({ source: this.loads, computation: () => true });
  protected readonly height = linkedSignal<string | undefined, number | undefined>({
    source: this.address,
    computation: () => undefined,
  });

  constructor() {
    const hear = (message: MessageEvent<unknown>): void => {
      const height = this.isHeard(message) ? lengthOf(this.heightIn()?.(message.data)) : undefined;
      if (height !== undefined) this.height.set(height);
    };
    addEventListener('message', hear);
    inject(DestroyRef).onDestroy(() => removeEventListener('message', hear));
  }

  /** Browsers tell the load of a frame that is still empty, too. */
  protected noteLoad({ contentDocument }: HTMLIFrameElement): void {
    if (contentDocument?.URL !== 'about:blank') this.isLoading.set(false);
  }

  private isHeard({ origin, source }: MessageEvent<unknown>): boolean {
    const tellers = this.tellers();
    return (
      !!source &&
      source === this.frame()?.nativeElement.contentWindow &&
      (!tellers || tellers.some((site) => URL.canParse(site) && new URL(site).origin === origin))
    );
  }
}

/** What a frame may show. */
export function isWebAddress(address: string): boolean {
  return URL.canParse(address) && /^https?:$/.test(new URL(address).protocol);
}

/** A number of pixels above 0, also as a text; undefined for anything else. */
export function lengthOf(told: unknown): number | undefined {
  const length = typeof told === 'string' ? Number(told) : told;
  return typeof length === 'number' && Number.isFinite(length) && length > 0 ? length : undefined;
}
