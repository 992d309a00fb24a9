import { canvasOf } from '../../../framework/testing/pictures.ts';

/** The start of an address: whatever path follows it, this file is what comes. */
export const fileServer = (...content: BlobPart[]): string => `${URL.createObjectURL(new Blob(content))}#`;

/** An empty film has no more than this. */
const HEADER = 1000;

/** The first moments of a real film. */
export function film(width: number, height: number): Promise<Blob> {
  return new Promise((resolve) => {
    const canvas = canvasOf(width, height);
    const recorder = new MediaRecorder(canvas.captureStream());
    const pieces: Blob[] = [];
    recorder.ondataavailable = ({ data }) => pieces.push(data);
    recorder.onstop = () => resolve(new Blob(pieces));
    recorder.start(50);
    let frames = 0;
    const draw = () => {
      const context = canvas.getContext('2d');
      if (context) context.fillStyle = frames++ % 2 ? 'gold' : 'teal';
      context?.fillRect(width / 4, height / 4, width / 2, height / 2);
      if (new Blob(pieces).size > HEADER) recorder.stop();
      else requestAnimationFrame(draw);
    };
    draw();
  });
}
