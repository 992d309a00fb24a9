import type { Svg } from '../base/svg.ts';
import { hill } from './hill.ts';
import { endless } from './ridge.ts';
import type { Season } from './seasons/season.ts';

export const CHAT_HILLS = { width: 768, height: 440 };

const far = endless(CHAT_HILLS.width, [60, 34], [230, 20], [420, 62], [600, 40]);
const near = endless(CHAT_HILLS.width, [20, 168], [260, 150], [430, 176], [640, 196]);

/** The hills in front of which people chat. Above them is nothing, and they go on without end to both sides. */
export function chatHills({ far: farCloths, near: nearCloths }: Season): Svg {
  const field = { left: 0, right: CHAT_HILLS.width, bottom: CHAT_HILLS.height + 10 };
  return hill(far, farCloths, { ...field, seed: 5 }) + hill(near, nearCloths, { ...field, seed: 8, patch: [150, 92] });
}
