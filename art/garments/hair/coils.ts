/*
 * Turns a list of balls into one cloud of hair, with a dark and a light curl on each ball.
 */
import { type Colour, dark, light, line } from '../../base/colours.ts';
import { fill, rule, type Svg } from '../../base/svg.ts';

type Ball = [x: number, y: number, radius: number];

/** A cloud of coiled hair: balls with one curl each; `core` fills what lies between them. */
export function coils(balls: Ball[], colour: Colour, core = ''): Svg {
  // The circles grown by 3 are all painted before the plain ones, so the outline shows around the
  // cloud and not where balls overlap.
  const circles = (grow: number) =>
    balls.map(([x, y, radius]) => `<circle cx="${x}" cy="${y}" r="${radius + grow}"/>`).join('');
  const curls = balls
    .map(([x, y, r]) => `M${x - r * 0.5} ${y - r * 0.1}a${r * 0.5} ${r * 0.5} 0 0 1 ${r * 0.95} ${-r * 0.2}`)
    .join('');
  return (
    `<g fill="${line(colour)}">${circles(3)}</g><g fill="${colour}">${circles(0)}</g>${fill(core, colour)}` +
    `<g opacity=".8">${rule(curls, dark(colour, 0.45), 3)}</g>` +
    `<g opacity=".55" transform="translate(-3 -6)">${rule(curls, light(colour, 0.32), 3)}</g>`
  );
}
