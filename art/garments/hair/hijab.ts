/*
 * Puts a darkened panel behind the body and one front sprite over it, holding the scarf with its
 * folds, the stitching and a knob. The scarf and its face opening go to felt as one path, together
 * with the whole cloth.
 */
import { dark, light } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';
import { back } from './locks.ts';

const BEHIND =
  'M-108 -90C-112 -180 -60 -214 6 -214C82 -214 122 -172 114 -84C108 -20 90 30 70 60H-60C-90 30 -106 -30 -108 -90Z';
/**
 * Goes from the left over the top to the right, clockwise on screen, while the face goes from the
 * left through the chin. With SVG's default fill rule, turning only one of them round would fill
 * the opening.
 */
const SCARF =
  'M-114 -92C-118 -180 -62 -218 6 -218C84 -218 126 -174 118 -84C116 -40 104 -8 80 14C78 44 58 72 32 80C10 84 -8 72 -13 52C-15 40 -15 30 -16 21C-30 20 -44 16 -58 8C-98 -12 -118 -44 -114 -92Z';
/** Runs the other way round than the scarf, which cuts it out. */
const FACE = 'M-84 -78C-82 -24 -34 14 18 14C66 14 104 -28 104 -82C104 -138 60 -166 6 -166C-46 -166 -84 -140 -84 -78Z';
/**
 * The first three folds sweep across the drape under the chin, the other two follow the left side
 * of the face.
 */
const FOLDS =
  'M-8 30C20 38 66 28 90 -10M-10 44C20 58 60 44 78 18M2 64C24 68 48 58 62 44M-96 -60C-100 -130 -60 -186 0 -196M-104 -52C-94 -22 -70 2 -34 14';

/** A headscarf that frames the face and covers ears and neck. */
export const hijab: Design = (_cut, cloth) => [
  back(BEHIND, dark(cloth.main, 0.05)),
  sprite(
    100,
    felt(SCARF + FACE, cloth, { outline: 3.2, shade: 8, rim: 0, inside: rule(FOLDS, dark(cloth.main, 0.34), 2.8) }) +
      stitch('M-90 -78C-90 -142 -50 -172 6 -172C64 -172 110 -142 110 -84', light(cloth.main, 0.62), 2, '6 5') +
      knob(62, 26, 6, cloth.thread),
  ),
];
