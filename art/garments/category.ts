import type { Design } from './garment.ts';

/** How garments lie on the figure. A garment's flags are the sum of these, the same numbers as in its catalogue record. */
export const HIGH_HEELS = 4;
export const TORSO_INNER = 8;
export const HEAD_OUTER = 16;
export const COVERS_GIRL_TOP = 32;
export const COVERS_GIRL_PANTS = 64;
export const COVERS_BOY_PANTS = 128;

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
