import { inject, Injectable } from '@angular/core';
import { AppVersion } from './app-version';

export interface UpdateStatus {
  readonly msg: string;
}

export const upToDate: UpdateStatus = { msg: 'success, up to date.' };

/**
 * Brings the newest app from the brand's own server. The phone's system installs it, after it has asked
 * the player and checked who signed it.
 */
@Injectable({ providedIn: 'root' })
export class SelfUpdate {
  private readonly app = inject(AppVersion);

  /** Reads a manifest of the form `<update><version>12</version><url>…</url></update>`. */
  async check(manifest: string): Promise<UpdateStatus> {
    const installed = await this.app.versionCode();
    if (installed === undefined) return upToDate;

    const reply = await fetch(manifest, { cache: 'no-store' });
    if (!reply.ok) throw new Error(`the manifest can't be read (${reply.status})`);
    const { version, url } = readManifest(await reply.text(), manifest);
    if (version <= installed) return upToDate;
    open(url, '_blank');
    return { msg: 'update available' };
  }
}

/** Takes an app only from the server that the manifest came from. */
export function readManifest(text: string, address: string): { version: number; url: string } {
  const update = new DOMParser().parseFromString(text, 'text/xml');
  const version = Number(update.querySelector('version')?.textContent);
  const url = new URL(update.querySelector('url')?.textContent?.trim() ?? '', address);
  if (!(version > 0)) throw new Error('the manifest names no version');
  if (url.origin !== new URL(address).origin) throw new Error('the app lies on another server');
  return { version, url: url.href };
}
