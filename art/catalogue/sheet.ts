import { AvatarSprite } from '../../contract/AvatarSprite.ts';
import { at, type Svg } from '../base/svg.ts';
import type { Sprite } from '../garments/garment.ts';
import { type Box, DENSITY } from './measure.ts';
import { pack } from './pack.ts';

/** Where each piece lies in a sheet. It depends on the cut alone, so it is the same for all colours. */
export interface Layout {
  sprites: AvatarSprite[];
  width: number;
  height: number;
}

/** Lays pieces out in a sheet. Pieces that look alike, such as both forearms, share a place. */
export function layOut(pieces: readonly Sprite[], boxOf: (art: Svg) => Box): Layout {
  const arts = [...new Set(pieces.map(({ art }) => art))];
  const boxes = arts.map(boxOf);
  const { places, width, height } = pack(boxes);
  const sprites = pieces.map(({ id, art }) => {
    const place = places[arts.indexOf(art)]!;
    const box = boxes[arts.indexOf(art)]!;
    return Object.assign(new AvatarSprite(place.x, place.y, box.width, box.height, -box.x, -box.y), { id });
  });
  return { sprites, width, height };
}

/** The drawing of a sheet. */
export function sheet(pieces: readonly Sprite[], sprites: readonly AvatarSprite[]): Svg {
  const drawn = pieces.map(({ art }, i) => {
    const { sx, sy, dx, dy } = sprites[i]!;
    return at(sx + dx, sy + dy, DENSITY, art);
  });
  return [...new Set(drawn)].join('');
}
