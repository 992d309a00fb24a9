import type { RoomLook } from '../../../art/furniture/room.ts';
import { type DesignName, furnitureId } from '../../../art/furniture/catalogue/order.ts';
import { furnitureText } from '../catalogue.ts';

/** Which of a room's three colours something has; what is of wood may have a palette of its own. */
type Colour = keyof Scheme | number;

/** Palettes that go together, by their places. */
interface Scheme {
  main: number;
  second: number;
  third: number;
}

/**
 * Something in a room. What stands has its cell along x and y; what hangs is so many cells from the corner, and so many
 * above the floor. At angle 0 it faces down to the left, its back to the right wall; at angle 1 it belongs to the left.
 */
type Placed = [design: DesignName, colour: Colour, x: number, y: number, angle?: 0 | 1];

/** A room that somebody has furnished, for whoever wants to live in it. */
export interface Furnished {
  /** Each makes the room another one. */
  schemes: readonly Scheme[];
  wallpaper: readonly [design: DesignName, colour: Colour];
  floor: readonly [design: DesignName, colour: Colour];
  things: readonly Placed[];
}

export const scheme = (main: number, second: number, third: number): Scheme => ({
  main,
  second,
  third,
});

const SIZE = [14, 14, 8] as const;
const PALETTES = 14;

/** A room in one of its schemes. What doesn't come in the colour that it should have takes the next of the three. */
export function furnish({ schemes, wallpaper, floor, things }: Furnished, variant: number): RoomLook {
  const colours = schemes[variant % schemes.length]!;
  const idOf = (design: DesignName, colour: Colour): number => {
    const wanted = typeof colour === 'number' ? colour : colours[colour];
    const any = Array.from({ length: PALETTES }, (_, palette) => palette);
    const palette = [wanted, colours.main, colours.second, colours.third, ...any].find((one) =>
      furnitureText(furnitureId(design, one)),
    )!;
    return furnitureId(design, palette);
  };
  const paper = idOf(...wallpaper);
  return {
    size: SIZE,
    coverings: [paper, paper, idOf(...floor)],
    things: things.map(([design, colour, x, y, angle = 0]) => ({ id: idOf(design, colour), x, y, angle })),
  };
}
