import { Injectable } from '@angular/core';
import { sha256 } from './sha256';

/** Tells one device from another by what its browser says of it. Nothing is stored. */
@Injectable({ providedIn: 'root' })
export class VisitorId {
  read(): Promise<string> {
    const { width, height, colorDepth } = screen;
    const { hardwareConcurrency, language, maxTouchPoints, userAgent } = navigator;
    const zone = Intl.DateTimeFormat().resolvedOptions().timeZone;
    const traits = [userAgent, language, zone, width, height, colorDepth, devicePixelRatio];
    const text = [...traits, hardwareConcurrency, maxTouchPoints].join('|');
    return Promise.resolve(sha256(text).slice(0, 20));
  }
}
