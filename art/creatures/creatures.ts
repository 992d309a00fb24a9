/*
 * Gathers the drawings under their names and derives the type of those names from the keys. The
 * order here does not matter to the sheet, which follows its own table of windows.
 */
import type { Svg } from '../base/svg.ts';
import { bead } from './bead.ts';
import { bobble } from './bobble.ts';
import { knot } from './knot.ts';
import { mitt } from './mitt.ts';
import { patch } from './patch.ts';
import { pin } from './pin.ts';
import { ribbon } from './ribbon.ts';
import { sock } from './sock.ts';
import { spool } from './spool.ts';
import { tape } from './tape.ts';
import { thimble } from './thimble.ts';
import { toggle } from './toggle.ts';
import { tuft } from './tuft.ts';
import { yarn } from './yarn.ts';
import { zip } from './zip.ts';

/** The collectible creatures: sewing notions come alive. Each lies in a box of 104 x 104 around 0, 0. */
export const CREATURES = {
  bobble,
  pin,
  spool,
  sock,
  tuft,
  mitt,
  toggle,
  patch,
  thimble,
  zip,
  bead,
  ribbon,
  yarn,
  tape,
  knot,
} satisfies Record<string, Svg>;

/**
 * `satisfies` checks the values but keeps the exact keys, so a misspelt name in the sheet's table
 * fails to compile. With a plain Record annotation this would be just string.
 */
export type CreatureName = keyof typeof CREATURES;
