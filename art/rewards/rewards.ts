/*
 * Pairs the number of a reward with a ground colour and a drawing on a grid of 64, and lets
 * further numbers borrow such a pair. The address list joins the keys of both tables, looks in
 * ALIKE first and then takes the pair from REWARDS. A new number therefore needs an entry in just
 * one of them. All drawings are put together on import.
 */
import { type Colour, DAWN, GOLD, LEAF, PLUM, SKY } from '../base/colours.ts';
import { at, ellipse, rule, type Svg } from '../base/svg.ts';
import { bobble } from '../creatures/bobble.ts';
import { tailorbird } from '../creatures/tailorbird.ts';
import { toggle } from '../creatures/toggle.ts';
import { piece, WOOD } from '../icons/felts.ts';
import * as icons from '../icons/objects.ts';
import { ball } from './ball.ts';
import { biscuit } from './biscuit.ts';
import { clock } from './clock.ts';
import { cones } from './cones.ts';
import { earStuds } from './ear-studs.ts';
import { fish } from './fish.ts';
import { hamster } from './hamster.ts';
import { kennel } from './kennel.ts';
import { painting } from './painting.ts';
import { plus } from './plus.ts';
import { poll } from './poll.ts';
import { rosette } from './rosette.ts';
import { sticker } from './sticker.ts';
import { swatches } from './swatches.ts';

export const LILAC = '#D8C3E6';
export const RAIN = '#BBD3EC';
/**
 * A colour for grounds, and not the PEACH that the fish and the kennel take from the felts of the
 * icons.
 */
export const PEACH = '#F6C9B0';
export const MEADOW = '#C4DBA8';

/**
 * Drawn around 0, 0, as is the upload sign below, so both need at to bring them to a corner of the
 * grid.
 */
const bolt = piece('M4 -16L-10 3H-1L-5 17L11 -4H2Z', GOLD, { shade: 3, outline: 2.6 });
const upload = piece(ellipse(0, 0, 14), LEAF, { shade: 3 }) + rule('M0 7V-6M-6 0L0 -7L6 0', '#FFF', 3.6);
/**
 * The third diamond is the largest and comes last, so it lies over the lower parts of the other
 * two.
 */
const diamonds = at(1, 4, 0.58, icons.diamond) + at(29, 8, 0.5, icons.diamond) + at(14, 26, 0.62, icons.diamond);

/** What a level can bring, by the number of the reward: colour of the ground and drawing. */
export const REWARDS: Record<number, [ground: Colour, art: Svg]> = {
  0: [SKY, diamonds],
  1: [LILAC, at(32, 34, 0.62, bobble)],
  13: [MEADOW, icons.jackets],
  14: [PEACH, icons.makeup],
  15: [DAWN, icons.jewelry],
  16: [DAWN, icons.poses],
  17: [PEACH, sticker],
  18: [SKY, icons.glasses],
  19: [DAWN, earStuds],
  20: [RAIN, icons.eyes],
  21: [MEADOW, icons.scarves],
  22: [LILAC, icons.book + plus(3)],
  25: [LILAC, at(25, 28, 0.54, toggle) + at(45, 44, 1, clock)],
  31: [DAWN, rosette],
  32: [SKY, at(29, 60, 0.235, tailorbird)],
  33: [MEADOW, kennel],
  34: [DAWN, icons.egg],
  35: [RAIN, ball + at(34, 32, 0.46, icons.paw)],
  36: [RAIN, cones],
  37: [PEACH, icons.gift],
  38: [LILAC, icons.book],
  39: [MEADOW, at(32, 32, 1, biscuit, -20)],
  40: [SKY, icons.wardrobe + at(48, 46, 1, bolt)],
  41: [RAIN, at(2, 16, 0.72, icons.room) + at(31, 1, 0.5, icons.chat)],
  42: [MEADOW, swatches],
  43: [PEACH, hamster],
  44: [RAIN, fish],
  45: [MEADOW, at(29, 26, 0.9, biscuit, -20) + plus(5)],
  48: [PEACH, painting(WOOD)],
  50: [DAWN, painting(PLUM) + at(33, 33, 0.46, icons.camera)],
  51: [SKY, poll],
  65: [PEACH, icons.media + at(46, 44, 1, upload)],
};

/** Rewards that show the drawing of another. */
export const ALIKE: Record<number, number> = {
  23: 22,
  24: 22,
  26: 25,
  27: 25,
  28: 25,
  29: 25,
  30: 25,
  49: 48,
  58: 25,
  59: 25,
  60: 25,
  61: 25,
  66: 25,
};
