/*
 * Draws a red heart with a seam inside it, and exports both paths for icons that reuse the shape.
 */
import { RED, piece, seam } from './felts.ts';

export const HEART = 'M32 57C14 44 5 34 6 21C7 8 24 5 32 18C40 5 57 8 58 21C59 34 50 44 32 57Z';
/**
 * Left open at (51, 22), so that a further curve can be appended to close it.
 */
export const HEART_SEAM = 'M32 49C18 39 12 31 13 22C15 14 26 13 32 26C38 13 49 14 51 22';

export const heart = piece(HEART, RED) + seam(HEART_SEAM);
