import {
  Component,
  computed,
  ElementRef,
  inject,
  input,
  output,
  signal,
  viewChildren,
} from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../environments/environment';
import { DataService } from '../../Services/DataService';
import { PageSurroundings } from '../../Services/surroundings';
import { Draft } from './draft';
import { Enrolment } from './enrolment';

const empty: readonly string[] = ['', '', '', ''];

/** Checks the code that the server sent, and welcomes the player. */
@Component({
  selector: 'app-code-step',
  imports: [TranslatePipe],
  templateUrl: './code-step.html',
})
export class CodeStep {
  private readonly data = inject(DataService);
  private readonly enrolment = inject(Enrolment);
  protected readonly draft = inject(Draft);

  readonly page = input.required<PageSurroundings>();
  readonly domain = input.required<string>();
  /** The player is in: nothing is left to type. */
  readonly isDone = input(false);
  readonly done = output();

  protected readonly digits = signal(empty);
  /** The key of what went wrong. */
  protected readonly _messageVerify = signal('');
  protected readonly isBusy = signal(false);
  protected readonly resend = signal<'ready' | 'busy' | 'sent'>('ready');
  private readonly isVerified = signal(false);
  private readonly boxes = viewChildren<ElementRef<HTMLInputElement>>('box');

  /** One site shows its visitors from one country neither code nor welcome. */
  protected readonly isShown = computed(() => {
    const { idSite, country } = environment.NoCode;
    const at = this.data.locationSession.value.country_code?.toLowerCase();
    return Number(this.page().host.IdSite) !== idSite || at !== country;
  });

  protected write(place: number, typed: string): void {
    // A pasted code fills the boxes from here on.
    const found = typed.replace(/\D/g, '').slice(0, empty.length - place);
    const digits = this.digits().map((digit, index) =>
      index === place ? (found[0] ?? '') : (found[index - place] ?? digit),
    );
    this.digits.set(digits);
    if (!found) return;
    this.boxes()[place + found.length]?.nativeElement.focus();
    if (digits.every(Boolean)) void this.VerifyAccount();
  }

  protected async VerifyAccount(): Promise<void> {
    if (this.isBusy() || this.isDone()) return;
    const code = this.digits().join('');
    if (code.length < empty.length && !this.isVerified()) return;
    this.isBusy.set(true);
    this._messageVerify.set('');
    try {
      if (await this.isCodeRight(code)) await this.ActionLoginForSite();
    } finally {
      this.isBusy.set(false);
    }
  }

  protected async SendEmailAgain(): Promise<void> {
    if (this.resend() !== 'ready') return;
    this.resend.set('busy');
    this._messageVerify.set('');
    const isSent = await this.enrolment.sendCodeAgain(this.page());
    this.resend.set(isSent ? 'sent' : 'ready');
    if (isSent) setTimeout(() => this.resend.set('ready'), 5000);
    else this._messageVerify.set('Generics.ErrorProcess');
  }

  private async isCodeRight(code: string): Promise<boolean> {
    if (this.isVerified()) return true;
    const outcome = await this.enrolment.verify(this.page(), code);
    this.isVerified.set(outcome === 'verified');
    if (outcome === 'verified') return true;
    this.digits.set(empty);
    this.boxes()[0]?.nativeElement.focus();
    const key = outcome === 'wrong' ? 'signupColumns.IncorrectCode' : 'Generics.ErrorProcess';
    this._messageVerify.set(key);
    return false;
  }

  /** The account stands by now: a login that fails can be tried again with the same button. */
  private async ActionLoginForSite(): Promise<void> {
    if (await this.enrolment.enter(this.page(), this.domain())) this.done.emit();
    else this._messageVerify.set('Generics.ErrorProcess');
  }
}
