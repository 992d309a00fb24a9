import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';

const HOUR = 3600;
const DAY = 24 * HOUR;

/** Whole days until then, or on the last one whole hours; `end` in Unix seconds. */
export function _getTimeLeft(end: number): string {
  const left = Math.max(0, end - RealmUtil.get().getServerTimeSecs());
  if (left < DAY) return `${Math.floor(left / HOUR)} ${Lumt.get(1211)}`;
  const days = Math.floor(left / DAY);
  return `${days} ${Lumt.get(days === 1 ? 1061 : 1060)}`;
}
