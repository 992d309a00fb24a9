import type { RoomItemPicture } from './RoomItem.ts';

const UNKNOWN = '#888';

/** By picture, and by the veil over it. */
const measured = new WeakMap<RoomItemPicture, Map<string, string>>();
const mixed = new Map<string, string>();

/** One pixel, on which colours are mixed and read back. */
let pixel: CanvasRenderingContext2D | null | undefined;

/**
 * The colour of a picture's upper left corner under a veil: edges of walls and floors take it from what covers them.
 * Without a picture it is the plain colour under the veil.
 */
export function getImageCornerColor(image?: RoomItemPicture | null, veil = '', plain = ''): string {
  if (!image && (!veil || !plain)) return veil || UNKNOWN;
  const known = image ? coloursOf(image) : mixed;
  const name = image ? veil : `${plain} ${veil}`;
  let colour = known.get(name);
  if (colour === undefined) known.set(name, (colour = mix(image ?? plain, veil)));
  return colour;
}

function coloursOf(image: RoomItemPicture): Map<string, string> {
  const colours = measured.get(image) ?? new Map<string, string>();
  measured.set(image, colours);
  return colours;
}

function mix(ground: RoomItemPicture | string, veil: string): string {
  if (pixel === undefined) {
    const canvas = document.createElement('canvas');
    canvas.width = canvas.height = 1;
    pixel = canvas.getContext('2d', { willReadFrequently: true });
  }
  if (!pixel) return UNKNOWN;
  pixel.clearRect(0, 0, 1, 1);
  if (typeof ground === 'string') {
    pixel.fillStyle = ground;
    pixel.fillRect(0, 0, 1, 1);
  } else {
    pixel.drawImage(ground, 0, 0);
  }
  if (veil) {
    pixel.fillStyle = veil;
    pixel.fillRect(0, 0, 1, 1);
  }
  const [red, green, blue] = pixel.getImageData(0, 0, 1, 1).data;
  return `rgb(${red},${green},${blue})`;
}
