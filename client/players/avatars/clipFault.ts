import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';

let isFaulty: boolean | undefined;

/** Some versions of Chrome clip to the wrong pixels; eyes then stand still, so that they cannot leave their white. */
export function hasChromeClipBug(): boolean {
  isFaulty ??= calcHasChromeClipBug();
  return isFaulty;
}

export function calcHasChromeClipBug(): boolean {
  if (!BrowserSupport.get().isChrome()) return false;
  const canvas = Object.assign(document.createElement('canvas'), { width: 10, height: 10 });
  const context = canvas.getContext('2d');
  if (!context) return false;
  context.fillStyle = '#ff0000';
  context.beginPath();
  context.rect(1, 1, 1, 1);
  context.clip();
  context.fillRect(0, 0, 10, 10);
  const redAt = (x: number, y: number) => context.getImageData(x, y, 1, 1).data[0];
  const [outside, inside] = [redAt(0, 0), redAt(1, 1)];
  if (outside === 0 && inside === 255) return false;
  console.log('HasChromeClipBug: ', outside, inside);
  return true;
}
