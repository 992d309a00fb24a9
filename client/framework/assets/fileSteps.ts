import type { DirectoryEntry, FileEntry, FileError, FileWriter } from './fileEntries.ts';

type Run<Result> = (onSuccess: (result: Result) => void, onError: (error: FileError) => void) => void;

/** One step of the file system. When it fails, by its error callback or by throwing, `source` in the error names it. */
export function fileStep<Result>(label: string, run: Run<Result>): Promise<Result> {
  return new Promise<Result>((resolve, reject) => {
    const fail = (error: FileError) => {
      reject(Object.assign(error, { source: `${error.name ?? error.code}@${label}` }));
    };
    try {
      run(resolve, fail);
    } catch (error) {
      fail(error as FileError);
    }
  });
}

export const findDirectory = (
  parent: DirectoryEntry,
  path: string,
  create: boolean,
  label: string,
): Promise<DirectoryEntry> =>
  fileStep(label, (found, missing) => {
    parent.getDirectory(path, { create }, found, missing);
  });

export const findFile = (parent: DirectoryEntry, path: string, create: boolean, label: string): Promise<FileEntry> =>
  fileStep(label, (found, missing) => {
    parent.getFile(path, { create }, found, missing);
  });

/** Answers with the length of the whole file. Web views take nothing but a Blob, and throw on bytes. */
export const write = (writer: FileWriter, bytes: Uint8Array<ArrayBuffer>): Promise<number> =>
  fileStep('.onerror', (written, failed) => {
    writer.onwrite = () => written(writer.length);
    writer.onerror = () => failed(writer.error ?? { name: 'UnknownError' });
    writer.write(new Blob([bytes]));
  });
