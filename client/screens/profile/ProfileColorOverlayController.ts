/*
 * Shows the patterns as swatches in an overlay and saves the one that is clicked. Patterns that
 * are not free get a lock view from the level rewards, and a click on them goes on only if the
 * reward does not take it. The overlay then closes at once; the account changes when the server
 * agrees, and the wall is loaded again to show the new cloth.
 */
import { FREE_PATTERNS, PATTERNS } from '../../../contract/backgroundPatterns.ts';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { Account } from '../../players/accounts/Account.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { tellRefusal } from '../../framework/dialogs/tellRefusal.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { DynamicHeightOverlay } from '../../framework/overlays/DynamicHeightOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { cdnWrapUrl } from '../../framework/start/cdnWrapUrl.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { friends } from '../friendbar/slot.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';

export const getProfileColorPickerTemplate$ = template('.patternPicker');

const { REWARD_SELECT_ACCOUNT_PATTERN } = LevelRewardId;
/** A page that is asked for by another address is loaded anew. */
const MOST_LOADS = 1_000_000;

/** Lets a player choose the cloth behind their profile and posts. */
export class ProfileColorOverlayController {
  readonly #account = ClientContext.get().getAccount();
  readonly #$picker = getProfileColorPickerTemplate$();
  readonly #overlay: CenteredOverlay | DynamicHeightOverlay;
  /**
   * One for each swatch that is not free; they are closed together with the overlay.
   */
  readonly #locks: { closeView(): void }[] = [];

  constructor() {
    // Both kinds are built with the same arguments, so only the class depends on the layout.
    const Kind = LayoutTarget.w320.isActive() ? DynamicHeightOverlay : CenteredOverlay;
    this.#overlay = new Kind(this.#$picker, DimmingMode.ALL, { onClose: () => this.#destroy() });
    part(this.#$picker, '.close').on('click', () => this.#overlay.closeAllAboveIncludingThis());
    const $swatches = part(this.#$picker, '.patternPicker-swatches');
    for (const pattern of PATTERNS) $swatches.append(this.#makeSwatch$(pattern));
  }

  open(): void {
    this.#overlay.open();
  }

  #makeSwatch$(pattern: number): ElementSet {
    const name = `pattern-${pattern}`;
    const url = Account._patternClassToUrl[name] ?? '';
    const $cloth = $new('span', `patternPicker-cloth ${name}`).css('background-image', cssAddress(cdnWrapUrl(url)));
    const isChosen = this.#account.getPatternClass() === name;
    const $swatch = $new('button', 'patternPicker-swatch').append($cloth);
    // The number in the label is the position in `PATTERNS`, counted from 1, not the pattern's own
    // number.
    $swatch
      .attr('aria-label', `${Lumt.get(6229)} ${PATTERNS.indexOf(pattern) + 1}`)
      .attr('aria-pressed', String(isChosen));
    if (isChosen) $swatch.append($new('i', 'tick'));
    const isFree = FREE_PATTERNS.includes(pattern);
    if (!isFree) {
      this.#locks.push(
        LevelRewardController.get().decorateElementView($swatch, REWARD_SELECT_ACCOUNT_PATTERN, url, $cloth),
      );
    }
    $swatch.on('click', () => {
      // While the reward takes the click, nothing is saved and the overlay stays open. Free
      // patterns never ask.
      if (!isFree && LevelRewardController.get().eatsClick($swatch, REWARD_SELECT_ACCOUNT_PATTERN)) return;
      this.#save(pattern);
      this.#overlay.closeAllAboveIncludingThis();
    });
    return $swatch;
  }

  #save(selectedPattern: number): void {
    pavrin.getPage().pipeRequest(
      'profile.set.bgpattern',
      { selectedPattern },
      () => {
        // Only now, so a refusal leaves the account with the pattern it had.
        this.#account.setBackgroundPattern(selectedPattern);
        if (LayoutTarget.w320.isActive()) friends.current?.reloadFriends();
        // Gives whole numbers from 0 to 999999; a random 0.25 becomes c=250000.
        pavrin.navigateTo(`/walls/wallm.fjor?c=${Math.floor(Math.random() * MOST_LOADS)}`);
      },
      (_handle, error) => tellRefusal(error),
    );
  }

  #destroy(): void {
    // `splice(0)` empties the field before the first lock is closed, so none is closed twice; the
    // last one made goes first.
    for (const lock of this.#locks.splice(0).toReversed()) lock.closeView();
  }
}
