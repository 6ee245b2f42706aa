import { DOCUMENT, inject, Injectable } from '@angular/core';
import { ScriptLoaderService } from '../../Services/script-loader.service';

interface CaptchaClient {
  ready(listener: () => void): void;
  execute(siteKey: string, options: { readonly action: string }): Promise<string>;
}

/** Asks the captcha service whether a person sits here. */
@Injectable({ providedIn: 'root' })
export class Captcha {
  private readonly scripts = inject(ScriptLoaderService);
  private readonly window = inject(DOCUMENT).defaultView;

  /** The service's answer; empty when there is none. */
  async answer(siteKey: string): Promise<string> {
    const { loaded } = await this.scripts.GetScript('RecaptchaV3', siteKey);
    const client = (this.window as { grecaptcha?: CaptchaClient } | null)?.grecaptcha;
    if (!loaded || !client) return '';
    return new Promise((resolve) => {
      client.ready(() => {
        client.execute(siteKey, { action: 'signup' }).then(resolve, () => resolve(''));
      });
    });
  }
}
