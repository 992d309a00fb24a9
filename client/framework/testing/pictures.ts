/**
 * Paints canvases of a single colour for tests, and turns such a canvas into PNG bytes.
 */
export function canvasOf(width: number, height: number, colour = 'teal'): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (context) context.fillStyle = colour;
  context?.fillRect(0, 0, width, height);
  return canvas;
}

/** A picture of one colour, as a PNG file. */
export async function pngFile(width: number, height: number): Promise<Uint8Array<ArrayBuffer>> {
  const blob = await new Promise<Blob | null>((resolve) => canvasOf(width, height).toBlob(resolve));
  // `toBlob` yields null for a canvas without area, so both sides must be at least 1.
  return (blob as Blob).bytes();
}
