import { Injectable } from '@angular/core';
import type { DeviceInfoDto } from '../models/cashier-session';
import { isNative } from './native';

/** Describes the device and its browser to a server that wants to know who pays. */
@Injectable({ providedIn: 'root' })
export class DeviceInfo {
  read(): DeviceInfoDto {
    const { language, maxTouchPoints, userAgent } = navigator;
    const { width, height } = screen;
    return { userAgent, language, isApp: isNative(), hasTouch: maxTouchPoints > 0, width, height };
  }
}
