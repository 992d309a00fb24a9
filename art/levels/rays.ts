import { fill, type Svg } from '../base/svg.ts';

const RAYS = 14;

/** Light behind the celebration, from the middle of a square to its corners. */
export function rays(size: number): Svg {
  const middle = size / 2;
  const point = (step: number) => {
    const angle = (step * Math.PI) / RAYS;
    return `${(middle + size * Math.cos(angle)).toFixed(1)} ${(middle + size * Math.sin(angle)).toFixed(1)}`;
  };
  const ray = (i: number) => `M${middle} ${middle}L${point(2 * i)}L${point(2 * i + 1)}Z`;
  return `<g opacity=".3">${fill(Array.from({ length: RAYS }, (_, i) => ray(i)).join(''), '#8D78C8')}</g>`;
}
