import { DeviceKind } from '../models/casino';

/** What the client runs on. The servers know a game's versions by it. */
export function deviceKind(): DeviceKind {
  const { maxTouchPoints, userAgent } = navigator;
  if (userAgent.includes('Android')) return DeviceKind.Android;
  // A tablet of the same maker calls itself a computer.
  const isTablet = userAgent.includes('Macintosh') && maxTouchPoints > 1;
  if (/iPhone|iPad|iPod/.test(userAgent) || isTablet) return DeviceKind.Iphone;
  return /Mobi/.test(userAgent) ? DeviceKind.OtherMobile : DeviceKind.Desktop;
}
