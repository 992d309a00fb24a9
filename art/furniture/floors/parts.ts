import { type Colour, mix } from '../../base/colours.ts';
import { calm } from '../joinery/tiles.ts';

export const OAK = '#D9A871';

/** Wood stained with a cloth colour. */
export const stain = (colour: Colour, much = 0.2) => mix(OAK, calm(colour, 0.3), much);
