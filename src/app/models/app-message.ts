/** A message of the site to its players, first received as a push. */
export interface PlayerAppPushNotifications {
  /** Null until the server has stored it. */
  id: number | null;
  /** The push message's own id. */
  idNotify?: string;
  idSite?: number;
  title?: string;
  subtitle?: string;
  body?: string;
  /** The push message as the device delivered it. */
  notification?: unknown;
  isReaded: boolean;
  /** A local notice was raised for it. */
  isSended: boolean;
}
