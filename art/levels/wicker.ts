import { INK, line } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { rule, type Svg } from '../base/svg.ts';

const WILLOW = '#CD9350';
const BODY = 'M18 96Q120 122 222 96L202 200Q120 216 38 200Z';
const RIM = 'M20 97Q120 122 220 97';

/** One strand lies over an upright and ends behind the next. */
function strand(row: number, i: number): string {
  const [x, y] = [i * 40 - (row % 2 ? 20 : 0) - 5, 98 + row * 15];
  return `M${x} ${y + 3}Q${x + 15} ${y - 3} ${x + 30} ${y + 3}V${y + 12}Q${x + 15} ${y + 18} ${x} ${y + 12}Z`;
}

/** The body of a basket, 240 x 216 with its lower edge at 208; the opening is at the top, 96 to 122. */
export function wicker(): Svg {
  const uprights = Array.from({ length: 12 }, (_, i) => `M${10 + i * 20} 90V220`).join('');
  const strands = Array.from({ length: 8 }, (_, row) => Array.from({ length: 7 }, (_, i) => strand(row, i)).join(''));
  const shade = `<path d="${BODY}" fill="none" stroke="${INK}" stroke-opacity=".14" stroke-width="24" transform="translate(-8 -8)"/>`;
  const weave =
    `<path d="${uprights}" stroke="${WILLOW}" stroke-width="11"/>` +
    `<path d="${strands.join('')}" fill="#E0AC6C" stroke="#8A5A34" stroke-width="2" stroke-linejoin="round"/>`;
  return felt(BODY, '#9C6634', { shade: 0, outline: 4.5, inside: weave + shade });
}

/** The braided edge in front of the opening. */
export const rim: Svg = rule(RIM, line(WILLOW), 14) + rule(RIM, '#E0AC6C', 6) + stitch(RIM, '#B87C40', 6, '0 12');
