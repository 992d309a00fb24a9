/*
 * Paints two children on a dune by the sea. Sky, sun and clouds come first, then the water with
 * its waves, the boat and the lighthouse. The dune is laid over the lighthouse's foot, so that it
 * seems to stand behind it, and children and shells go on top. Repeating patterns are worked out
 * once, on loading, and must be defined above the lighthouse that uses them.
 */
import { type Colour, GOLD, OAT } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';
import { type Look, wear } from '../figure/figure.ts';
import { hair } from '../garments/hair/index.ts';
import { hats } from '../garments/hats/index.ts';
import { PALETTES } from '../garments/palettes.ts';
import { pants } from '../garments/pants/index.ts';
import { shoes } from '../garments/shoes/index.ts';
import { skirts } from '../garments/skirts/index.ts';
import { tops } from '../garments/tops/index.ts';
import { METAL, RED, THREAD } from '../scenes/materials.ts';
import { sky } from '../scenes/sky.ts';
import { hairOf, model, PAINTING, wool } from './painting.ts';

const { width, height } = PAINTING;
const TIMBER: Colour = '#C98F56';

/**
 * Both children face left, where the boat and the lighthouse are.
 */
const BOY: Look = {
  gender: 'boy',
  skin: '#FBDCC4',
  eyes: '#3B6FA8',
  pose: 3,
  mouth: 'open',
  facing: 'left',
  worn: [
    wear(shoes, 'trainers', PALETTES[2]),
    wear(pants, 'shorts', PALETTES[3]),
    wear(tops, 'breton', PALETTES[10]),
    wear(hair, 'crop', hairOf('#D9A441')),
    wear(hats, 'cap', PALETTES[3]),
  ],
};
const GIRL: Look = {
  gender: 'girl',
  skin: '#B97A4E',
  eyes: '#5B3A29',
  pose: 2,
  facing: 'left',
  worn: [
    wear(shoes, 'sandals', PALETTES[1]),
    wear(skirts, 'pleats', PALETTES[0]),
    wear(tops, 'breton', PALETTES[0]),
    wear(hair, 'plaits', hairOf('#2B2130')),
  ],
};

/**
 * Made to be handed to `map`, which gives the height and the index. Fourteen arcs of 60, bent up
 * and down in turn, lead from -20 to 820, past both edges of the picture. The bend is 14 but the
 * curve itself swings only half of that, 7. Odd rows get the darker blue.
 */
const wave = (y: number, i: number): Svg =>
  `<path d="M-20 ${y}${Array.from({ length: 14 }, (_, j) => `q30 ${j % 2 ? 14 : -14} 60 0`).join('')}" fill="none" stroke="${i % 2 ? '#8CC7D8' : '#CFE8EE'}" stroke-width="5" stroke-linecap="round" stroke-dasharray="22 13"/>`;

/**
 * A band is 31 high and a new one begins every 62, so the gaps are as high as the bands: the first
 * runs from -350 to -319 and the next begins at -288. They are wider than the tower, whose sides
 * lean, and their edges sag as if they went round it.
 */
const bands = Array.from(
  { length: 6 },
  (_, i) =>
    `M-90 ${i * 62 - 350}Q0 ${i * 62 - 330} 90 ${i * 62 - 350}V${i * 62 - 319}Q0 ${i * 62 - 299} -90 ${i * 62 - 319}Z`,
).join('');
/**
 * The threads sag by the same 20 as the bands, so both follow one roundness. They lie 10.4 apart,
 * from -356 to 8, a little past both ends of the tower.
 */
const winds = Array.from({ length: 36 }, (_, i) => {
  const y = (i * 10.4 - 356).toFixed(1);
  return `M-90 ${y}Q0 ${(i * 10.4 - 336).toFixed(1)} 90 ${y}`;
}).join('');
/**
 * Three rows of five, 18 apart. The middle row is moved by 9, half that distance, so its dents sit
 * between those of its neighbours.
 */
const dents = [0, 1, 2]
  .flatMap((row) => [-36, -18, 0, 18, 36].map((x) => ellipse(x + (row % 2) * 9, -482 - row * 17, 3.4)))
  .join('');

