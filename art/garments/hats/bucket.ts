/*
 * Lays a brim over the lower edge of a crown, both in the same woven cloth, and stitches two rows
 * on the brim.
 */
import { light } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { type Design, sprite } from '../garment.ts';

const CROWN = 'M-112 -140C-116 -197 -92 -235 6 -236C104 -235 124 -197 118 -142Z';
const BRIM =
  'M-114 -150C-138 -132 -156 -108 -154 -98C-108 -122 106 -126 160 -98C162 -112 144 -136 120 -152C56 -168 -50 -168 -114 -150Z';
const ROWS = 'M-134 -112C-74 -136 74 -138 138 -114M-120 -128C-64 -150 64 -150 124 -130';

/** A bucket hat with stitched rows around the brim. */
export const bucket: Design = (_cut, cloth) => {
  // A weave chosen by the wearer wins over gingham. The spread makes a copy, so the cloth passed
  // in keeps its own weave.
  const woven = { ...cloth, weave: cloth.weave ?? 'gingham' } as const;
  return [
    sprite(
      100,
      felt(CROWN, woven, { shade: 10 }) +
        felt(BRIM, woven, { shade: 8 }) +
        stitch(ROWS, light(cloth.main, 0.6), 2.4, '8 6'),
    ),
  ];
};
