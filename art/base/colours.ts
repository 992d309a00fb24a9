/** A colour as "#rrggbb". */
export type Colour = string;

/** The colours of the whole client; drawings take theirs from here or from their cloth. */
export const INK = '#2B2440';
export const SOFT = '#5F5575';
export const OAT = '#FFF7E8';
export const LINEN = '#F3E6CC';
export const SEAM = '#D9C6A0';
export const TEAL = '#1F7A78';
export const POPPY = '#C9402B';
export const GOLD = '#F2B138';
export const LEAF = '#4A7A3A';
export const PLUM = '#7B4FA0';
export const BLUE = '#2F6BA3';
export const SKY = '#A9D9D2';
export const DAWN = '#FBE3B8';

function channels(colour: Colour): [number, number, number] {
  const part = (at: number) => Number.parseInt(colour.slice(at, at + 2), 16);
  return [part(1), part(3), part(5)];
}

const colourOf = (parts: number[]): Colour =>
  `#${parts
    .map((part) =>
      Math.max(0, Math.min(255, Math.round(part)))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/** The colour that lies `share` (0 to 1) of the way from one colour to another. */
export function mix(from: Colour, to: Colour, share: number): Colour {
  const goal = channels(to);
  return colourOf(channels(from).map((value, i) => value + (goal[i]! - value) * share));
}

/** A neighbour in the rainbow, just as strong and bright: red turns to orange with 30 degrees, to purple with -30. */
export function turned(colour: Colour, degrees: number): Colour {
  const [red, green, blue] = channels(colour);
  const angle = (degrees * Math.PI) / 180;
  const grey = (red + green + blue) / 3;
  const part = (value: number, next: number, last: number) =>
    grey + (value - grey) * Math.cos(angle) + ((last - next) * Math.sin(angle)) / Math.sqrt(3);
  return colourOf([part(red, green, blue), part(green, blue, red), part(blue, red, green)]);
}

/** How far two colours are from each other: below 60 they look related, 441 lies between black and white. */
export function distance(one: Colour, other: Colour): number {
  const [a, b] = [channels(one), channels(other)];
  return Math.hypot(a[0] - b[0], a[1] - b[1], a[2] - b[2]);
}

export const dark = (colour: Colour, share = 0.3): Colour => mix(colour, INK, share);
export const light = (colour: Colour, share = 0.3): Colour => mix(colour, '#FFFBF0', share);

export function brightness(colour: Colour): number {
  const [red, green, blue] = channels(colour);
  return (red * 0.3 + green * 0.59 + blue * 0.11) / 255;
}

export const isPale = (colour: Colour): boolean => brightness(colour) > 0.8;

/** Outline of a shape: a dark version of its own colour, never black. */
export const line = (colour: Colour): Colour =>
  isPale(colour) ? mix(colour, '#5A3340', 0.66) : mix(mix(colour, '#7A2F3A', 0.18), INK, 0.56);
