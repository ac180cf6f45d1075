import type { ReceivedNotification } from '@/records/notification';

export interface PushPermission {
  alert?: boolean;
  badge?: boolean;
  sound?: boolean;
}

type Listener<Value> = (value: Value) => void;
type Unsubscribe = () => void;

/** The push service of the phone, or what plays it in a browser. */
export interface Messaging {
  requestPermission(options?: PushPermission): Promise<unknown>;
  register(): Promise<void>;
  getToken(): Promise<string>;
  deleteToken(): Promise<void>;
  onToken(listener: Listener<string>): Unsubscribe;
  /** One handler at a time: a new one takes the place of the last. */
  setBackgroundHandler(handler: Listener<ReceivedNotification>): void;
  /** Messages that arrive while the app is in front; the system shows nothing of them. */
  onMessage(listener: Listener<ReceivedNotification>): Unsubscribe;
  /** Entries of the system's tray that were tapped while the app runs. */
  onOpened(listener: Listener<ReceivedNotification>): Unsubscribe;
  /** The tray entry whose tap launched the app. */
  getLaunchNotification(): Promise<ReceivedNotification | undefined>;
  /** The number on the app's icon, where the system leaves it to the app. */
  setBadge(count: number): void;
}
