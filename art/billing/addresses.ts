import type { Pictures } from '../picture.ts';
import { PRIZE_HEAD, prizeHead } from './prize-head.ts';

export const billingPictures: Pictures = {
  'billing/img/prize_head.png': { ...PRIZE_HEAD, draw: () => prizeHead },
};
