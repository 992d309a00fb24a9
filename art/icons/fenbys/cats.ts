/*
 * Makes a cat from the shared beast head: pointed ears in the same FUR as the head, three stripes
 * as markings and a paler muzzle than the default.
 */
import { rule } from '../../base/svg.ts';
import { beast, pointed } from './head.ts';

const FUR = '#7C8AA8';

export const cats = beast(FUR, pointed(FUR, '#E9B4B4'), rule('M26 8V19M32 8V21M38 8V19', '#4D5878', 3.6), '#EEF1F2');
