interface Bridge {
  isNativePlatform?(): boolean;
  getPlatform?(): string;
}

/** The phone's web view defines it before any script of the page runs; a browser has none. */
const bridge = (): Bridge | undefined => (globalThis as { Capacitor?: Bridge }).Capacitor;

/** Whether the client runs as an app on a phone, not in a browser. */
export const isNative = (): boolean => bridge()?.isNativePlatform?.() ?? false;
