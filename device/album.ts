import type { FileEntry } from '../client/framework/assets/fileEntries.ts';
import {
  CAPTURE_CANCELLED,
  type CapturedFile,
  CONNECTION_ERROR,
  type DeviceCamera,
  type FileTransfer,
} from '../client/framework/device/bridge.ts';

const REFUSED = 1;

/** What was chosen, by the address under which the phone knows it. */
const chosen = new Map<string, File>();

/** Opens the browser's own picker in place of the phone's album and camera. */
function pick(accept: string, onFile: (address: string, file: File) => void, onCancel: () => void): void {
  const field = document.createElement('input');
  Object.assign(field, { type: 'file', accept });
  field.addEventListener('cancel', onCancel);
  field.addEventListener('change', () => {
    const [file] = field.files ?? [];
    if (!file) return;
    const address = `file:///album/${chosen.size}/${encodeURIComponent(file.name)}`;
    chosen.set(address, file);
    onFile(address, file);
  });
  field.click();
}

export const camera: DeviceCamera = {
  getPicture: (onSuccess, onError, { media }) =>
    pick(media === 'films' ? 'video/*' : 'image/*', onSuccess, () => onError('Nothing was chosen')),
  captureVideo: (onSuccess, onError) =>
    pick(
      'video/*',
      (localURL, { name, type }) => onSuccess([{ localURL, name, type } satisfies CapturedFile]),
      () => onError({ code: CAPTURE_CANCELLED }),
    ),
};

/** A chosen file, as the phone's file system hands it out. */
export function chosenEntry(address: string): FileEntry | undefined {
  const file = chosen.get(address);
  if (!file) return undefined;
  const entry: Partial<FileEntry> = { isDirectory: false, name: file.name, file: (onSuccess) => onSuccess(file) };
  return entry as FileEntry;
}

/** Sends a file as the phone does. Whoever takes the browser offline breaks its line. */
export const fileTransfer: FileTransfer = {
  upload(source, address, onSuccess, onError, { fileKey, fileName, mimeType, params }, onProgress) {
    const form = new FormData();
    const file = chosen.get(source);
    if (file) form.append(fileKey, new Blob([file], { type: mimeType }), fileName);
    for (const [name, value] of Object.entries(params)) form.append(name, String(value));
    const request = new XMLHttpRequest();
    request.open('POST', address);
    request.withCredentials = true;
    request.upload.addEventListener('progress', onProgress);
    request.addEventListener('error', () => onError({ code: CONNECTION_ERROR, source }));
    request.addEventListener('load', () => {
      const { status, responseText } = request;
      if (status === 200) onSuccess({ responseText });
      else onError({ code: REFUSED, httpStatus: status, source });
    });
    request.send(form);
  },
};
