import { DOCUMENT, inject, Injectable } from '@angular/core';
import { environment } from '../../environments/environment';
import { isNative } from './native';

export interface PromptTexts {
  readonly title: string;
  readonly reason: string;
  readonly accept: string;
  readonly cancel: string;
}

/**
 * Asks the phone whether its owner is there. A browser can't tell: there the answer is no, but in a
 * build for the demo platform, where a question stands in for the finger.
 */
@Injectable({ providedIn: 'root' })
export class BiometricPrompt {
  private readonly document = inject(DOCUMENT);

  async isAvailable(): Promise<boolean> {
    if (!isNative()) return environment.Demo;
    const { NativeBiometric } = await import('@capgo/capacitor-native-biometric');
    const { isAvailable } = await NativeBiometric.isAvailable({ useFallback: false });
    return isAvailable;
  }

  /** False when the player cancels or is not recognised. */
  async verify(texts: PromptTexts): Promise<boolean> {
    if (!isNative()) return environment.Demo && this.question(texts);
    const { title, reason, cancel } = texts;
    const { NativeBiometric } = await import('@capgo/capacitor-native-biometric');
    try {
      await NativeBiometric.verifyIdentity({ title, reason, negativeButtonText: cancel });
      return true;
    } catch {
      return false;
    }
  }

  private question({ title, reason, accept, cancel }: PromptTexts): Promise<boolean> {
    const dialog = this.document.createElement('dialog');
    dialog.className = 'alert';
    dialog.ariaLabel = title;
    const heading = this.document.createElement('h2');
    heading.textContent = title;
    const text = this.document.createElement('p');
    text.textContent = reason;
    const form = this.document.createElement('form');
    form.method = 'dialog';
    form.append(this.button(accept, 'yes'), this.button(cancel, ''));
    dialog.append(heading, text, form);
    this.document.body.append(dialog);
    dialog.showModal();
    return new Promise((resolve) => {
      dialog.addEventListener('close', () => {
        dialog.remove();
        resolve(dialog.returnValue === 'yes');
      });
    });
  }

  private button(label: string, value: string): HTMLButtonElement {
    const button = this.document.createElement('button');
    button.className = 'button';
    button.textContent = label;
    button.value = value;
    return button;
  }
}
