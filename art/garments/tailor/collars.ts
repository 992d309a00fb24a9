import { type Colour, light } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import type { Svg } from '../../base/svg.ts';
import type { Measures } from '../../figure/measures.ts';

/** Collar of a shirt, with its two points. */
export function shirtCollar(cut: Measures, colour: Colour): Svg {
  const top = -cut.trunk;
  return felt(
    `M-15 ${top - 5}L-27 ${top + 13}L-8 ${top + 24}L3 ${top + 10}L15 ${top + 24}L30 ${top + 12}L18 ${top - 5}Q2 ${top + 10} -15 ${top - 5}Z`,
    colour,
    { outline: 2.6, shade: 3 },
  );
}

/** A short collar that stands up around the neck. */
export function standCollar(cut: Measures, colour: Colour): Svg {
  const top = -cut.trunk;
  return felt(`M-18 ${top - 8}H20L24 ${top + 10}Q3 ${top + 20} -21 ${top + 10}Z`, colour, { shade: 3 });
}

/** Lapels of a jacket; `size` makes them longer. */
export function lapels(cut: Measures, colour: Colour, size = 1): Svg {
  const top = -cut.trunk;
  const look = { outline: 2.6, shade: 3 };
  return (
    felt(
      `M-15 ${top - 4}C-26 ${top + 4} -30 ${top + 14} -26 ${top + 24 * size}L-11 ${top + 13 * size}Z`,
      colour,
      look,
    ) + felt(`M16 ${top - 4}C27 ${top + 4} 32 ${top + 14} 30 ${top + 24 * size}L15 ${top + 13 * size}Z`, colour, look)
  );
}

/** A hood that lies around the neck. */
export function hood(cut: Measures, colour: Colour): Svg {
  const top = -cut.trunk;
  return felt(
    `M-38 ${top + 8}C-44 ${top - 8} -20 ${top - 12} 0 ${top + 10}C18 ${top - 12} 44 ${top - 8} 40 ${top + 8}` +
      `C34 ${top + 25} 14 ${top + 31} 2 ${top + 22}C-12 ${top + 31} -32 ${top + 25} -38 ${top + 8}Z`,
    light(colour, 0.13),
    { shade: 5 },
  );
}
