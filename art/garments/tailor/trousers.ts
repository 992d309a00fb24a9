import { type Colour, line } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule, type Svg } from '../../base/svg.ts';
import { limb, piece } from '../../figure/limb.ts';
import type { Measures } from '../../figure/measures.ts';
import { type GarmentCloth, type Sprite, sprite } from '../garment.ts';
import { end, type End } from './hems.ts';
import { ribs } from './ribs.ts';

export interface TrouserLook extends End {
  /** Up to 1 on the thigh, up to 2 on the shin. */
  length: number;
  ease?: number;
  /** Half widths at the knee and at the lower end. */
  knee?: number;
  hem?: number;
  /** Colour of a knitted waist. */
  waist?: Colour;
  /** Draws along the outer side of the near leg, which runs from one half width to another. */
  side?: (top: number, bottom: number, length: number) => Svg;
  onThigh?: Svg;
  onShin?: Svg;
}

/** Trousers: seat on sprite 80, thighs on the pairs 60 and 130, shins on 50 and 120. */
export function trousers(cut: Measures, cloth: GarmentCloth, look: TrouserLook): Sprite[] {
  const { length, ease = 3, waist, side, onThigh = '', onShin = '' } = look;
  const width = cut.legWidth / 2 + ease;
  const { knee = width - 4, hem = length < 1 ? width + 2 : knee - 1 } = look;

  const leg = (thigh: number, shin: number, near: boolean): Sprite[] => {
    const root = near ? { root: { width, inner: 26, outer: 6 } } : {};
    const seams = (top: number, bottom: number, drop: number) => (near && side ? side(top, bottom, drop) : '');
    if (length <= 1) {
      const drop = cut.thigh * length;
      const inside = seams(width, hem, drop) + onThigh + end(drop, cloth.main, look);
      return piece(thigh, limb(drop, width, hem, 'cut'), cloth, { ...root, inside });
    }
    const drop = cut.shin * (length - 1);
    return [
      ...piece(thigh, limb(cut.thigh, width, knee), cloth, {
        ...root,
        inside: seams(width, knee, cut.thigh) + onThigh,
      }),
      ...piece(shin, limb(drop, knee, hem, 'cut'), cloth, {
        inside: seams(knee, hem, drop) + onShin + end(drop, cloth.main, look),
      }),
    ];
  };

  const hip = cut.hip + Math.min(ease, 4);
  const seat =
    `M${-cut.waist - 5} -38C${-hip} -26 ${-hip - 1} -8 ${-hip} 14L-4 26L${hip} 14` +
    `C${hip + 1} -8 ${hip} -26 ${cut.waist + 4} -38Z`;
  return [
    ...leg(60, 50, false),
    ...leg(130, 120, true),
    sprite(
      80,
      felt(seat, cloth, { shade: 5, inside: waist ? ribs(-42, 6, waist) : rule('M-50 -29H50', line(cloth.main), 2) }),
    ),
  ];
}
