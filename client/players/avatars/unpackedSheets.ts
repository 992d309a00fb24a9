/** Pixels of all sheets that stay unpacked, four bytes each: those of some ten figures. */
const LARGEST_SIZE = 16_000_000;

/** Pixels of a sheet that is unpacked within a millisecond: reading it again would take longer. */
const SMALL_SHEET = 30_000;

type Unpacked = ImageBitmap | HTMLImageElement;

/** By address, the one used last at the end; null while it is being unpacked. */
const sheets = new Map<string, Unpacked | null>();
let size = 0;

/**
 * Browsers unpack a picture when it is first drawn, and the page stands still meanwhile. A figure wears a dozen sheets,
 * which take longer than a frame, so they are unpacked beside the page. Null until that is done.
 */
export function unpack(picture: HTMLImageElement): Unpacked | null {
  if (sizeOf(picture) <= SMALL_SHEET) return picture;
  const { src } = picture;
  const sheet = sheets.get(src);
  if (sheet === undefined) {
    sheets.set(src, null);
    void readUnpacked(src)
      .catch(() => picture) // web views that cannot read their own files draw the picture as it is
      .then((unpacked) => keep(src, unpacked));
    return null;
  }
  if (sheet) {
    sheets.delete(src);
    sheets.set(src, sheet);
  }
  return sheet;
}

async function readUnpacked(address: string): Promise<ImageBitmap> {
  return createImageBitmap(await readFile(address));
}

/** `fetch` cannot read the files that the device keeps. */
function readFile(address: string): Promise<Blob> {
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('GET', address);
    request.responseType = 'blob';
    request.onload = () => resolve(request.response as Blob);
    request.onerror = () => reject(new Error(`${address} cannot be read`));
    request.send();
  });
}

/** Those let go may still be in use: nothing is closed here. */
function keep(address: string, unpacked: Unpacked): void {
  sheets.set(address, unpacked);
  size += sizeOf(unpacked);
  for (const [oldest, sheet] of sheets) {
    if (size <= LARGEST_SIZE) break;
    if (!sheet || oldest === address) continue;
    sheets.delete(oldest);
    size -= sizeOf(sheet);
  }
}

const sizeOf = ({ width, height }: Unpacked): number => width * height;
