/*
 * Shows an overlay with the next level's prizes and the progress within the current one. The
 * caller supplies the next level, while the progress is read from the session's player data. The
 * content is filled once, before the overlay opens; opening again while it is up only moves it to
 * the front and redraws nothing.
 */
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { plainText } from '../../framework/dom/plainText.ts';
import { pressable } from '../../framework/dom/pressable.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { part, template } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { Level } from '../../players/levels/Level.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import { meterWidth, pointsToNextLevel } from './levelPoints.ts';

export const getNextLevelOverlayTemplate$ = template('.next-level-overlay-container');

/** The full meter, in px. */
const WIDTH = 175;
const PHONE_WIDTH = 156;
/** Longer numbers are told in thousands. */
const LONGEST = 999_999;

const { REWARD_DIAMONDS } = LevelRewardId;

/** What the next level brings, and how far the player has come. */
export class NextLevelOverlay {
  static #instance: NextLevelOverlay | undefined;

  #overlay: CenteredOverlay | undefined;

  static get(): NextLevelOverlay {
    NextLevelOverlay.#instance ??= new NextLevelOverlay();
    return NextLevelOverlay.#instance;
  }

  /** Null on the highest level. */
  open(nextLevel: Level | null): void {
    const hdl = this.#overlay?.getHdl();
    if (hdl) {
      OverlayController.get().moveToFront(hdl);
      return;
    }
    // Everything is filled in on this fresh copy of the template before the overlay shows it.
    const $content = getNextLevelOverlayTemplate$();
    if (nextLevel) showPrizes($content, nextLevel);
    else part($content, '.next-level-overlay-pointBar-pointDivider').hide();
    const words = nextLevel
      ? Lumt.get(2071).replace('$DIAMONDS$', String(nextLevel.getCurrencyGained()))
      : Lumt.get(2416);
    // Set as HTML because the text carries a line break; the first one gets a hard space on either
    // side.
    part($content, '.next-level-header-text').html(words.replace('<br>', '&nbsp;<br>&nbsp;'));
    showProgress($content);
    part($content, '.next-level-overlay-close-btn').on('click', () => OverlayController.get().closeTop());
    // Forgetting the overlay on closing lets the next call build one with current figures.
    this.#overlay = new CenteredOverlay($content, DimmingMode.ALL, { onClose: () => (this.#overlay = undefined) });
    this.#overlay.open();
  }
}

/** Diamonds, and the level's reward; where that is nothing new, diamonds twice. */
function showPrizes($content: ElementSet, level: Level): void {
  const rewards = LevelRewardController.get();
  // Only the first reward is shown; a level with an empty list counts as one that gives diamonds.
  const [rewardId = REWARD_DIAMONDS] = level.getLevelRewardIds();
  const isDiamonds = rewardId === REWARD_DIAMONDS || rewards.hasLevelRewardIgnoreTeskuplus(rewardId);
  const addPicture = (slot: string, id: number) => {
    const $picture = rewards.createLevelRewardImageElement$(id, true);
    // The amount goes on diamond pictures only, so a level that gains 20 shows +20, and shows it
    // twice when the second prize is diamonds too.
    if ($picture && id === REWARD_DIAMONDS) $picture.addClass('diamond').text(`+${level.getCurrencyGained()}`);
    return part($content, slot).append($picture);
  };
  addPicture('.prize1', REWARD_DIAMONDS);
  const $second = addPicture('.prize2', isDiamonds ? REWARD_DIAMONDS : rewardId);
  // Only a reward other than diamonds gets a name and can be pressed for its own overlay.
  if (isDiamonds) return;
  const name = plainText(Lumt.get(rewards.getLevelReward(rewardId)?.getDescriptionLumt() ?? 0));
  pressable($second.css('cursor', 'help'), name, () => rewards.showLevelRewardOverlay(rewardId));
}

function showProgress($content: ElementSet): void {
  const player = ClientContext.get().getClientData();
  if (!player) return;
  const level = player.getCurrentLevel();
  // Points within the level: with 1250 in all and a level that starts at 1000, this is 250.
  const points = player.getPoints() - level.getRequiredPoints();
  const needed = pointsToNextLevel(player);
  const bar = (name: string) => part($content, `.next-level-overlay-pointBar-${name}`);
  // 999999 is still written in full, while 1234567 becomes 1234 in the text for thousands, rounded
  // down.
  const shown = points > LONGEST ? Lumt.get(2045).replace('$NUMBER$', String(Math.floor(points / 1000))) : points;
  bar('level').text(level.getLevelNumber());
  bar('points').text(shown);
  // Stays blank when no number of needed points is given; a 0 would be shown.
  bar('totalPoints').text(needed ?? '');
  bar('meter').css('width', meterWidth(points, needed, LayoutTarget.w320.isActive() ? PHONE_WIDTH : WIDTH));
}
