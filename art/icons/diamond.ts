/*
 * Cuts a stone whose facet lines are one path running between the corners and edges of the
 * outline; a half-transparent patch lightens the upper left.
 */
import { rule } from '../base/svg.ts';
import { piece } from './felts.ts';

export const diamond = piece('M18 9H46L60 26L32 58L4 26Z', '#7FD6C8', {
  inside:
    rule('M4 26H60M18 9L22 26L32 58L42 26L46 9M32 9L22 26M32 9L42 26', '#2F8C86', 2.6) +
    '<path d="M18 9H32L22 26H4Z" fill="#FFF" opacity=".5"/>',
});
