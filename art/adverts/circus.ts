/*
 * Paints a circus ring in a tent, from the back wall to the confetti in front. The fixed parts are
 * strings built once on loading, and `circus` only stacks them: the sand hides the foot of the
 * tent's stripes, the curtains frame the ring, and the hare comes after the hat it looks out of.
 */
import { BLUE, type Colour, GOLD, INK, line, OAT, PLUM, POPPY, TEAL } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';
import { type Look, wear } from '../figure/figure.ts';
import { hair } from '../garments/hair/index.ts';
import { jackets } from '../garments/jackets/index.ts';
import { PALETTES } from '../garments/palettes.ts';
import { pants } from '../garments/pants/index.ts';
import { shoes } from '../garments/shoes/index.ts';
import { rabbit } from '../pets/pets/rabbit.ts';
import { standing } from '../pets/standing.ts';
import { RED } from '../scenes/materials.ts';
import { bunting } from '../scenes/props/bunting.ts';
import { ridge } from '../scenes/ridge.ts';
import { hairOf, land, model, PAINTING } from './painting.ts';

const { width, height } = PAINTING;
const CURTAIN: Colour = '#C8473A';

const RINGMASTER: Look = {
  gender: 'girl',
  skin: '#6E4028',
  eyes: '#5B3A29',
  pose: 3,
  mouth: 'open',
  worn: [
    wear(shoes, 'highTops', PALETTES[0]),
    wear(pants, 'leggings', PALETTES[13]),
    wear(jackets, 'ringmaster', PALETTES[0]),
    wear(hair, 'puffs', hairOf('#2B2130')),
  ],
};

/**
 * Thirteen wedges meet in a point 60 above the picture. At y = 1000 they are 49 wide and begin
 * every 98, so gaps of the same width let the background through as the other stripes.
 */
const tent = Array.from({ length: 13 }, (_, i) => `M384 -60L${i * 98 - 200} 1000H${i * 98 - 151}Z`).join('');

const FOLDS = 'M60 -20C74 240 52 420 22 560V960M148 -20C148 220 110 400 50 556M206 -20C196 190 150 380 62 560';
/**
 * Drawn for the left side and mirrored for the right, where x becomes 768 - x. The rope is drawn
 * twice: the wider line shows 3.5 on each side of the golden one as its outline.
 */
const drape: Svg =
  felt('M-12 -20H232C214 210 160 420 66 560C92 660 80 820 72 960H-12Z', CURTAIN, {
    shade: 16,
    outline: 4,
    inside: rule(FOLDS, '#8D2A2C', 5),
  }) +
  rule('M-10 566Q40 592 76 548', line(GOLD), 24) +
  rule('M-10 566Q40 592 76 548', GOLD, 17);

/** Somebody looks out of it. */
const hat: Svg =
  felt('M-62 -92H62L52 0Q0 16 -52 0Z', '#3A3358', { shade: 8 }) +
  felt('M-58 -46L-54 -22Q0 -8 54 -22L58 -46Q0 -32 -58 -46Z', POPPY, { shade: 2 }) +
  felt(ellipse(0, -92, 92, 17), '#4A4370', { shade: 4 }) +
  fill(ellipse(0, -93, 62, 9), '#241E3C');
/**
 * The clip is in the painting's own coordinates and ends in a curve at the hat's opening, whose
 * middle is at 1090 - 93 * 0.72, about 1023. Whoever moves the hat must move this path and the
 * rabbit too. The id has to stay unique in the document.
 */
const hare: Svg = `<clipPath id="hare-in-hat"><path d="M500 780H712V1022Q606 1036 500 1022Z"/></clipPath><g clip-path="url(#hare-in-hat)">${at(598, 1092, 0.56, standing(rabbit))}</g>`;

function star(radius: number): string {
  const corner = (i: number) => {
    // Starts straight up and goes round in steps of 36 degrees, with every second corner at half
    // the radius. For a radius of 17, corner 0 is 0.0 -17.0 and corner 1 is 5.0 -6.9.
    const [angle, reach] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? radius * 0.5 : radius];
    return `${(reach * Math.cos(angle)).toFixed(1)} ${(reach * Math.sin(angle)).toFixed(1)}`;
  };
  return `M${Array.from({ length: 10 }, (_, i) => corner(i)).join('L')}Z`;
}

/**
 * Its middle is 50 up, so that 0, 0 is where it touches the ground.
 */
const ball: Svg =
  fill(ellipse(0, 0, 54, 9), INK, 0.16) +
  felt(ellipse(0, -50, 50), GOLD, { shade: 10, inside: fill('M-60 -66Q0 -96 60 -66V-34Q0 -64 -60 -34Z', RED) }) +
  at(0, -26, 1, felt(star(17), OAT, { shade: 2 }));

const CONFETTI: [x: number, y: number, colour: Colour][] = [
  [120, 1240, PLUM],
  [250, 1300, TEAL],
  [560, 1260, POPPY],
  [660, 1320, GOLD],
  [400, 1330, BLUE],
];
/**
 * Even entries become stars and odd ones curled ribbons, so the order of the list decides the
 * shape.
 */
const confetti = CONFETTI.map(([x, y, colour], i) =>
  at(x, y, 1.6, i % 2 ? rule('M-9 -4C-4 -12 2 6 9 -3', colour, 4.5) : felt(star(9), colour, { shade: 1, outline: 2 })),
).join('');

/** A ring under a tent; the picture speaks for itself. */
export const circus = (): Svg =>
  fill(`M0 0H${width}V${height}H0Z`, '#F2B98A') +
  fill(tent, '#F7D9A0') +
  bunting([40, 150, 728, 150]) +
  land(ridge([-20, 950], [210, 940], [540, 958], [800, 946]), ['#D9A871', '#CF9A5E', '#E3B684'], 3) +
  felt(
    'M96 1060Q384 1010 672 1060L690 1150Q384 1210 78 1150Z',
    { main: BLUE, second: '#F7D08A', weave: 'dots' },
    { shade: 8, outline: 3.6 },
  ) +
  felt(ellipse(384, 1064, 292, 42), '#F7D08A', { shade: 6, outline: 3.6 }) +
  stitch(ellipse(384, 1063, 268, 34), CURTAIN, 3.4, '12 10') +
  drape +
  `<g transform="translate(${width}) scale(-1 1)">${drape}</g>` +
  model(384, 1076, 0.88, RINGMASTER) +
  at(606, 1090, 0.72, hat) +
  hare +
  at(172, 1100, 1.2, ball) +
  confetti;
