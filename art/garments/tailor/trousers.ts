import { type Colour, line } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule, type Svg } from '../../base/svg.ts';
import { limb, piece } from '../../figure/limb.ts';
import type { Measures } from '../../figure/measures.ts';
import { intoLegs } from '../../figure/trunk.ts';
import { type GarmentCloth, type Sprite, sprite } from '../garment.ts';
import { end, type End } from './hems.ts';
import { ribs } from './ribs.ts';

export interface TrouserLook extends End {
  /** Up to 1 on the thigh, up to 2 on the shin. */
  length: number;
  /** How much wider than the leg at the hip, the knee and the lower end. With less than 3, the leg's own line would show. */
  ease?: number;
  knee?: number;
  hem?: number;
  /** How far the waist lies above the hip joint. */
  rise?: number;
  /** Colour of a knitted waist. */
  waist?: Colour;
  /** Draws along the outer side of the near leg, which runs from one half width to another. */
  side?: (top: number, bottom: number, length: number) => Svg;
  onThigh?: Svg;
  onShin?: Svg;
}

const TO_THE_SHIN = 1.42;

/** Trousers: seat on sprite 80, thighs on the pairs 60 and 130, shins on 50 and 120. */
export function trousers(cut: Measures, cloth: GarmentCloth, look: TrouserLook): Sprite[] {
  const { ease = 3, rise = 38, waist, side, onThigh = '', onShin = '' } = look;
  const length = cut.altered ? Math.min(look.length, TO_THE_SHIN) : look.length;
  const bare = cut.legWidth / 2;
  // Legs grow 4 units thinner down to the knee, and as much again down to the ankle.
  const knee = bare - 4 + (look.knee ?? ease);
  const hem = bare - 4 * length + (look.hem ?? ease + 2);
  const [hip, width] = [bare + Math.min(ease, 4), bare + ease];

  const leg = (thigh: number, shin: number, near: boolean): Sprite[] => {
    const root = near ? { root: { width: hip, inner: 26, outer: -12 } } : {};
    const seams = (top: number, bottom: number, drop: number) => (near && side ? side(top, bottom, drop) : '');
    if (length <= 1) {
      const drop = cut.thigh * length;
      const inside = seams(width, hem, drop) + onThigh + end(drop, cloth.main, look);
      return piece(thigh, thighOf(hip, width, `L${hem} ${drop}H${-hem}`), cloth, { ...root, inside });
    }
    const drop = cut.shin * (length - 1);
    const round = `L${knee} ${cut.thigh}A${knee} ${knee} 0 0 1 ${-knee} ${cut.thigh}`;
    return [
      ...piece(thigh, thighOf(hip, width, round), cloth, { ...root, inside: seams(width, knee, cut.thigh) + onThigh }),
      ...piece(shin, limb(drop, knee, hem, 'cut'), cloth, {
        drop: cut.thigh,
        inside: seams(knee, hem, drop) + onShin + end(drop, cloth.main, look),
      }),
    ];
  };

  const [waistline, flank] = [cut.waist + 4, cut.hip + Math.min(ease, 4)];
  const seat =
    `M${-waistline} ${-rise}C${-waistline} -24 ${-flank} -14 ${-flank} 20H${flank}` +
    `C${flank} -14 ${waistline} -24 ${waistline} ${-rise}Z`;
  const band = waist ? ribs(-42, 6, waist) : rule('M-50 -29H50', line(cloth.main), 2);
  return [
    ...leg(60, 50, false),
    ...leg(130, 120, true),
    sprite(80, intoLegs(cut, felt(seat, cloth, { shade: 5, inside: band }), 3)),
  ];
}

/** Wide trousers widen below the hip, so that they do not bulge beside a top. */
const thighOf = (hip: number, width: number, end: string): string =>
  `M${-hip} 0A${hip} ${hip} 0 0 1 ${hip} 0Q${hip + 1} 12 ${width} 30${end}L${-width} 30Q${-hip - 1} 12 ${-hip} 0Z`;
