import { getOfflineLumt } from '../texts/offlineTexts.ts';
import { Lumt } from '../texts/Lumt.ts';

/** Tells something and goes on when it has been read: the phone app's own dialog, or the browser's, which shows the message alone. */
export function showAlert(message: string, title?: string, button?: string, onClose?: () => void): void {
  const { dialogs } = window.deviceBridge ?? {};
  if (window.isDeviceApp && dialogs) {
    dialogs.alert(String(message), () => onClose?.(), title || Lumt.get(1059), button);
    return;
  }
  window.alert(message);
  onClose?.();
}

/** The server cannot be reached; texts that are there without it. */
export function showNetworkErrorAlert(onClose: () => void): void {
  showAlert(getOfflineLumt(1097), getOfflineLumt(1215), getOfflineLumt(1214), onClose);
}
