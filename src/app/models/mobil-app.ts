/** Checks the address of a game, or reports a device that opened the app. */
export interface MobilAppRequest {
  /** Empty in a report. */
  Url: string;
  /** What identifies the device. */
  Information?: string;
  IdSite?: number;
}
