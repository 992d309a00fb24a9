/*
 * Builds the bare body as a flat list of sprites, each drawn around its own joint and not yet
 * placed. Ids carry the meaning: the tens are the bone, the last digit a variant, and a minus
 * marks the outline that lies behind. `piece` returns such a pair, and `paint` later reads the ids
 * to choose variants, stack the groups and turn each piece on its joint. Legs therefore count up
 * from the foot, far 40 to 60 and near 110 to 130, but arms down from the shoulder.
 */
import { type Colour, dark, line } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { rule, type Svg } from '../base/svg.ts';
import { type Sprite, sprite } from '../garments/garment.ts';
import { lipsOf } from './features.ts';
import { closedHead, openHead } from './head.ts';
import { limb, piece } from './limb.ts';
import type { Measures } from './measures.ts';
import { mouth, MOUTH_NAMES } from './mouths.ts';
import { intoLegs, trunk } from './trunk.ts';

/** The five skins of each figure. */
export const SKINS = ['#FBDCC4', '#F0BE96', '#D49464', '#A96C42', '#6E4028'] as const satisfies Colour[];

/** The cloth suit that is part of every body, so that nobody is ever undressed. */
const SUIT = '#6FA5A3';
const SEAM = '#FFF3DC';
/**
 * How far below the hip joint the suit's leg ends, about halfway down a thigh of 92 or 94.
 */
const SUIT_LEG = 45;

const HAND =
  'M-8 -4C-11 4 -12 11 -11 18C-11 24 -9 28 -5.5 27Q-3 31 0.5 30Q5 30 6 26C10 25 10 20 9.5 15C14 17 17.5 13 15.5 9C13 4 9 2 8 -4Z';

/**
 * Half widths taper without a step: a girl's 12 at the shoulder becomes 10.5 at the elbow and 9 at
 * the wrist.
 */
function arm(cut: Measures, skin: Colour, [upper, lower, hand]: [number, number, number], near: boolean): Sprite[] {
  const width = cut.armWidth / 2;
  const fingers = rule('M-5 18.5V26M.6 19V28M9.5 15C8 13 7 11 6.6 9', line(skin), 1.9);
  return [
    ...piece(upper, limb(cut.upperArm, width, width - 1.5), skin, near ? { root: { width, inner: 10 } } : {}),
    ...piece(lower, limb(cut.forearm, width - 1.5, width - 3), skin),
    ...piece(hand, HAND, skin, { shadeFrom: 20, over: `<g opacity=".8">${fingers}</g>` }),
  ];
}

function leg(cut: Measures, skin: Colour, [thigh, shin, foot]: [number, number, number], near: boolean): Sprite[] {
  const [width, sole] = [cut.legWidth / 2, cut.ankle];
  const flat = `M-9 -8L9 -8C9 4 24 10 29 18C32 25 28 ${sole} 20 ${sole}L-9 ${sole}C-15 ${sole} -13 8 -9 -8Z`;
  // Heel raised to 16, toes still on the ground; `paint` shows this variant in place of the flat
  // foot as soon as one layer has HIGH_HEELS.
  const onToes = `M-9 -8L9 -8C9 4 24 8 31 20C33 25 32 ${sole} 24 ${sole}C16 ${sole} 8 24 -8 16C-14 12 -13 2 -9 -8Z`;
  // Thigh and shin share this half width, 15 for a girl, so their round ends match when the knee
  // bends.
  const knee = width - 4;
  // The skin starts at 30 and the cloth ends at 45, so the two overlap and no gap shows at the
  // hem.
  return [
    ...piece(thigh, `M${-width} 30H${width}L${knee} ${cut.thigh}A${knee} ${knee} 0 0 1 ${-knee} ${cut.thigh}Z`, skin),
    ...piece(thigh, limb(SUIT_LEG, width, width - 2, 'cut'), SUIT, {
      shadeFrom: width - 6,
      ...(near && { root: { width, inner: 24, outer: -10 } }),
      over:
        stitch(`M${4 - width} ${SUIT_LEG - 6}H${width - 4}`, SEAM, 2, '5 4') +
        rule(`M${-width} ${SUIT_LEG}H${width}`, line(SUIT), 3),
    }),
    ...piece(shin, limb(cut.shin, knee, knee - 4), skin),
    ...piece(foot, flat, skin, { shadeFrom: 18 }),
    ...piece(foot + 1, onToes, skin, { shadeFrom: 18 }),
  ];
}

/** The trunk of the suit. */
function suit(cut: Measures): Svg {
  // Up is negative from the hip joint, so a girl's neckline lies at -112.
  const top = -cut.trunk;
  const cloth = felt(trunk(cut, { ease: 0, hem: 16, neck: [14, 7] }), SUIT, { shade: 6, rim: 0 });
  return (
    intoLegs(cut, cloth) +
    stitch(`M${4 - cut.waist} -37Q0 -31 ${cut.waist - 4} -37`, SEAM, 2, '5 4') +
    rule(`M-14 ${top}Q0 ${top + 14} 14 ${top}`, SEAM, 6)
  );
}

/** A whole body: limbs, trunk, neck, the head with open and with closed eyes, and the seven mouths. */
export function body(cut: Measures, skin: Colour): Sprite[] {
  // Taken apart so that the chin's shadow goes on the coloured front only, not on the outline
  // behind.
  const [neckBehind, neck] = piece(90, 'M-10 -14L10 -14L12 10L-12 10Z', skin);
  const chinShadow = `<path d="M-10 -10Q4 6 11 -6L11 -14H-10Z" fill="${dark(skin, 0.45)}" opacity=".3"/>`;
  return [
    ...arm(cut, skin, [10, 20, 30], false),
    ...arm(cut, skin, [140, 150, 160], true),
    ...leg(cut, skin, [60, 50, 40], false),
    ...leg(cut, skin, [130, 120, 110], true),
    sprite(70, suit(cut)),
    neckBehind,
    sprite(neck.id, neck.art + chinShadow),
    sprite(100, openHead(cut.gender, skin)),
    sprite(101, closedHead(cut.gender, skin)),
    ...MOUTH_NAMES.map((name, i) => sprite(102 + i, mouth(name, lipsOf(skin)))),
  ];
}
