import type { Measures } from './measures.ts';

export interface TrunkLook {
  /** How much wider than the body. */
  ease: number;
  /** Lower edge, below the hip joint. */
  hem: number;
  flare?: number;
  /** Half width and depth of the neckline. */
  neck: readonly [width: number, depth: number];
}

/** Outline of the trunk, up from the hip joint, or of a garment that follows it. */
export function trunk(cut: Measures, { ease, hem, flare = 0, neck: [neck, depth] }: TrunkLook): string {
  const top = -cut.trunk;
  const [shoulder, waist, hip] = [cut.shoulder + ease * 0.7, cut.waist + ease * 1.2, cut.hip + ease + flare];
  return (
    `M${-neck} ${top}C${-neck - 12} ${top + 3} ${-shoulder} ${top + 6} ${-shoulder} ${top + 21}` +
    `C${2 - shoulder} ${top + 42} ${-waist} -54 ${-waist} -40C${-waist} -22 ${-hip} -14 ${-hip} ${hem}` +
    `Q0 ${hem + 7} ${hip} ${hem}C${hip} -14 ${waist - 1} -22 ${waist - 1} -40` +
    `C${waist} -54 ${shoulder - 2} ${top + 42} ${shoulder - 1} ${top + 21}` +
    `C${shoulder} ${top + 6} ${neck + 12} ${top + 3} ${neck} ${top}Q0 ${top + depth * 2} ${-neck} ${top}Z`
  );
}
