/*
 * Cuts art to a path over a fixed pale backing, for screens and stages.
 */
import type { Svg } from '../../base/svg.ts';
import { piece } from '../joinery/felt.ts';

export const clip = (path: string, art: Svg) => piece(path, '#8FD0CB', { shade: 3, outline: 1.8, inside: art });
