import type { Feature } from '../framework/Feature.ts';
import { chooseCloths } from './chooseCloths.ts';
import { comeAndGo } from './comeAndGo.ts';
import { moveIn } from './moveIn.ts';
import { getDressed } from './outfits.ts';

/** The realm's own players: whoever comes alone meets a living place. */
export const players = {
  name: 'players',
  steps: [moveIn, getDressed, chooseCloths],
  life: comeAndGo,
} satisfies Feature;
