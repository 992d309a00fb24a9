import { brightness, type Colour, distance } from '../base/colours.ts';
import { SKINS } from '../figure/body.ts';
import type { GarmentCloth } from '../garments/garment.ts';

/** What lies on the body itself. */
const ON_THE_BODY = ['TOPS', 'PANTS', 'SKIRTS', 'DRESSES'];
const TOO_NEAR = 40;
const WHITE = '#FFFDF8';

const isLikeSkin = (colour: Colour) => SKINS.some((skin) => distance(skin, colour) < TOO_NEAR);

/** Nobody may look undressed: clothes on the body are never sold in a colour that could be taken for somebody's skin. */
export function clearOfSkin(category: string, cloth: GarmentCloth): GarmentCloth {
  const { main, second, thread } = cloth;
  if (!ON_THE_BODY.includes(category) || !isLikeSkin(main)) return cloth;
  if (brightness(main) > 0.9) return { ...cloth, main: WHITE }; // cream
  return isLikeSkin(second) ? { ...cloth, main: thread, thread: main } : { ...cloth, main: second, second: main };
}
