import { type Colour, dark } from '../../base/colours.ts';
import { fill, rule, type Svg } from '../../base/svg.ts';

/** A knitted band right across a piece; `y` is its upper edge. */
export function ribs(y: number, height: number, colour: Colour, width = 60): Svg {
  const edge = `M${-width} ${y}Q0 ${y + 7} ${width} ${y}`;
  const rib = (x: number) => `M${x} ${y + 3}v${height + 8}`;
  return (
    fill(`${edge}V${y + height + 12}H${-width}Z`, colour) +
    rule(Array.from({ length: width / 2.5 }, (_, i) => rib(i * 5 - width)).join(''), dark(colour, 0.26), 1.6) +
    rule(edge, dark(colour, 0.4), 1.8)
  );
}
