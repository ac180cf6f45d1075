export interface Device {
  /** What the servers are told: every platform but iOS counts as Android. */
  systemName: 'android' | 'ios';
  bundleId: string;
  /** The number of the store build. */
  buildNumber: number;
}
