/*
 * Draws the current level and the progress towards the next one into the point bar. `setLevel`
 * writes the number and `draw` sizes the meter; neither calls the other, so a change of level
 * needs both.
 */
import type { ClientData } from '../../players/accounts/ClientData.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { part } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { Level } from '../../players/levels/Level.ts';
import { meterWidth, pointsToNextLevel } from './levelPoints.ts';

/** The full meter, in px. */
const WIDTH = 92;
const PHONE_WIDTH = 63;

/** The star with the level's number, and the zip that closes until the next one. */
export class LevelMeter {
  readonly #$bar: ElementSet;
  readonly #player: ClientData;

  constructor($bar: ElementSet, player: ClientData) {
    this.#$bar = $bar;
    this.#player = player;
  }

  setLevel(level: Level): void {
    part(this.#$bar, '.pointBar-level').text(level.getLevelNumber());
    // The label repeats the level in words, since the number alone doesn't say what it counts.
    this.#$bar.attr('aria-label', `${Lumt.get(2406)} ${level.getLevelNumber()}`);
  }

  draw(pointsIntoLevel: number): void {
    // Looked up on each draw, so a changed layout shows from the next draw on.
    const width = LayoutTarget.w320.isActive() ? PHONE_WIDTH : WIDTH;
    // The points needed come from the player's record, not from the level last given to
    // `setLevel`.
    part(this.#$bar, '.pointBar-meter').css(
      'width',
      meterWidth(pointsIntoLevel, pointsToNextLevel(this.#player), width),
    );
  }
}
