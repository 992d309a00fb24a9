import { type Colour, LINEN, SEAM } from '../base/colours.ts';
import { rays } from '../base/rays.ts';
import { at, fill, type Svg } from '../base/svg.ts';
import { tailorbird } from '../creatures/tailorbird.ts';
import { hill } from '../scenes/hill.ts';
import { ridge } from '../scenes/ridge.ts';
import { sky, type SkyColours } from '../scenes/sky.ts';

/** What stands behind somebody who speaks: rays, a patchwork hill, and for the guides their bird. */
interface View {
  sky: SkyColours;
  rays: Colour;
  hill: Colour[];
  bird: boolean;
}

export const GUIDE_WINDOW = { width: 508, height: 368 };
const { width, height } = GUIDE_WINDOW;

const ground = ridge([-20, 318], [150, 292], [330, 302], [530, 286]);

const view = (look: View): Svg =>
  sky(width, height, look.sky, 1) +
  // All rays start behind the figure's heart.
  `<g opacity=".6">${fill(rays(width / 2, 250, 600, 18), look.rays)}</g>` +
  hill(ground, look.hill, { left: -20, right: width + 20, bottom: height + 20, patch: [90, 56], seed: 4 }) +
  (look.bird ? at(424, 366, 0.4, tailorbird) : '');

export const girlWindow = view({
  sky: ['#F2B138', '#F6C56C', '#FBD9A0'],
  rays: '#F7C96A',
  hill: ['#1F7A78', '#2E8C8A', '#3F9B8F'],
  bird: true,
});

export const boyWindow = view({
  sky: ['#5C93C4', '#8DB8D6', '#C4DEE6'],
  rays: '#A9CBE0',
  hill: ['#F2B138', '#E9A23B', '#F7C96A'],
  bird: true,
});

/** A partner brings a picture of its own, so the window keeps quiet. */
export const commercialWindow = view({
  sky: ['#F7E9CF', '#FBF0DB', '#FFF7E8'],
  rays: LINEN,
  hill: [SEAM, '#E3D3B2', '#CFBB95'],
  bird: false,
});
