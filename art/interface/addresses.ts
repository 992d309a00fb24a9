/*
 * Builds the table of interface pictures, from an address under img/interface/ to a width, a
 * height and a draw function. The neighbouring modules supply the art, and it is put together
 * while this module loads; only the phone rows are drawn anew at each call. Families that differ
 * in colour or position are spread in from small tables, whose keys become part of the file name.
 * The table inside uses bare names, and the last step puts the folder before them.
 */
import { type Colour, GOLD, INK, LEAF, line, LINEN, OAT, PLUM, POPPY, SEAM, SKY, TEAL } from '../base/colours.ts';
import type { Svg } from '../base/svg.ts';
import type { Picture, Pictures } from '../picture.ts';
import { alert, errorArrow } from './alert.ts';
import { chevron, cross, filmHole, tap, tick } from './controls.ts';
import { crosses } from './crosses.ts';
import { HEM, hemCorner, hemTooth } from './hem.ts';
import { PHONE_ROW, phoneRow } from './phone-row.ts';
import { RIBBON, ribbon } from './ribbon.ts';
import { spool, spoolThread, spoolTurning } from './spool.ts';
import { MARGIN, SHADOW, swatch, type SwatchLook } from './swatch.ts';
import { cardTail, tail, tailAbove, tailBelow } from './tails.ts';
import { BUTTON_SEAMS, PATCH_SEAMS, thread } from './thread.ts';
import {
  smaller,
  WOOL_END,
  WOOL_MENU,
  WOOL_MENU_PHONE,
  woolEnd,
  woolEndWide,
  woolMenu,
  woolMenuPhone,
} from './wool-menu.ts';
import { swingTag, tagThread, zipCloth, zipSlider, zipTeeth } from './zip.ts';

/**
 * The art is an argument and so exists before the picture does; draw hands back that same value at
 * each call.
 */
const drawn = (width: number, height: number, art: Svg): Picture => ({ width, height, draw: () => art });
/**
 * Gives 0 for both sides, so whoever reads the table can't count on a positive width or height.
 */
const fluid = (art: Svg): Picture => drawn(0, 0, art);

/**
 * The size comes back from swatch together with the art, so an entry can't state a width or height
 * that disagrees with its look.
 */
function card(look: SwatchLook): Picture {
  const { size, art } = swatch(look);
  // The width counts the margin twice, the height once plus the shadow. If, say, size were 100,
  // MARGIN 4 and SHADOW 10, the picture would be 108 x 114.
  return drawn(size + 2 * MARGIN, size + MARGIN + SHADOW, art);
}
/**
 * For cards that differ only in their cloth; they share one pale thread and leave the rest of the
 * look to swatch.
 */
const coloured = (colour: Colour): Picture => card({ colour, thread: '#FFF7DD' });

/**
 * The white tails and the own tail take fixed outline colours, whereas the tails of MESSAGES
 * derive theirs with line().
 */
const WHITE_LINE = '#927475';
const OWN = '#CDE9DF';
const OWN_LINE = '#5B626E';
/** Messages that are no plain words have a cloth of their own. */
const MESSAGES = { friendship: '#CFE0F2', gift: '#F9D6BE', news: '#FBE3B8', creature: '#E4D3EE' };
/** The heads of dialogs of two cloths. */
const HEADS = { 'head-teal': TEAL, 'head-leaf': LEAF, 'head-plum': PLUM, 'head-poppy': POPPY, 'head-gold': GOLD };
/** The pieces of a card's hems: "hem-left.svg" is the mask, "hem-left-edge.svg" the line. */
const HEMS = {
  left: hemCorner(false, false),
  right: hemCorner(true, false),
  middle: hemTooth(false),
  'low-left': hemCorner(false, true),
  'low-right': hemCorner(true, true),
  'low-middle': hemTooth(true),
};
/**
 * Each key yields two files in one colour: red gives spool-red.svg and spool-thread-red.svg.
 */
const SPOOLS = { red: '#E4573D', gold: GOLD, teal: TEAL };

/**
 * A later entry silently replaces an earlier one of the same name, so a key added to a spread
 * table must not produce a name that is already taken. A HEADS key "plum", for example, would give
 * dialog-plum.svg and displace the entry written out above the spread; "head-plum" does not.
 */