/** A spool of thread under a thimble. */
const lighthouse: Svg =
  fill('M0 -428L-620 -560V-250ZM0 -428L560 -610V-300Z', '#FFF3C0', 0.55) +
  felt('M-62 -352L-74 0H74L62 -352Z', THREAD, {
    shade: 14,
    outline: 3.6,
    inside: fill(bands, RED) + `<g opacity=".2">${rule(winds, '#7A2F3A', 2)}</g>`,
  }) +
  felt('M-84 -376Q0 -356 84 -376L80 -346Q0 -324 -80 -346Z', TIMBER, { shade: 5 }) +
  felt('M-46 -374V-468H46V-374Q0 -362 -46 -374Z', '#FFE08A', {
    shade: 6,
    inside: rule('M-18 -480V-360M18 -480V-360', '#A8744A', 5),
  }) +
  felt('M-58 -462C-58 -520 -30 -546 0 -546C30 -546 58 -520 58 -462Q0 -448 -58 -462Z', METAL, {
    shade: 10,
    inside: fill(dents, '#8D94AB'),
  }) +
  felt('M-92 -20Q0 4 92 -20L100 14Q0 40 -100 14Z', TIMBER, { shade: 6 }) +
  felt('M-22 -6V-66C-22 -92 22 -92 22 -66V-6Q0 0 -22 -6Z', '#6B4A3A', { shade: 4 });

/**
 * The hull's upper edge is at 0 and the sail stands above it, so the boat is placed by its deck
 * and not by its keel.
 */
const boat: Svg =
  felt('M-74 0H74L48 40H-46Z', OAT, { shade: 6 }) +
  felt('M0 -96L40 -6H-40Z', { main: GOLD, second: THREAD, weave: 'gingham' }, { shade: 5 }) +
  stitch('M-58 10H58', '#C8473A', 2.6, '8 7');

const SHELL = 'M0 -14C10 -22 26 -12 24 2C22 14 8 16 0 10C-8 16 -22 14 -24 2C-26 -12 -10 -22 0 -14Z';
const SHELLS: [x: number, y: number][] = [
  [120, 1190],
  [230, 1270],
  [560, 1240],
  [690, 1300],
  [380, 1310],
];
/**
 * Also made for `map`: the index alone picks the colour, pink for the odd ones, so reordering the
 * list recolours the shells.
 */
const shell = ([x, y]: [x: number, y: number], i: number): Svg =>
  at(
    x,
    y,
    1.5,
    felt(SHELL, i % 2 ? '#F2A7B5' : THREAD, { shade: 3, outline: 2.4 }) +
      rule('M0 -12V8M-8 -13L-3 8M8 -13L3 8', '#A8708A', 2),
  );

/**
 * `as const` keeps the weave as the exact word 'sprig'; as a plain object its type would widen to
 * any string.
 */
const DUNE = { main: '#8DB56E', second: '#A9CB86', thread: '#F7D08A', weave: 'sprig' } as const;

/** Stripes by the sea, and a lighthouse that never sleeps. */
export const seaside = (): Svg =>
  sky(width, height, ['#5E8FB4', '#ABB4AE', '#F7D8A8']) +
  fill(ellipse(150, 640, 76), '#FFE9B0') +
  wool(-60, 300, 1.3) +
  wool(560, 250, 1.2) +
  fill(`M0 700H${width}V${height}H0Z`, '#3F86A6') +
  [724, 764, 812, 866, 926].map(wave).join('') +
  at(330, 770, 0.8, boat) +
  at(184, 962, 0.61, lighthouse) +
  felt('M-20 930C40 850 330 846 420 930C470 972 560 960 790 1010V1400H-20Z', DUNE, { shade: 14, outline: 3.6 }) +
  stitch('M0 950C80 880 310 876 400 948C470 998 600 990 768 1032', '#F3F7D8', 3.4, '12 10') +
  model(470, 1096, 0.76, BOY) +
  model(636, 1106, 0.76, GIRL) +
  SHELLS.map(shell).join('');
