import { Component, DOCUMENT, inject, input, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map, of } from 'rxjs';
import { deviceKind } from '../../../device/device-kind';
import { DeviceKind, type GameDto } from '../../../models/casino';
import type { ImportScripts } from '../../../models/product-launch';
import { report } from '../../../Services/api';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { ScriptLoaderService } from '../../../Services/script-loader.service';
import { PlayerIdentification } from '../player-identification/player-identification.component';
import { ProductFrame } from '../product-launch/product-frame';
import { ProductLaunch } from '../product-launch/product-launch';
import { launchSite, type Manner, needsDocument } from './launch-site';

/** Its page looks for a frame of this name, and wants no scroll bars around it. */
const plugin = { product: 70, id: 'seven-plugin' };

/** Opens a provider's own lobby, or one of its games, where the server says. */
@Component({
  selector: 'app-provided-product',
  imports: [PlayerIdentification, ProductFrame, TranslatePipe],
  template: `
    <app-product-frame
      id="casinoIframeCompleteBlock"
      [frameClass]="scriptNames()"
      [frameId]="ProductId() === plugin.product ? plugin.id : undefined"
      [launch]="launch"
      [name]="game()?.Name ?? (name() | translate)"
      [scrolls]="ProductId() !== plugin.product"
    />
    @if (_ErrorCode() === needsDocument && launch.step() === 'refused') {
      <div class="form inset">
        <p class="notice danger">{{ 'Generics.RequiresDocument' | translate }}</p>
        <app-player-identification (emiterEnd)="launch.repeat()" />
      </div>
    }
  `,
})
export class ProvidedProduct {
  private readonly document = inject(DOCUMENT);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private readonly scripts = inject(ScriptLoaderService);

  readonly ProductId = input.required<number>();
  /** A text or its key. */
  readonly name = input.required<string>();
  /** Without one the provider's lobby opens. */
  readonly game = input<GameDto>();
  /** The site that its player comes from; empty for the brand's own. */
  readonly site = input('');
  readonly manner = input<Manner>({});

  protected readonly needsDocument = needsDocument;
  protected readonly plugin = plugin;
  protected readonly _ErrorCode = signal(0);
  /** The names of the product's scripts: by its own, each finds the frame that it is for. */
  protected readonly scriptNames = signal('');

  protected readonly launch = new ProductLaunch(({ config, host }) => {
    const ParentGame = this.game() ?? null;
    const ProductId = ParentGame?.ProductId ?? this.ProductId();
    const DeviceId = deviceKind();
    const ChildGame =
      ParentGame?.GamesByDevice?.find((version) =>
        [DeviceId, DeviceKind.Any].includes(version.DeviceId),
      ) ?? null;
    if (ParentGame && !ChildGame) return of({ refusal: 'Casino.GameNotAvailable' });

    const SiteId = Number(this.site() || host.IdSite);
    const request = { SiteId, ProductId, ChildGame, ParentGame, DeviceId };
    return this.requests.send(this.players.InitProduct, request).pipe(
      map((answer) => {
        if (!answer) return answer;
        this._ErrorCode.set(answer.ErrorCode ?? 0);
        const { hostname } = this.document.location;
        const site = launchSite(ProductId, answer, config, this.manner(), hostname);
        if (!site.address) return site;
        this.scriptNames.set((answer.Scripts ?? []).map(({ Name }) => Name).join(' '));
        this.ImportScripts(answer.Scripts, 0);
        return { ...site, followUp: () => this.ImportScripts(answer.Scripts, 1) };
      }),
    );
  });

  /** Starts those of one kind. The product doesn't wait for them, and does without those that fail. */
  private ImportScripts(scripts: readonly ImportScripts[] | undefined, kind: number): void {
    for (const { ImportType, Name } of scripts ?? []) {
      if (ImportType !== kind) continue;
      this.scripts.LoadInTurn(Name).catch((failure) => report('Script', failure));
    }
  }
}
