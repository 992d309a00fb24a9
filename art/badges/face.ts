/*
 * Builds animal heads on the 64 grid from a few choices: fur, ears, nose, markings and sleep. One
 * function stacks the shared head shape and picks ears and eyes from the parts above it. The
 * finished heads at the end are made while the module loads, so the constants that the function
 * reads must stay above them.
 */
import { type Colour, INK, dark, line } from '../base/colours.ts';
import { ellipse, fill, rule, type Svg } from '../base/svg.ts';
import { CREAM, piece } from '../icons/felts.ts';

export interface Head {
  fur: Colour;
  ears: 'point' | 'round' | 'long' | 'flop';
  inner?: Colour;
  nose?: Colour;
  /** Drawn on the fur. */
  mark?: Svg;
  isAsleep?: boolean;
}

/**
 * Ears that stand up are drawn before the head, which covers their roots.
 */
const EARS: Record<Head['ears'], (fur: Colour, inner: Colour) => Svg> = {
  point: (fur, inner) =>
    piece('M8 32L7 6Q18 8 28 18ZM56 32L57 6Q46 8 36 18Z', fur, { shade: 3 }) +
    fill('M13 22L12 13Q17 15 21 19ZM51 22L52 13Q47 15 43 19Z', inner),
  round: (fur, inner) =>
    piece(ellipse(13, 18, 10), fur, { shade: 3 }) +
    piece(ellipse(51, 18, 10), fur, { shade: 3 }) +
    fill(ellipse(13, 18, 4.5) + ellipse(51, 18, 4.5), inner),
  long: (fur, inner) =>
    piece('M14 26C4 10 10 -6 18 -4C26 -2 28 12 26 22ZM50 26C60 10 54 -6 46 -4C38 -2 36 12 38 22Z', fur, { shade: 3 }) +
    fill('M17 18C13 8 15 2 18 2C22 4 23 12 22 19ZM47 18C51 8 49 2 46 2C42 4 41 12 42 19Z', inner),
  // Empty because these ears fall over the head; face() adds them later, and the inner colour goes
  // unused.
  flop: () => '',
};

/**
 * Darker than the fur, else the ears would merge with the head they lie on.
 */
const hanging = (fur: Colour): Svg =>
  piece('M12 16C-2 16 -3 36 5 46C14 48 17 36 18 22ZM52 16C66 16 67 36 59 46C50 48 47 36 46 22Z', dark(fur, 0.28), {
    shade: 4,
  });

const open =
  fill(ellipse(20, 34, 4.4, 5.4) + ellipse(44, 34, 4.4, 5.4), INK) +
  fill(ellipse(18.5, 32, 1.7) + ellipse(42.5, 32, 1.7), '#FFF');
/**
 * Two arcs centred on x 20 and 44, like the open eyes, so either pair fits the same face.
 */
const asleep = rule('M15 35q5 5 10 0M39 35q5 5 10 0', INK, 4);

/** The head of an animal from the front, large enough for the smallest badge. */
export function face({ fur, ears, inner = '#E9A0A0', nose = INK, mark = '', isAsleep = false }: Head): Svg {
  return (
    EARS[ears](fur, inner) +
    piece('M32 12C50 12 59 24 59 38C59 52 47 59 32 59C17 59 5 52 5 38C5 24 14 12 32 12Z', fur, {
      shade: 6,
      inside: mark,
    }) +
    fill(ellipse(32, 47, 13, 10), CREAM) +
    (ears === 'flop' ? hanging(fur) : '') +
    (isAsleep ? asleep : open) +
    fill('M26 40H38L32 47.5Z', nose) +
    rule('M32 47V50M26 50Q29 54 32 50Q35 54 38 50', line(fur), 2.6)
  );
}

export const dog = face({ fur: '#D9A15E', ears: 'flop' });
/**
 * The stripes begin at y 10, above the top of the head at 12, and count on being cut off at its
 * edge.
 */
export const cat = face({
  fur: '#7C8AA8',
  ears: 'point',
  mark: rule('M32 10V22M24 11V19M40 11V19', '#4D5878', 4.5),
});
export const hare = face({ fur: '#E8D3B4', ears: 'long', nose: '#C8606A' });
export const fox = face({ fur: '#E4713A', ears: 'point', inner: '#5B2D2A' });
