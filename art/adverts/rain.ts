/*
 * Paints two children under one umbrella in the rain. The drops come before the land, so they fall
 * behind the hills and leave the children clear. The umbrella comes before both figures, which
 * puts its handle behind them, and the puddles lie beneath their feet and the dog's. The parts
 * that don't change are built once, on loading.
 */
import { GOLD, LEAF, OAT } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';
import type { Look } from '../figure/figure.ts';
import { wear } from '../figure/figure.ts';
import { hair } from '../garments/hair/index.ts';
import { hats } from '../garments/hats/index.ts';
import { jackets } from '../garments/jackets/index.ts';
import { PALETTES } from '../garments/palettes.ts';
import { pants } from '../garments/pants/index.ts';
import { shoes } from '../garments/shoes/index.ts';
import { beagle } from '../pets/dogs/beagle.ts';
import { standing } from '../pets/standing.ts';
import { cord } from '../base/felt.ts';
import { RED, WOOD } from '../scenes/materials.ts';
import { tree } from '../scenes/props/tree.ts';
import { ridge } from '../scenes/ridge.ts';
import { sky } from '../scenes/sky.ts';
import { GREEN, hairOf, land, MEADOW, model, PAINTING, puddle, wool } from './painting.ts';

const { width, height } = PAINTING;

/**
 * The spread makes a new cloth with another weave, so the shared palette stays as it is for
 * everybody else.
 */
const GIRL: Look = {
  gender: 'girl',
  skin: '#F0BE96',
  eyes: '#3E7A5A',
  pose: 3,
  mouth: 'open',
  worn: [
    wear(shoes, 'wellies', PALETTES[1]),
    wear(pants, 'joggers', PALETTES[13]),
    wear(jackets, 'raincoat', PALETTES[1]),
    wear(hair, 'sideBraid', hairOf('#8E3B2E')),
    wear(hats, 'bucket', { ...PALETTES[1], weave: 'gingham' }),
  ],
};
/**
 * He stands to the right of the girl, at 478 against her 308, so facing left turns him towards
 * her.
 */
const BOY: Look = {
  gender: 'boy',
  skin: '#8A5535',
  eyes: '#6B3F22',
  pose: 4,
  mouth: 'grin',
  facing: 'left',
  worn: [
    wear(shoes, 'wellies', { ...PALETTES[2], weave: 'stripe' }),
    wear(pants, 'jeans', PALETTES[3]),
    wear(jackets, 'raincoat', PALETTES[2]),
    wear(hair, 'afro', hairOf('#2B2130')),
  ],
};

/**
 * The lower edge has six scallops that meet at -127, -63, 0, 63 and 127; the top is at -160.
 */
const SAILCLOTH =
  'M-190 0C-184 -112 -92 -160 0 -160C92 -160 184 -112 190 0C166 -26 146 -26 127 0C104 -26 84 -26 63 0C42 -26 22 -26 0 0C-22 -26 -42 -26 -63 0C-84 -26 -104 -26 -127 0C-146 -26 -166 -26 -190 0Z';
/**
 * Two mirrored panels, each as wide as one scallop, from 63 to 127 on its side. They reach from 6
 * below the edge to 4 above the top, so no strip of the red is left at their ends. A change to the
 * scallops has to be made here too.
 */
const PANELS =
  'M-63 6C-70 -80 -40 -140 0 -164C-120 -150 -130 -60 -127 6ZM63 6C70 -80 40 -140 0 -164C120 -150 130 -60 127 6Z';
/** Its handle ends 250 below the edge of the cloth. */
const umbrella: Svg =
  cord('M0 -174V250', WOOD, 8, 15) +
  felt(SAILCLOTH, RED, { shade: 12, outline: 3.4, inside: fill(PANELS, '#F7D08A') }) +
  stitch('M-172 -22C-156 -104 -84 -146 0 -148C84 -146 156 -104 172 -22', OAT, 3, '11 9');

/**
 * Scattered by wrapping, so the rain is the same at each drawing. For i = 7, x is 959 % 790 = 169
 * and y is 330 + 1477 % 640 = 527. The stroke then runs 30 down and 8 to the left.
 */
const drops = Array.from({ length: 78 }, (_, i) => `M${(i * 137) % 790} ${330 + ((i * 211) % 640)}l-8 30`).join('');

function flower(x: number, y: number, i: number): Svg {
  // 1.2566 is a fifth of a full turn in radians. At 9 from the middle with a radius of 8,
  // neighbouring petals overlap and leave no gaps.
  const petals = [0, 1, 2, 3, 4].map((j) => ellipse(9 * Math.cos(j * 1.2566), 9 * Math.sin(j * 1.2566), 8));
  // The index wraps round the three colours, so it always finds one for a whole i from 0 up, which
  // is what the `!` relies on.
  const colour = ['#F2A7B5', '#FFF3DC', '#C9A9DC'][i % 3]!;
  const blossom = petals.map((petal) => felt(petal, colour, { outline: 2, shade: 1 })).join('');
  return at(
    x,
    y,
    1.3,
    rule('M0 0V26', '#3C6B3A', 4) + blossom + felt(ellipse(0, 0, 6), GOLD, { outline: 2, shade: 1 }),
  );
}
const FLOWERS: [x: number, y: number][] = [
  [90, 1190],
  [150, 1250],
  [690, 1260],
  [420, 1236],
  [330, 1290],
];

/** Two with one umbrella, and more puddles than they need. */
export const rain = (): Svg =>
  sky(width, height, ['#7CA6BC', '#B8C5C0', '#F3E4C4']) +
  wool(-30, 170, 1.7, '#DDE3E8') +
  wool(470, 120, 2, '#D2DAE1') +
  wool(200, 330, 1.1, '#E9EBEA') +
  `<g opacity=".85">${rule(drops, '#F4FAFB', 5)}</g>` +
  land(ridge([-20, 880], [210, 850], [540, 906], [800, 868]), MEADOW, 5) +
  at(70, 912, 1.6, tree(LEAF)) +
  at(690, 900, 1.3, tree('#3F8478')) +
  land(ridge([-20, 990], [210, 966], [540, 1012], [800, 974]), GREEN, 9) +
  puddle(276, 1062, 112) +
  puddle(604, 1120, 92) +
  at(392, 782, 0.98, umbrella) +
  model(308, 1050, 0.62, GIRL) +
  model(478, 1046, 0.62, BOY) +
  at(620, 1124, 0.46, standing(beagle)) +
  FLOWERS.map(([x, y], i) => flower(x, y, i)).join('');
