import { type Colour, light, line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, rule, type Svg } from '../../base/svg.ts';
import type { Measures } from '../../figure/measures.ts';
import { trunk, type TrunkLook } from '../../figure/trunk.ts';
import { type GarmentCloth, type Sprite, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';
import { seam } from './cloth.ts';
import { ribs } from './ribs.ts';

export interface BodiceLook extends Partial<TrunkLook> {
  /** An outline of its own instead of one that follows the trunk. */
  path?: string;
  /** Colour of a knitted hem. */
  rib?: Colour;
  /** Without a seam along the hem. */
  raw?: boolean;
  /** Colour of the band around the neck; false leaves it out, for designs with a collar. */
  band?: Colour | false;
  /** Size of the motif, and how far it hangs below the neck. */
  motif?: number;
  motifY?: number;
  inside?: Svg;
  over?: Svg;
}

/** The trunk of a garment: sprite 70, up from the hip joint. */
export function bodice(cut: Measures, cloth: GarmentCloth, look: BodiceLook = {}): Sprite {
  const { ease = 4, hem = 14, flare = 0, neck = [14, 8], rib, raw, motif, motifY = 52, inside = '', over = '' } = look;
  const { band = rib ?? light(cloth.main, 0.5), path = trunk(cut, { ease, hem, flare, neck }) } = look;
  const top = -cut.trunk;
  const [half, depth] = neck;

  let edge = '';
  if (rib) edge = ribs(hem - 11, 14, rib);
  else if (!raw) edge = stitch(`M-70 ${hem - 5}Q0 ${hem + 2} 70 ${hem - 5}`, seam(cloth.main), 2, '5 4');

  const neckline =
    band === false
      ? ''
      : rule(`M${-half} ${top}Q0 ${top + depth * 2} ${half} ${top}`, band, 6.5) +
        rule(`M${-half - 3} ${top + 3}Q0 ${top + depth * 2 + 9} ${half + 3} ${top + 3}`, line(cloth.main), 2);
  const picture = cloth.motif && motif ? at(3, top + motifY, motif, MOTIFS[cloth.motif](cloth.thread)) : '';
  return sprite(70, felt(path, cloth, { shade: 8, inside: edge + inside }) + neckline + picture + over);
}
