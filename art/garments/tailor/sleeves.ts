import { dark } from '../../base/colours.ts';
import { rule, type Svg } from '../../base/svg.ts';
import { limb, piece, type PieceLook } from '../../figure/limb.ts';
import type { Measures } from '../../figure/measures.ts';
import type { GarmentCloth, Sprite } from '../garment.ts';
import { end, type End } from './hems.ts';

export interface SleeveLook extends End {
  /** Up to 1 on the upper arm, up to 2 on the forearm. */
  length: number;
  /** How much wider than the arm. Each 3 more than what is worn below hide its line: tops take 3 to 6, jackets 7 and more. */
  ease?: number;
  /** Half width at the end. */
  wrist?: number;
  /** Short and round, gathered at the end. */
  puff?: boolean;
  onUpper?: Svg;
  onLower?: Svg;
}

/** Both sleeves: upper arms on the pairs 10 and 140, forearms on 20 and 150. */
export function sleeves(cut: Measures, cloth: GarmentCloth, look: SleeveLook): Sprite[] {
  const { ease = 3, puff, onUpper = '', onLower = '' } = look;
  const length = cut.altered && !puff ? other(look.length) : look.length;
  const width = cut.armWidth / 2 + ease;
  const near: PieceLook = { root: { width, inner: 14 } };
  const sides = [
    [10, 20, {}],
    [140, 150, near],
  ] as const;

  if (length <= 1) {
    const drop = cut.upperArm * length;
    const { wrist = width + 1 } = look;
    const path = puff ? balloon(drop, width) : limb(drop, width, wrist, 'cut');
    const gathers = puff
      ? rule(
          `M-6 ${drop - 4}v-${drop * 0.35}M2 ${drop - 4}v-${drop * 0.45}M9 ${drop - 4}v-${drop * 0.3}`,
          dark(cloth.main, 0.35),
          2,
        )
      : '';
    return sides.flatMap(([upper, , root]) =>
      piece(upper, path, cloth, { ...root, inside: gathers + onUpper + end(drop, cloth.main, look) }),
    );
  }
  const drop = cut.forearm * (length - 1);
  const { wrist = width - 1 } = look;
  return sides.flatMap(([upper, lower, root]) => [
    ...piece(upper, limb(cut.upperArm, width, width - 1), cloth, { ...root, inside: onUpper }),
    ...piece(lower, limb(drop, width - 1, wrist, 'cut'), cloth, {
      drop: cut.upperArm,
      inside: onLower + end(drop, cloth.main, look),
    }),
  ]);
}

/** Sleeves of the other length. */
const other = (length: number): number => (length > 1 ? 0.56 : 1.84);

function balloon(drop: number, width: number): string {
  const out = width + 7;
  return (
    `M${-width} 0A${width} ${width} 0 0 1 ${width} 0C${out + 1} ${drop * 0.3} ${out} ${drop * 0.8} ${width - 1} ${drop}` +
    `H${1 - width}C${-out} ${drop * 0.8} ${-out - 1} ${drop * 0.3} ${-width} 0Z`
  );
}
