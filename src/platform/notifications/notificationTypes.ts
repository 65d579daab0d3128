/** A notice as the phone hands it to the running app. */
export interface Notice {
  request: {
    identifier: string;
    content: { data?: Record<string, unknown> };
    trigger: { type?: string } | null;
  };
}

export interface Presentation {
  shouldShowAlert: boolean;
  shouldPlaySound: boolean;
  shouldSetBadge: boolean;
}

interface NoticeHandler {
  handleNotification(notice: Notice): Promise<Presentation>;
  handleSuccess(id: string): void;
  handleError(id: string, error: unknown): void;
}

interface LocalNotice {
  /** A new notice replaces an older one with the same identifier. */
  identifier: string;
  content: { title: string; body: string; data: Record<string, unknown> };
}

export interface Channel {
  name: string;
  vibrationPattern: number[];
  lightColor: string;
}

export type BackgroundTask = (input: { data?: unknown; error?: unknown }) => Promise<void>;

/** Listeners give the function that removes them. */
export interface PushService {
  isPhysicalDevice(): boolean;
  getDeviceToken(): Promise<string>;
  /** Android's; of the highest importance. */
  setChannel(id: string, channel: Channel): Promise<unknown>;
  setHandler(handler: NoticeHandler): void;
  registerTask(name: string): Promise<unknown>;
  onReceived(listener: (notice: Notice) => void): () => void;
  onTapped(listener: (notice: Notice) => void): () => void;
  /** The notice that the guest has tapped to start the app. Further calls return undefined. */
  takeLastTapped(): Notice | undefined;
  post(notice: LocalNotice): Promise<unknown>;
  /** Those that still stand in the phone's list. */
  getShown(): Promise<Notice[]>;
  dismiss(id: string): Promise<void>;
}
