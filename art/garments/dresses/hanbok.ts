/*
 * Draws the skirt as sprite 80 and the jacket, collar and ribbon together as sprite 70, both from
 * paths made here instead of the shared skirt and bodice. The jacket and sleeves take a recoloured
 * cloth, while the skirt keeps the main colour.
 */
import { dark } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { CREAM } from '../tailor/cloth.ts';
import { hemEdge } from '../tailor/hems.ts';
import { sleeves } from '../tailor/sleeves.ts';

/** High skirt under a short jacket with a long ribbon. */
export const hanbok: Design = (cut, cloth) => {
  const { main, second, thread } = cloth;
  const [top, shoulder, chest] = [-cut.trunk, cut.shoulder + 4, cut.waist + 12];
  const [length, wide] = [cut.thigh + cut.shin * 0.66, cut.hip + 42];
  // The skirt starts at `top + 52` and the sides of the jacket end at `top + 58`, so they overlap
  // by six units. Move one without the other and a gap can open between them.
  const chima =
    `M${-chest} ${top + 52}H${chest}C${chest + 6} -30 ${wide} 30 ${wide} ${length}` +
    `${hemEdge(wide, length)}C${-wide} 30 ${-chest - 6} -30 ${-chest} ${top + 52}Z`;
  // Each pleat fans out on its way down: for i = 4 it starts at x 32, bends towards 44 and ends at
  // 60, while i = 0 stays straight.
  const pleats = [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((i) => `M${i * 8} ${top + 56}Q${i * 11} 0 ${i * 15} ${length}`);
  const jacket =
    `M-15 ${top}C-28 ${top + 2} ${-shoulder} ${top + 5} ${-shoulder} ${top + 21}L${-chest - 2} ${top + 58}` +
    `Q0 ${top + 68} ${chest + 2} ${top + 58}L${shoulder} ${top + 21}C${shoulder} ${top + 5} 28 ${top + 2} 17 ${top}Z`;
  const collar = `M-17 ${top}C-10 ${top + 18} 2 ${top + 28} 12 ${top + 36}M18 ${top}C14 ${top + 14} 6 ${top + 24} -2 ${top + 30}`;
  const ribbon = `M8 ${top + 38}L2 -6L13 -3L16 ${top + 42}L24 -22L33 -24L18 ${top + 36}Z`;
  const loop = `M12 ${top + 32}C-4 ${top + 22} -18 ${top + 30} -12 ${top + 38}C-6 ${top + 46} 6 ${top + 42} 14 ${top + 40}Z`;
  const hem = rule(`M-120 ${length - 16}Q0 ${length} 120 ${length - 16}`, thread, 5);
  // The spread copies the cloth first and then shifts its colours by one, so jacket and sleeves
  // are sewn in `second`.
  const silk = { ...cloth, main: second, second: thread };
  return [
    sprite(80, felt(chima, main, { shade: 12, inside: rule(pleats.join(''), dark(main, 0.3), 2.2) + hem })),
    sprite(
      70,
      felt(jacket, silk, { shade: 6 }) +
        cord(collar, CREAM, 7, 11) +
        felt(ribbon, thread, { outline: 2.4, shade: 2 }) +
        felt(loop, thread, { outline: 2.4, shade: 3 }),
    ),
    ...sleeves(cut, silk, { length: 1.84, ease: 6, wrist: cut.armWidth / 2 + 7, turnUp: CREAM }),
  ];
};
