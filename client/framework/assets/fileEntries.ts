/** The file system of older web views, as far as it is used here: the browsers' own types know how to read only. */
export interface Entry {
  readonly isDirectory: boolean;
  readonly name: string;
  readonly filesystem?: { readonly root?: DirectoryEntry };
  toURL(): string;
  remove(onSuccess: () => void, onError: OnFileError): void;
  moveTo(parent: DirectoryEntry, name: string, onSuccess: (entry: Entry) => void, onError: OnFileError): void;
}

export interface FileEntry extends Entry {
  file(onSuccess: (file: File) => void, onError: OnFileError): void;
  createWriter(onSuccess: (writer: FileWriter) => void, onError: OnFileError): void;
}

export interface DirectoryEntry extends Entry {
  getFile(path: string, options: Creation, onSuccess: (file: FileEntry) => void, onError: OnFileError): void;
  getDirectory(path: string, options: Creation, onSuccess: (found: DirectoryEntry) => void, onError: OnFileError): void;
  removeRecursively(onSuccess: () => void, onError: OnFileError): void;
  createReader(): { readEntries(onSuccess: (entries: Entry[]) => void, onError: OnFileError): void };
}

export interface FileWriter {
  readonly length: number;
  readonly error: FileError | null;
  onwrite: (() => void) | null;
  onerror: (() => void) | null;
  write(content: Blob): void;
}

interface Creation {
  create: boolean;
}

/** What a step that fails brings: the browser's error, with a name or an older number. */
export interface FileError {
  name?: string;
  code?: number;
  message?: string;
  /** The error's name and the step that failed, "NotFoundError@saveAsset.createWriter". */
  source?: string;
}

type OnFileError = (error: FileError) => void;

export type RequestFileSystem = (
  type: number,
  size: number,
  onSuccess: (system: { root?: DirectoryEntry }) => void,
  onError: OnFileError,
) => void;
