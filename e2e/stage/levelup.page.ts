/*
 * Sets a stage that answers the request for a level-up with level 13, and offers steps that tap
 * the star and the baskets and then wait, so that a caller can stop the animation at chosen
 * moments. The steps build on each other and need their written order.
 */
import { $ } from '../../client/framework/dom/ElementSet.ts';
import { LEVELS } from '../../realm/levels/levels.ts';
import { seconds, setStage } from './standIns.page.ts';

/** Takes the player from level 12 to level 13, one tap after the other. */
const stage = setStage({ 'account.levelup.request': () => ({ level: 13, points: LEVELS[12]?.requiredPoints ?? 0 }) });
const press = (name: string) => $(`.levelup-overlay-${name}`).trigger('click');

Object.assign(globalThis, {
  steps: {
    async star() {
      const player = await stage;
      // Adds just the difference, whatever the player has already.
      player.addPoints((LEVELS[12]?.requiredPoints ?? 0) - player.getPoints());
      await seconds(2.2);
    },
    async burst() {
      press('star');
      await seconds(0.2);
    },
    baskets: () => seconds(1.5),
    async opened() {
      press('basket1');
      await seconds(0.35);
    },
    diamonds: () => seconds(0.7),
    async prize() {
      await seconds(1.5);
      press('basket2');
      await seconds(0.7);
    },
    reward: () => seconds(1),
  },
});
