/*
 * Picks the first page of the friend finder. Realms with interests go straight to the suggestions,
 * Tesku Lite accounts get the welcome page without a request, and for the rest the saved school
 * details are loaded first. That answer leads to a reminder, the welcome page or the school form.
 * A static field holds the latest instance, so that the answer to an earlier opening is dropped.
 */
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import type { SchoolDetails } from '../../../../contract/friendfinder.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { filterHTML } from '../../../framework/dom/safeText.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { handleError } from '../../../framework/util/ErrorUtils.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { newbieGuide } from '../../newbie/slot.ts';
import { FinderDialog } from './FinderDialog.ts';
import { SchoolPage } from './SchoolPage.ts';
import { showSuggestions } from './showSuggestions.ts';

export const getWelcomeTemplate$ = template('.finder-welcome');

const { TESKU_LITE_LOCKED } = LevelRewardId;

/** One opening of the friend finder: decides what a player sees first. */
export class FriendFinderControllerV2 {
  static #newest: FriendFinderControllerV2 | undefined;

  readonly #promptForSchoolInfo: boolean;

  static openFriendFinder(promptForSchoolUpdate = false, startInUpdateMode = false, forceNoReminder = false): void {
    new FriendFinderControllerV2(promptForSchoolUpdate)._openOverlay(startInUpdateMode, forceNoReminder);
  }

  /** `promptForSchoolInfoUpdate` asks whether what was saved is right in the new school year, too. */
  constructor(promptForSchoolInfoUpdate: boolean) {
    this.#promptForSchoolInfo = promptForSchoolInfoUpdate;
    FriendFinderControllerV2.#newest = this; // of two quick presses the later one counts
  }

  _openOverlay(isUpdate: boolean, forceNoReminder: boolean): void {
    if (RealmUtil.get().getInterestsActive()) showSuggestions(new FinderDialog());
    else if (ClientContext.get().getAccount().isTeskuLite()) showWelcomePage();
    else this.#load(isUpdate, forceNoReminder);
  }

  #load(isUpdate: boolean, forceNoReminder: boolean): void {
    pavrin.getPage().pipeRequest(
      'friendfinder.load',
      {},
      (_handle, { data, showIncentivize }) => {
        // Two openings send two requests. Only the instance made last acts on its answer, in
        // whichever order the answers arrive.
        if (FriendFinderControllerV2.#newest !== this) return;
        // Without saved details there is nothing to confirm: the prompt lapses, and the dialog
        // made below can be closed as usual.
        const isPrompted = this.#promptForSchoolInfo && data !== undefined;
        if (!data) newbieGuide.current?.setFriendFinderValidationPopUpFalse(); // there is nothing to ask about
        // With no data, `showIncentivize` true and `forceNoReminder` true, this is skipped and the
        // last branch shows the form with nothing filled in.
        if (!data && showIncentivize && !forceNoReminder) {
          ClientContext.get().getClientData()?.showFriendFinderReminder({});
        } else if (data && !isPrompted && !isUpdate) showWelcomePage(data);
        else new SchoolPage(new FinderDialog(!isPrompted), { details: data, isPrompted }).show(isUpdate && !isPrompted);
      },
      (_handle, { errorText }) => {
        if (errorText) handleError(errorText);
      },
    );
  }
}

/** Whoever has saved their details may change them or look for others. In Tesku Lite the former waits for a yes. */
function showWelcomePage(details?: SchoolDetails): void {
  const dialog = new FinderDialog();
  const $page = getWelcomeTemplate$();
  // `||` rather than `??`, so that an empty first name falls back to the account name too.
  const name = details?.firstName || ClientContext.get().getAccountName();
  // The name is escaped because it lands in HTML. It comes from a function because `replace` would
  // read signs such as "$&" in a plain string as patterns.
  part($page, '.finder-words').html(Lumt.get(3055).replace('$FIRSTNAME$', () => filterHTML(name)));

  const rewards = LevelRewardController.get();
  const $edit = part($page, '.finder-button1').text(Lumt.get(1448));
  const lock = rewards.decorateElementView($edit, TESKU_LITE_LOCKED);
  // The lock's view lives as long as the dialog, not just as long as this page.
  dialog.onClose(() => lock.closeView());
  $edit.on('click', () => {
    // The reward controller is asked at each click, and a click that it eats does not lead to the
    // form.
    if (!rewards.eatsClick($edit, TESKU_LITE_LOCKED)) new SchoolPage(dialog, { details }).show(true);
  });
  part($page, '.finder-button2')
    .text(Lumt.get(1447))
    .on('click', () => new SchoolPage(dialog, { details, isSearch: true }).show(false));
  dialog.show($page);
}
