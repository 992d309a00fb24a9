/** The first patterns have pictures with names; the others are named by their number. */
const NAMES: Record<number, string> = {
  1: 'pattern_stripe.png',
  2: 'pattern_moustach.png',
  3: 'pattern_lips.png',
  4: 'pattern_skulls.png',
  5: 'pattern_polkadots.png',
  6: 'pattern_thunder.png',
  7: 'pattern_cat.png',
  8: 'pattern_cupcake.png',
  9: 'commercial_pattern.jpg',
};

/** Address of a background that players choose for their portrait, by its number. */
export const backgroundPatternPicture = (number: number): string =>
  `framework/img/background_pattern/${NAMES[number] ?? `pattern${number}.png`}`;

const range = (first: number, last: number): number[] => Array.from({ length: last - first + 1 }, (_, i) => first + i);

/** Plain colours: whoever may choose at all may choose these. */
export const FREE_PATTERNS: readonly number[] = [0, ...range(10, 16), ...range(25, 28)];

/** What players choose from, in this order. The ninth belongs to brands. */
export const PATTERNS: readonly number[] = [...FREE_PATTERNS, ...range(1, 8), ...range(17, 24), ...range(29, 49)];
