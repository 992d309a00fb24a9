/*
 * Collects the lipsticks into one category; each design gets its sprites from lips().
 */
import type { Category } from '../category.ts';
import { balm } from './balm.ts';
import { cherry } from './cherry.ts';
import { glitter } from './glitter.ts';
import { lolly } from './lolly.ts';

export const lipstick = { name: 'LIPSTICK', flags: 0, designs: { balm, cherry, glitter, lolly } } satisfies Category;
