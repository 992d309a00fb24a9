import { type Colour, dark } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { rule, type Svg } from '../../base/svg.ts';
import type { Measures } from '../../figure/measures.ts';
import { type GarmentCloth, type Sprite, sprite } from '../garment.ts';
import { seam } from './cloth.ts';
import { type Edge, hemEdge } from './hems.ts';

export interface SkirtLook {
  /** Below the hip joint. */
  length?: number;
  /** How much wider than the hip at the hem. */
  flare?: number;
  edge?: Edge;
  /** Parts of the edge. */
  count?: number;
  /** Without a seam along the hem. */
  raw?: boolean;
  /** Colour of the waistband; false leaves it out. */
  band?: Colour | false;
  inside?: Svg;
  over?: Svg;
}

/** A skirt: sprite 80, around the hip joint. */
export function skirt(cut: Measures, cloth: GarmentCloth, look: SkirtLook = {}): Sprite {
  const { length = 58, flare = 20, edge, count, raw, band = dark(cloth.main, 0.25), inside = '', over = '' } = look;
  const width = cut.hip + flare;
  const hem = `M${-width - 6} ${length - 6}Q0 ${length + 8} ${width + 6} ${length - 6}`;
  return sprite(
    80,
    felt(skirtPath(cut, length, flare, hemEdge(width, length, edge, count)), cloth, {
      inside: inside + (raw ? '' : stitch(hem, seam(cloth.main), 2, '5 4')),
    }) +
      (band === false ? '' : waistband(cut, band)) +
      over,
  );
}

/** Outline from the waist down to a hem, which is drawn from right to left. */
export function skirtPath(cut: Measures, length: number, flare: number, hem: string): string {
  const [waist, hip, width] = [cut.waist + 5, cut.hip, cut.hip + flare];
  return (
    `M${waist} -44C${waist + 4} -30 ${hip + 4} -20 ${hip + 6 + flare * 0.12} 4` +
    `Q${hip + 8 + flare * 0.4} ${length * 0.45} ${width} ${length}${hem}` +
    `Q${-hip - 8 - flare * 0.4} ${length * 0.45} ${-hip - 6 - flare * 0.12} 4C${-hip - 4} -20 ${-waist - 4} -30 ${-waist} -44Z`
  );
}

/** Band around the waist; with some ease it lies over a bodice. */
export function waistband(cut: Measures, colour: Colour, ease = 4): Svg {
  const width = cut.waist + ease;
  return felt(`M${-width} -47Q0 -41 ${width - 1} -47L${width} -33Q0 -26 ${-width} -33Z`, colour, {
    outline: 2.6,
    shade: 2,
    inside: stitch(`M${-width} -40Q0 -33 ${width} -40`, seam(colour), 1.8, '4.5 4'),
  });
}

/** Fold lines that fan out from waist to hem, `count` on each side of the middle one. */
export function folds(cut: Measures, length: number, flare: number, count: number, colour: Colour): Svg {
  const lines = Array.from({ length: 2 * count + 1 }, (_, i) => {
    const x = (i - count) / (count + 0.35);
    return `M${x * cut.waist} -34L${x * (cut.hip + flare)} ${length + 4}`;
  });
  return rule(lines.join(''), dark(colour, 0.42), 2.2);
}
