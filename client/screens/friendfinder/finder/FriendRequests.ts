import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { ToggleSet } from '../../../framework/util/ToggleSet.ts';
import type { FinderDialog } from './FinderDialog.ts';

/** Whom a player has ticked. As long as that is anybody, a button asks them all to be friends. */
export class FriendRequests {
  readonly #dialog: FinderDialog;
  readonly #chosen = new ToggleSet<number>();
  readonly #$button = $new('button', 'button button-main', Lumt.get(1408)).on('click', () => this.#send());
  #isSent = false;

  constructor(dialog: FinderDialog) {
    this.#dialog = dialog;
  }

  /** Returns whether the row is ticked now. The id is negative for somebody who only goes to the same school. */
  toggle(signedId: number): boolean {
    if (this.#isSent) return this.#chosen.has(signedId);
    this.#chosen.toggle(signedId);
    this.#dialog.setButton(this.#chosen.getAll().length > 0 ? this.#$button : undefined);
    return this.#chosen.has(signedId);
  }

  #send(): void {
    if (this.#isSent) return;
    this.#isSent = true;
    pavrin.getGlobalPage().pipeRequest(
      'friendfinder.send.friend_requests2',
      { accountIds: this.#chosen.getAll() },
      () => showAlert(Lumt.get(3054), Lumt.get(1425), undefined, () => this.#dialog.close()),
      (_handle, refusal) => {
        this.#dialog.close();
        tellRefusal(refusal);
      },
    );
  }
}
