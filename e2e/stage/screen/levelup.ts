/*
 * Walks the player through a level-up in scenes that build on each other and so must run in the
 * order written: the star first, then taps on the overlay and waits between them.
 */
import { $ } from '../../../client/framework/dom/ElementSet.ts';
import { LEVELS } from '../../../realm/levels/levels.ts';
import { pause } from './prepare.ts';
import { setStage } from './standIns.ts';

/** Brings a feature besides the diamonds. */
const LEVEL = 15;
/**
 * Level n sits at index n - 1, so 15 reads LEVELS[14]; a missing entry gives 0.
 */
const POINTS = LEVELS[LEVEL - 1]?.requiredPoints ?? 0;

/** Takes the player to this level, one tap after the other. */
const stage = setStage({ 'account.levelup.request': () => ({ level: LEVEL, points: POINTS }) });
const press = (name: string) => $(`.levelup-overlay-${name}`).trigger('click');

Object.assign(globalThis, {
  scenes: {
    async star() {
      const player = await stage;
      player.setLevelFromServer(LEVEL - 1);
      // Asks only for the difference: 900 points of a needed 1000 would add 100.
      player.addPoints(POINTS - player.getPoints());
      await pause(2200);
    },
    async burst() {
      press('star');
      await pause(200);
    },
    baskets: () => pause(1500),
    async opened() {
      press('basket1');
      await pause(350);
    },
    diamonds: () => pause(700),
    async prize() {
      await pause(1500);
      press('basket2');
      await pause(700);
    },
    reward: () => pause(1000),
  },
});
