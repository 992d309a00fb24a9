import { idOf, type Svg } from '../base/svg.ts';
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
  // A hem above the hip joint ends on the way from the waist to the hip.
  const end = hem < 0 ? waist + ((hip - waist) * (hem + 40)) / 40 : hip;
  const [upper, lower] = hem < 0 ? [hem, hem] : [-22, -14];
  return (
    `M${-neck} ${top}C${-neck - 12} ${top + 3} ${-shoulder} ${top + 6} ${-shoulder} ${top + 21}` +
    `C${2 - shoulder} ${top + 42} ${-waist} -54 ${-waist} -40C${-waist} ${upper} ${-end} ${lower} ${-end} ${hem}` +
    `Q0 ${hem + 7} ${end} ${hem}C${end} ${lower} ${waist - 1} ${upper} ${waist - 1} -40` +
    `C${waist} -54 ${shoulder - 2} ${top + 42} ${shoulder - 1} ${top + 21}` +
    `C${shoulder} ${top + 6} ${neck + 12} ${top + 3} ${neck} ${top}Q0 ${top + depth * 2} ${-neck} ${top}Z`
  );
}

/**
 * A trunk piece that runs into the legs: no line closes it below, and on the far side it ends where the hip of that
 * leg stands out. What is worn over another such piece must `lap` over its edge.
 */
export function intoLegs(cut: Measures, art: Svg, lap = 0): Svg {
  const shown = `<path d="M-90 -200H90V${cut.waist - 43 + lap}H${24 + lap}L14 ${10 + lap}H-90Z"/>`;
  return `<clipPath id="${idOf(shown)}">${shown}</clipPath><g clip-path="url(#${idOf(shown)})">${art}</g>`;
}
