import type { Colour } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import type { Svg } from '../../base/svg.ts';
import type { Measures } from '../../figure/measures.ts';
import { type GarmentCloth, type Sprite, sprite } from '../garment.ts';
import { seam } from './cloth.ts';
import { ribs } from './ribs.ts';

export interface FrontsLook {
  /** Lower edge, below the hip joint. */
  hem?: number;
  flare?: number;
  /** How far each front stands off the middle at the hem. */
  gap?: number;
  /** Colour of a knitted hem. */
  rib?: Colour;
  /** Drawn on the near and on the far front. */
  near?: Svg;
  far?: Svg;
  over?: Svg;
}

/** The two fronts of an open jacket: sprite 70. */
export function fronts(cut: Measures, cloth: GarmentCloth, look: FrontsLook = {}): Sprite {
  const { hem = 8, flare = 0, gap = 14, rib, near = '', far = '', over = '' } = look;
  const top = -cut.trunk;
  const [shoulder, waist, hip] = [cut.shoulder + 7, cut.waist + 10, cut.hip + 9 + flare];
  const half = (k: 1 | -1) => {
    const [x, bend] = [4 + k * gap, 4 + k * (gap + 2)];
    return (
      `M${k * 15 + 1} ${top - 1}C${k * 29} ${top + 2} ${k * shoulder} ${top + 4} ${k * shoulder} ${top + 20}` +
      `C${k * (shoulder - 2)} ${top + 44} ${k * waist} -56 ${k * waist} -40C${k * waist} -20 ${k * hip} -12 ${k * hip} ${hem}` +
      `Q${k * hip * 0.6} ${hem + 7} ${x} ${hem + 5}C${bend} -30 ${bend} ${top + 46} ${k * 15 + 1} ${top - 1}Z`
    );
  };
  const edge = rib ? ribs(hem - 10, 16, rib, 90) : stitch(`M-90 ${hem - 4}H90`, seam(cloth.main), 2, '5 4');
  return sprite(
    70,
    felt(half(-1), cloth, { shade: 6, inside: edge + near }) +
      felt(half(1), cloth, { shade: 6, inside: edge + far }) +
      over,
  );
}