const pieces: Pictures = {
  'thread-light.svg': fluid(thread('#FFFBF0', 0.55, BUTTON_SEAMS)),
  'thread-dark.svg': fluid(thread(INK, 0.3, BUTTON_SEAMS)),
  'thread-patch.svg': fluid(thread(SEAM, 1, PATCH_SEAMS)),
  'thread-pale.svg': fluid(thread('#FFFBE8', 1, PATCH_SEAMS)),
  'thread-zip.svg': fluid(thread('#BFE3D8', 1, [[0, 5.5, 13]])),

  'card.svg': card({}),
  'card-plain.svg': card({ thread: '' }),
  'card-selected.svg': card({ colour: '#FFE7B0', outline: POPPY, outlineWidth: 4, thread: '#E0A030' }),
  'card-linen.svg': card({ colour: LINEN }),
  'card-teal.svg': coloured(TEAL),
  'card-sky.svg': coloured(SKY),
  'card-honey.svg': coloured('#F7D08A'),
  'card-peach.svg': coloured('#F3C0A8'),
  'card-lilac.svg': coloured('#D8C3E6'),
  'card-sage.svg': coloured('#BFD7A6'),
  'dialog.svg': card({ tooth: 18, outlineWidth: 2.8, inset: 14, round: 10 }),
  'dialog-plum.svg': card({ colour: PLUM, thread: '#FFF7DD', tooth: 18, outlineWidth: 2.8, inset: 14, round: 10 }),
  ...Object.fromEntries(
    Object.entries(HEADS).map(([name, colour]) => [
      `dialog-${name}.svg`,
      card({ colour, thread: '', tooth: 18, outlineWidth: 2.8 }),
    ]),
  ),
  'dialog-peach.svg': card({
    colour: '#F6C9B0',
    thread: '#FFF3DC',
    tooth: 18,
    outlineWidth: 2.8,
    inset: 14,
    round: 10,
  }),
  'dialog-plain.svg': card({ tooth: 18, outlineWidth: 2.8, thread: '' }),
  'dialog-honey.svg': card({ colour: '#FFE7B0', tooth: 18, outlineWidth: 2.8, thread: '' }),
  'ribbon.svg': drawn(RIBBON.width, RIBBON.height, ribbon),

  'alert.svg': drawn(27, 27, alert),
  'error-arrow.svg': drawn(40, 24, errorArrow),
  'tail.svg': drawn(15, 20, tail('#FFFFFF', WHITE_LINE)),
  'tail-own.svg': drawn(15, 20, tail(OWN, OWN_LINE)),
  ...Object.fromEntries(
    Object.entries(MESSAGES).map(([name, colour]) => [`tail-${name}.svg`, drawn(15, 20, tail(colour, line(colour)))]),
  ),
  'tail-below.svg': drawn(16, 13, tailBelow('#FFFFFF', WHITE_LINE)),
  'tail-above.svg': drawn(52, 42, tailAbove('#FFFFFF', WHITE_LINE)),

  'chevron.svg': drawn(24, 24, chevron),
  'cross.svg': drawn(14, 14, cross),
  'film-hole.svg': drawn(21, 18, filmHole),
  'tap.svg': drawn(34, 28, tap('#FFFFFF')),
  'tap-linen.svg': drawn(34, 28, tap(LINEN)),
  'tick.svg': drawn(26, 26, tick),
  'card-tail.svg': drawn(28, 32, cardTail),
  'crosses.svg': drawn(44, 96, crosses),
  ...Object.fromEntries(
    Object.entries(HEMS).flatMap(([name, { mask, edge }]) => {
      // The middle pieces are repeated, so they are one tooth wide, 12, while corners take 24. The
      // test looks at the end of the name, so "low-middle" counts too.
      const width = name.endsWith('middle') ? HEM.tooth : HEM.corner;
      // Mask and edge must share one size, or the line would not fall on the border of the cloth.
      // "low-left" gives hem-low-left.svg and hem-low-left-edge.svg, both 24 x 48.
      return [
        [`hem-${name}.svg`, drawn(width, HEM.height, mask)],
        [`hem-${name}-edge.svg`, drawn(width, HEM.height, edge)],
      ];
    }),
  ),
  'phone-row.svg': { ...PHONE_ROW, draw: () => phoneRow(OAT, SEAM) },
  'phone-row-teal.svg': { ...PHONE_ROW, draw: () => phoneRow(TEAL, '#BFE3D8') },
  'phone-row-linen.svg': { ...PHONE_ROW, draw: () => phoneRow(LINEN, SEAM) },
  'wool-menu.png': { ...WOOL_MENU, draw: () => woolMenu },
  'wool-menu_w320.png': { ...WOOL_MENU_PHONE, draw: () => woolMenuPhone },
  'wool-end.png': { ...WOOL_END, draw: () => woolEnd },
  'wool-end-wide.png': { ...WOOL_END, draw: () => woolEndWide },
  'wool-end_w320.png': drawn(132, 86, smaller(woolEnd)),
  'wool-end-wide_w320.png': drawn(132, 86, smaller(woolEndWide)),

  'spool-turning.svg': drawn(64, 64, spoolTurning),
  ...Object.fromEntries(
    Object.entries(SPOOLS).flatMap(([name, colour]) => [
      [`spool-${name}.svg`, drawn(64, 68, spool(colour))],
      [`spool-thread-${name}.svg`, drawn(72, 12, spoolThread(colour))],
    ]),
  ),
  'zip-teeth.svg': drawn(20, 7, zipTeeth),
  'zip-cloth.svg': drawn(28, 60, zipCloth),
  'zip-slider.svg': drawn(44, 80, zipSlider),
  'tag.svg': drawn(84, 44, swingTag),
  'tag-thread.svg': drawn(44, 56, tagThread),
};

/**
 * Only the keys change: "tick.svg" becomes "img/interface/tick.svg" and keeps the same picture
 * object.
 */
export const interfacePictures: Pictures = Object.fromEntries(
  Object.entries(pieces).map(([name, picture]) => [`img/interface/${name}`, picture]),
);
