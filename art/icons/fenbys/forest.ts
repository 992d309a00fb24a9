/*
 * Makes a fox from beast, with the pale cheeks as one marking whose two halves mirror each other
 * around x 32.
 */
import { fill } from '../../base/svg.ts';
import { CREAM } from '../felts.ts';
import { beast, pointed } from './head.ts';

const FUR = '#E4713A';

/** A fox. */
export const forest = beast(
  FUR,
  pointed(FUR, '#5B2D2A'),
  fill('M4 34C14 32 20 40 22 60H4ZM60 34C50 32 44 40 42 60H60Z', CREAM),
);
