import type { Colour } from '../base/colours.ts';

/** What the things of the land are made of besides cloth. */
export const WOOD: Colour = '#D9A871';
export const BARK: Colour = '#8A5535';
export const METAL: Colour = '#C9CFDD';
export const THREAD: Colour = '#FFF3DC';
export const LAMPLIGHT: Colour = '#FFE2A0';
export const RED: Colour = '#E4573D';
