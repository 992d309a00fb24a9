import { BLUE, type Colour, dark, GOLD, INK, LEAF, line, PLUM, POPPY, TEAL } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';
import { diamond } from '../icons/diamond.ts';
import { rim, wicker } from '../levels/wicker.ts';
import { THREAD } from '../scenes/materials.ts';

/** Its box; 0, 0 of the drawing is in the middle of the body. */
export const BIRD = { width: 195, height: 160, x: 104, y: 108 };

/** How far the wings are turned in the pictures of one stroke; the way back is the same. */
const STROKE = [-6, 12, 30, 46];
export const BEATS = STROKE.length;

/** What stands on its head. */
const CRESTS = {
  tuft: 'M14 -38C8 -52 18 -58 24 -56C24 -48 28 -44 30 -38Z',
  feathers: 'M10 -36C-4 -46 -4 -58 4 -62C10 -58 13 -54 14 -50C15 -60 21 -68 28 -66C31 -58 28 -48 26 -37Z',
  curl: 'M16 -37C12 -56 24 -68 36 -62C44 -56 40 -46 32 -48C36 -54 30 -56 27 -52C24 -48 26 -42 28 -37Z',
};

interface Plumage {
  body: Colour;
  belly: Colour;
  crest: keyof typeof CRESTS;
}

/** The birds that bring diamonds, from number 1 on. */
const BIRDS: Plumage[] = [
  { body: '#E4573D', belly: '#F7D08A', crest: 'tuft' },
  { body: PLUM, belly: '#F3D3E0', crest: 'tuft' },
  { body: TEAL, belly: '#F7D08A', crest: 'feathers' },
  { body: '#F2A03D', belly: '#FFF3D6', crest: 'curl' },
  { body: BLUE, belly: '#BFE0E8', crest: 'tuft' },
  { body: LEAF, belly: '#F3E39A', crest: 'curl' },
  { body: '#E88BA8', belly: '#FFF1E4', crest: 'feathers' },
  { body: '#8A5A3C', belly: '#EFCFA2', crest: 'tuft' },
  { body: '#EFE3CF', belly: '#F2B7A0', crest: 'curl' },
  { body: '#51477A', belly: '#F2B138', crest: 'feathers' },
];

export const wing = (colour: Colour, turn: number, x: number): Svg =>
  `<g transform="translate(${x} -16) rotate(${turn})">` +
  felt(
    'M-15 4C-40 -16 -54 -46 -46 -78C-34 -72 -32 -74 -24 -84C-16 -74 -12 -74 -4 -80C14 -56 20 -20 14 6C4 14 -6 12 -15 4Z',
    colour,
    { shade: 7 },
  ) +
  `${stitch('M-30 -62C-24 -40 -14 -20 -2 -4M-8 -62C-4 -42 0 -24 6 -8', THREAD, 2.4, '7 5')}</g>`;

const bird = ({ body, belly, crest }: Plumage, turn: number): Svg =>
  wing(dark(body, 0.2), 32 + turn, 14) +
  felt('M-42 4C-62 -12 -82 -14 -96 -8C-88 0 -88 4 -98 12C-80 24 -56 22 -40 18Z', dark(body, 0.12), { shade: 5 }) +
  felt('M-48 6C-42 -26 -10 -42 22 -38C48 -34 58 -14 52 8C44 34 -4 38 -28 26C-38 20 -46 14 -48 6Z', body, {
    inside: fill('M-30 40C-20 8 20 4 60 16V60H-30Z', belly),
  }) +
  felt('M52 -14L76 -4L52 6Z', GOLD, { shade: 2 }) +
  felt(CRESTS[crest], belly, { shade: 2, outline: 2.6 }) +
  fill(ellipse(33, -13, 9.5), INK) +
  fill(ellipse(30, -17, 3.4) + ellipse(37, -9, 1.8), '#fff') +
  rule('M18 4l5 4M24 2l5 4', POPPY, 2.6) +
  wing(body, turn, -8);

/** The pictures of one wing stroke, side by side, for each bird. */
export const diamondBirds: Svg[] = BIRDS.map((plumage) =>
  STROKE.map((turn, i) => at(BIRD.x + i * BIRD.width, BIRD.y, 1, bird(plumage, turn))).join(''),
);

const threads = (path: string): Svg => rule(path, line(POPPY), 3.4);

const bow = felt('M31 32C23 22 13 26 15 34C17 40 25 38 31 32C39 22 49 26 47 34C45 40 37 38 31 32Z', POPPY, {
  shade: 2,
  outline: 2.4,
});

export const LOAD = { width: 64, height: 90 };

/** What hangs below it: one diamond, several, or a basket full of them. */
export const loads: Svg[] = [
  threads('M26 0L31 34M44 0L31 34') + at(0, 26, 0.97, diamond) + bow,
  threads('M26 0L14 40M35 0L32 52M44 0L50 40') +
    at(0, 30, 0.5, diamond) +
    at(32, 30, 0.5, diamond) +
    at(13, 50, 0.6, diamond),
  threads('M26 0L6 58M44 0L58 58') +
    at(5, 24, 0.46, diamond, -12) +
    at(31, 20, 0.46, diamond, 10) +
    at(17, 30, 0.48, diamond) +
    at(1, 29, 0.26, wicker() + rim),
];
