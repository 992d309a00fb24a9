import type { Entry, FileError } from '../assets/fileEntries.ts';

/**
 * What the phone app's shell offers to the client. Every service may be missing: older apps have fewer.
 * In a browser there is no bridge at all.
 */
export interface DeviceBridge {
  device?: DeviceInformation;
  statusBar?: { hide(): void };
  splashScreen?: { show(): void; hide(): void };
  keyboard?: {
    show?(): void;
    hide?(): void;
    /** Whether the web view scrolls when the soft keyboard makes it smaller. */
    disableScroll?(disabled: boolean): void;
    hideFormAccessoryBar?(hidden: boolean): void;
  };
  dialogs?: { alert(message: string, onClose: () => void, title: string, button?: string): void };
  push?: PushService;
  secureStore?: SecureStore;
  advertising?: AdvertisingService;
  mediaPlayer?: NativePlayerFactory;
  files?: DeviceFiles;
  camera?: DeviceCamera;
  fileTransfer?: FileTransfer;
  /** Networks that have films with ads. */
  adNetworks?: { vungle?: VungleAds; unityAds?: UnityAds; adMob?: AdMob; kidoz?: KidozAds };
  /** Android only: an app may close itself there. */
  exitApp?(): void;
}

/** Known from device ready on. */
export interface DeviceInformation {
  /** "iOS", "Android", ... */
  platform: string;
  version: string;
  model: string;
  uuid: string;
}

export interface PushService {
  register(
    onSuccess: (result: unknown) => void,
    onError: (reason: unknown) => void,
    options: Record<string, string>,
  ): void;
}

/** What Vungle and Unity Ads tell: one of `RewardVideoEventType`. */
type TellOfFilms = (event: number) => void;

export interface VungleAds {
  init(tell: TellOfFilms): void;
  playVungleVideo(): void;
  setUserConsent(isAllowed: boolean): void;
}

export interface UnityAds {
  init(tell: TellOfFilms): void;
  showRewardedVideoAd(): void;
}

/** What it does is told by events on the document, such as "admob.rewarded.dismiss". */
export interface AdMob {
  start(): Promise<void>;
  /** A failed load has a `code`. */
  createAd(kind: 'rewarded' | 'rewardedi', unitId: string): AdMobAd;
  /** iOS asks its user. */
  requestTrackingAuthorization?(): Promise<unknown>;
}

export interface AdMobAd {
  load(): Promise<void>;
  show(): Promise<void>;
  isLoaded(): boolean;
}

/** The plugin's native side: an action by name. With "setUp" it tells from then on what happens, by words of its own. */
export interface KidozAds {
  exec(action: string, onStatus?: (status: unknown) => void, onError?: (reason: unknown) => void): void;
}

/** Values by service and key, kept by the device even when the app is removed. */
export interface SecureStore {
  get(onSuccess: (value: string) => void, onError: (reason: unknown) => void, service: string, key: string): void;
  set(onSuccess: () => void, onError: (reason: unknown) => void, service: string, key: string, value: string): void;
  remove(onSuccess: () => void, onError: (reason: unknown) => void, service: string, key: string): void;
}

export interface AdvertisingService {
  /** Answers with JSON text: {asid, limitedAdTracking}. */
  getAsid(onSuccess: (answer: string) => void, onError: (reason: unknown) => void): void;
}

/** The app's own file system. */
export interface DeviceFiles {
  /** Address of the directory whose content the device may drop when it needs the room. */
  cacheDirectory: string;
  /** Address of the directory that iOS shows to the user. */
  documentsDirectory: string;
  resolveFileUrl(url: string, onSuccess: (entry: Entry) => void, onError: (error: FileError) => void): void;
}

/** The phone's album and its camera. */
export interface DeviceCamera {
  /** Answers with the address of a file; whoever closes the picker without a choice is an error, too. */
  getPicture(onSuccess: (fileAddress: string) => void, onError: (reason: unknown) => void, wanted: WantedFile): void;
  /** Films one clip or more. */
  captureVideo?(
    onSuccess: (files: CapturedFile[]) => void,
    onError: (error: { code: number; message?: string }) => void,
    options: { limit: number },
  ): void;
}

export interface WantedFile {
  source: 'library' | 'camera';
  media: 'pictures' | 'films';
  /** Of a JPEG, up to 100. */
  quality?: number;
  /** Scaled to fit. */
  targetWidth?: number;
  targetHeight?: number;
  correctOrientation: boolean;
  saveToPhotoAlbum?: boolean;
  /** The button that tablets hang the picker on. */
  popover: { x: number; y: number; width: number; height: number };
}

export interface CapturedFile {
  /** Address of the file. */
  localURL: string;
  name: string;
  type: string;
}

/** Error of `captureVideo`: nothing was filmed. */
export const CAPTURE_CANCELLED = 3;

/** Sends files that the web view cannot read itself. */
export interface FileTransfer {
  upload(
    fileAddress: string,
    serverAddress: string,
    onSuccess: (answer: { responseText: string }) => void,
    onError: (failure: TransferFailure) => void,
    options: { fileKey: string; fileName: string; mimeType: string; params: Record<string, string | number> },
    onProgress: (progress: { lengthComputable: boolean; loaded: number; total: number }) => void,
  ): void;
}

export interface TransferFailure {
  code: number;
  /** Of the answer, where one came. */
  httpStatus?: number;
  /** Address of the file. */
  source: string;
}

/** Failure of a transfer: the line broke. */
export const CONNECTION_ERROR = 3;

/** Android's own player for sounds; `status` (`NATIVE_PLAYER_STATUS`) tells how the clip goes on. */
export type NativePlayerFactory = (
  address: string,
  onSuccess: () => void,
  onError: (reason: unknown) => void,
  onStatus: (status: number) => void,
) => NativePlayer;

export interface NativePlayer {
  play(): void;
  stop(): void;
  /** Milliseconds from the beginning. A file that cannot be read is noticed here. */
  seekTo(position: number): void;
  /** Seconds; negative while unknown. */
  getDuration(): number;
  release(): void;
}

export const NATIVE_PLAYER_STATUS = { starting: 1, running: 2, paused: 3, stopped: 4 } as const;

/** Events of the shell, all on the document. iOS tells a pause by the app's active state. */
export const DEVICE_EVENTS = {
  ready: 'deviceready',
  pause: 'pause',
  resume: 'resume',
  iosPause: 'resign',
  iosResume: 'active',
  backButton: 'backbutton',
} as const;

declare global {
  interface Window {
    deviceBridge?: DeviceBridge;
    /** Running inside the phone app. */
    isDeviceApp?: boolean;
    /** Started through the phone app's index page. */
    _indexhtml?: boolean;
    /** The web site's own browser client. */
    _browser_client?: boolean;
    /** In front of the addresses of pictures and styles; empty means none. */
    cdnPrefix?: string;
    /** Set by hand in the console: the client then never reloads itself. */
    stopReloads?: boolean;
  }
}
