import { $new } from '../../../framework/dom/ElementSet.ts';
import type { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import type { RewardBundle } from '../RewardBundle.ts';
import { buildComboPackSpecifics } from './buildComboPackSpecifics.ts';
import { makeRewardDialog } from './makeRewardDialog.ts';

/** Shows a reward that has been handed out: of a code, or of a door in the calendar. */
export class PromoCodeRewardOverlay {
  readonly #overlay: CenteredOverlay;

  constructor(reward: RewardBundle) {
    const $contents = $new('div');
    buildComboPackSpecifics(reward, $contents);
    this.#overlay = makeRewardDialog($contents);
  }

  open(): void {
    this.#overlay.open();
  }
}
