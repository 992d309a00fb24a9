import { type Cloth, weave, type Weave } from '../base/cloths.ts';
import { BLUE, type Colour, GOLD, INK, isPale, light, line, mix } from '../base/colours.ts';
import { dice } from '../base/dice.ts';
import { felt, stitch } from '../base/felt.ts';
import { rule, type Svg } from '../base/svg.ts';
import { THREAD } from './materials.ts';
import { along, type Ridge } from './ridge.ts';

export interface Field {
  /** From where to where the hill reaches, and how far down. */
  left: number;
  right: number;
  bottom: number;
  /** Size of the patches in the first row; the rows further down, nearer to us, grow. */
  patch?: [width: number, height: number];
  /** The same seed gives the same patches. */
  seed: number;
}

/** A seam between two patches: where it starts, and how far it has moved to the side at its lower end. */
type Seam = [x: number, lean: number];

const WOVEN: (Weave | undefined)[] = [undefined, 'gingham', 'dots', 'upright', undefined, 'sprig', 'cross', 'stripe'];

/** Slopes that face away from the light, which comes from the upper left, lie in a little shade. */
const lit = (colour: Colour, slope: number): Colour =>
  slope > 0 ? mix(colour, INK, Math.min(0.2, slope * 0.5)) : light(colour, Math.min(0.2, -slope * 0.5));

/** What a patch is woven with: lighter and golden yarn, on snow-white cloth blue yarn. */
const yarns = (colour: Colour) =>
  isPale(colour)
    ? { second: mix(colour, BLUE, 0.16), thread: mix(colour, BLUE, 0.3) }
    : { second: light(colour, 0.22), thread: mix(colour, GOLD, 0.5) };

/** The lines between the rows of patches: the ground itself, and below it ever flatter copies, ever further apart. */
function rowsOf(ground: Ridge, { left, right, bottom }: Field, height: number): Ridge[] {
  const heights = Array.from({ length: 9 }, (_, i) => ground(left + ((right - left) * i) / 8));
  const level = heights.reduce((sum, y) => sum + y) / heights.length;
  const rows = [ground];
  for (let drop = height; level + drop < bottom + height * 3; drop += height * (1 + rows.length * 0.1)) {
    const [rise, fall] = [0.8 ** rows.length, drop];
    rows.push((x) => level + (ground(x) - level) * rise + fall);
  }
  return rows;
}

/** One patch. Its weave turns with the slope: the patch is drawn level, in a frame that leans as the ground does. */
function swatch(upper: Ridge, lower: Ridge, [from, leanFrom]: Seam, [to, leanTo]: Seam, cloth: Cloth): Svg {
  const turn = Math.atan2(upper(to) - upper(from), to - from);
  const [cos, sin, top] = [Math.cos(turn), Math.sin(turn), upper(from)];
  const edge = (line: Ridge, start: number, end: number) =>
    Array.from({ length: 6 }, (_, i) => {
      const x = start + ((end - start) * i) / 5;
      const [across, down] = [x - from, line(x) - top];
      return `${+(across * cos + down * sin).toFixed(1)} ${+(down * cos - across * sin).toFixed(1)}`;
    }).join('L');
  const { defs, fill } = weave({ ...cloth, main: lit(cloth.main, Math.tan(turn)) });
  const place = `translate(${from.toFixed(1)} ${top.toFixed(1)}) rotate(${((turn * 180) / Math.PI).toFixed(1)})`;
  // The patches overlap by a hair, so that nothing shines through between them.
  const path = `M${edge(upper, from - 1, to + 1)}L${edge(lower, to + leanTo + 1, from + leanFrom - 1)}Z`;
  return `${defs}<path transform="${place}" d="${path}" fill="${fill}"/>`;
}

/** A patchwork hill, whose rows of patches follow the ground; `upon` lies on it and ends at its edge. */
export function hill(ground: Ridge, colours: Colour[], field: Field, upon: Svg = ''): Svg {
  const { left, right, bottom, patch: [width, height] = [120, 76], seed } = field;
  const roll = dice(seed);
  const pick = <T>(list: T[]): T => list[Math.floor(roll() * list.length)]!;
  const main = colours[0]!;

  let patches = '';
  let threads = '';
  const rows = rowsOf(ground, field, height);
  rows.slice(1).forEach((lower, row) => {
    const upper = rows[row]!;
    const count = Math.max(2, Math.round((right - left) / (width * (1 + row * 0.08))));
    const step = (right - left) / count;
    const start = left - step * (0.2 + 0.6 * roll());
    const cuts = Array.from({ length: count }, (_, i) => {
      const seam: Seam = [start + step * (i + 0.4 * (roll() - 0.5)), (roll() - 0.5) * 16];
      const colour = pick(colours);
      return { seam, cloth: { ...yarns(colour), main: colour, weave: pick(WOVEN) } };
    });
    // The row ends with the patches it began with, so that a hill can be laid beside itself.
    const again = cuts.slice(0, 2).map(({ seam: [x, lean], cloth }) => {
      const seam: Seam = [x + right - left, lean];
      return { seam, cloth };
    });
    [...cuts, ...again].reduce((from, to) => {
      patches += swatch(upper, lower, from.seam, to.seam, from.cloth);
      const [x, lean] = to.seam;
      threads += `M${x.toFixed(1)} ${(upper(x) + 5).toFixed(1)}L${(x + lean).toFixed(1)} ${(lower(x + lean) - 4).toFixed(1)}`;
      return to;
    });
    if (row) threads += `M${along(upper, left, right, 24)}`;
  });

  const edge = `M${along(ground, left, right)}`;
  const brow = `M${along((x) => ground(x) + 4, left, right)}`;
  const land = felt(`${edge}V${bottom}H${left}Z`, main, {
    shade: 0,
    outline: 0,
    inside:
      `${patches}<g opacity=".7">${stitch(threads, THREAD, 2.2, '9 7')}</g>` +
      `<path d="${brow}" fill="none" stroke="${light(main, 0.6)}" stroke-width="6" opacity=".6"/>${upon}`,
  });
  return land + rule(edge, line(main), 3.4);
}
