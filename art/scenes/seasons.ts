import { type Colour, LEAF } from '../base/colours.ts';
import type { SkyColours } from './sky.ts';

/** What a season changes: sky, hills and leaves. Its one prop stands in `decorations.ts`. */
export interface Season {
  sky: SkyColours;
  far: Colour[];
  near: Colour[];
  leaf: Colour;
  sun: Colour;
}

export const SEASONS = {
  plain: {
    sky: ['#8FD0CB', '#D3E6D6', '#FDE9C6'],
    far: ['#8DB56E', '#A3C27A', '#7AA66A', '#C9C97A'],
    near: ['#4E8F6E', '#5B9C6A', '#3F8478', '#6BA55F'],
    leaf: LEAF,
    sun: '#FFE9B0',
  },
} satisfies Record<string, Season>;
