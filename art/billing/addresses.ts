/*
 * Maps the address of each billing picture to its size and a function that returns its drawing.
 * Most entries spread the size constant kept beside the art, so the two change together, and some
 * add a density of 3. That art is markup built once while its module loads, so `draw` just hands
 * it over; the bands are the exception and are put together on each call.
 */
import { BLUE, LEAF, light, PLUM } from '../base/colours.ts';
import { PHONE_ROW, phoneRow } from '../interface/phone-row.ts';
import type { Pictures } from '../picture.ts';
import { FAN_SHOP, fanShop } from './fan-shop.ts';
import { MARK, openPlace, sewnOn } from './mark.ts';
import { MERCH, merch } from './merch.ts';
import { PRIZE_HEAD, PRIZE_STAGE, prizeHead, prizeStage } from './prize-head.ts';
import { THREAD_END, threadEnd } from './thread-end.ts';

/** The cloths on which the headings stand. */
const BANDS = { blue: BLUE, plum: PLUM, leaf: LEAF };

/**
 * The spread at the end turns a key of BANDS into an address: `blue` gives
 * billing/img/band_blue.svg, so renaming a key moves the picture.
 */
export const billingPictures: Pictures = {
  'billing/img/prize_head.png': { ...PRIZE_HEAD, draw: () => prizeHead },
  'billing/img/prize_stage.png': { ...PRIZE_STAGE, draw: () => prizeStage },
  'billing/img/v64_merch_items.jpg': { ...MERCH, density: 3, draw: () => merch },
  'billing/img/fan_shop.png': { ...FAN_SHOP, draw: () => fanShop },
  'billing/img/mark.png': { ...MARK, density: 3, draw: () => sewnOn },
  'billing/img/mark_open.png': { ...MARK, density: 3, draw: () => openPlace },
  'billing/img/thread_end.png': { ...THREAD_END, draw: () => threadEnd },
  ...Object.fromEntries(
    Object.entries(BANDS).map(([name, colour]) => [
      `billing/img/band_${name}.svg`,
      { ...PHONE_ROW, draw: () => phoneRow(colour, light(colour, 0.55)) },
    ]),
  ),
};
