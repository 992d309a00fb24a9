import { ItemFlag } from '../../contract/itemRecord.ts';
import type { Design } from './garment.ts';

/** How garments lie on the figure. A garment's flags are the sum of these, as in its catalogue record. */
export const {
  HIGH_HEELS,
  PG_TORSO_INNER: TORSO_INNER,
  PG_HEAD_OUTER: HEAD_OUTER,
  COVERS_GIRL_TOP,
  COVERS_GIRL_PANTS,
  COVERS_BOY_PANTS,
} = ItemFlag;

/** Categories with sleeves or legs that are cut to either length. */
export const ALTERABLE: Category['name'][] = ['TOPS', 'PANTS', 'DRESSES'];

/** A shelf of the wardrobe: its designs by name, and what the layering must know of them. */
export interface Category {
  /** As in AvatarItemCategory. */
  name:
    | 'PANTS'
    | 'TOPS'
    | 'SKIRTS'
    | 'DRESSES'
    | 'JACKETS'
    | 'SHOES'
    | 'GLASSES'
    | 'BELTS_SCARFS'
    | 'HATS'
    | 'BAGS'
    | 'JEWELRY'
    | 'STUFF'
    | 'TATOOS'
    | 'LIPSTICK'
    | 'EYE_MAKEUP'
    | 'EYE_CONTACTS'
    | 'PIERCING'
    | 'HAIR'
    | 'EYES';
  /** Flags of every design. */
  flags: number;
  designs: Record<string, Design>;
  /** Flags that only some designs carry as well. */
  flagsOf?: Record<string, number>;
}
