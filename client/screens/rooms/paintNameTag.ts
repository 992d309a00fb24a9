import type { Account } from '../../players/accounts/Account.ts';
import { RoomFont } from './roomFont.ts';

const STAR = 40;
const INK = '#2b2440';

/** Few kinds of stars are in use, and guests share them. */
const stars = new Map<string, HTMLImageElement>();

/** The star on which an account's level stands; nothing for those who have none. */
export function levelStarOf(account: Account): HTMLImageElement | undefined {
  const markup = account.getLevelStarSVG(false);
  if (!markup) return undefined;
  let star = stars.get(markup);
  if (!star) {
    star = new Image(STAR, STAR);
    star.src = `data:image/svg+xml,${encodeURIComponent(markup)}`;
    stars.set(markup, star);
  }
  return star;
}

/** Writes name and level below somebody's feet, which stand on the context's origin. */
export function paintNameTag(context: CanvasRenderingContext2D, account: Account): void {
  context.save();
  context.textAlign = 'center';
  context.textBaseline = 'top';
  context.font = RoomFont.NAME;
  const name = account.getName();
  const middle = Math.floor(context.measureText(name).width / 2);

  const star = levelStarOf(account);
  if (star?.complete && star.naturalWidth) context.drawImage(star, middle - STAR / 2, -2, STAR, STAR);
  context.fillStyle = INK;
  context.font = RoomFont.LEVEL;
  context.fillText(String(account.getLevelNumber()), middle, 9);

  context.font = RoomFont.NAME;
  context.lineJoin = 'round';
  context.lineWidth = 5;
  context.strokeStyle = 'rgba(43,36,64,.62)';
  context.strokeText(name, -25, 5);
  context.fillStyle = 'white';
  context.fillText(name, -25, 5);
  context.restore();
}
