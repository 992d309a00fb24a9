/*
 * Shows in the settings whether consent is in force, and lets the player or a parent give it or
 * take it back. A section starts in `fill`, which picks one of two forms by the dialog's
 * `isRestricted()`: the pencil then leads either to the question or to a page from which the
 * consent can be withdrawn. Both ways end in the same request, `account.change.consent`. The state
 * belongs to the dialog, whose `data` and `isTeskuLite` are replaced here and must match the
 * account's own lite flag once the server has agreed.
 */
import { ConsentType } from '../../../../contract/codes/accounts.ts';
import type { ConsentRecord } from '../../../../contract/consent.ts';
import type { AccountSettings } from '../../../../contract/settings.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { ConsentOverlay } from '../../consent/ConsentOverlay.ts';
import { showAlertUsingSimpleTextOverlay, showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { handleError } from '../../../framework/util/ErrorUtils.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { band, formatDay, makeView$, paragraph } from './makeView.ts';
import type { SettingsDialog } from './SettingsDialog.ts';

const { USER_CONSENT, PARENT_CONSENT_EMAIL, CONSENT_WITHDRAWN } = ConsentType;

/** Heading and line for a consent that holds. */
function describe(type: ConsentType): [heading: TextId, line: string] {
  if (type === USER_CONSENT) return [2860, Lumt.get(2861)];
  if (type === PARENT_CONSENT_EMAIL) return [2862, Lumt.get(2863)];
  // Other types share the heading of a player's own consent, and their number goes into the line:
  // for a type 7, `$CONSENTTYPEID$` would become 7, with an exclamation mark after the text.
  return [2860, `${Lumt.get(2864).replace('$CONSENTTYPEID$', String(type))}!`];
}

/** Whether there is a yes to writing and showing pictures, whose it is, and how to give it or take it back. */
export class ConsentSettings {
  /**
   * Read anew at each use, because `data` is replaced by new objects and a copy kept here would go
   * stale.
   */
  readonly #dialog: SettingsDialog;

  constructor(dialog: SettingsDialog) {
    this.#dialog = dialog;
  }

  fill($section: ElementSet, onlyConsent: boolean): void {
    const $edit = part($section, '.accountSettings-edit');
    const { c, d, p } = this.#dialog.data;
    if (this.#dialog.isRestricted()) {
      // With an address in `p` the section shows that address between its texts; without one it
      // has just a heading and a line.
      if (p) $section.append(paragraph(2855, 'boldText')).append(paragraph(2856)).append(paragraph(p, 'boldText'));
      else $section.append(paragraph(2858, 'boldText'));
      $section.append(paragraph(p ? 2857 : 2859));
      $edit.on('click', () => this.#ask(onlyConsent));
      return;
    }
    const [heading, line] = describe(c);
    $section.append(paragraph(heading, 'boldText')).append(paragraph(line));
    // The day is left out when `d` is missing or zero.
    if (d) $section.append(paragraph(formatDay(d), 'grayText'));
    $edit.on('click', () => this.#show(onlyConsent));
  }

  #show(onlyConsent: boolean): void {
    const { c, d } = this.#dialog.data;
    const $view = makeView$('consent', 2850, () => this.#dialog.showMain());
    const [heading, line] = describe(c);
    $view.append($new('i', 'hoop hoop-terms')).append(band(heading));
    // For other types the page has the heading alone, although `fill` also shows their line.
    if (c === USER_CONSENT || c === PARENT_CONSENT_EMAIL) $view.append(paragraph(line));
    if (d) $view.append(paragraph(formatDay(d), 'grayText'));
    const $withdraw = $new('button', 'button button-quiet', Lumt.get(2865)).on('click', () => {
      showConfirm(Lumt.get(2866), Lumt.get(2865), Lumt.get(2941), Lumt.get(1035), () => this.#withdraw());
    });
    // When the dialog is open for consent alone, the page is passed as not closable.
    this.#dialog.showView($view.append($withdraw), !onlyConsent);
  }

  #withdraw(): void {
    // Nothing changes locally until the server agrees, so a refusal needs no undoing here, unlike
    // in `#change`.
    pavrin.getGlobalPage().pipeRequest(
      'account.change.consent',
      { nct: CONSENT_WITHDRAWN },
      () => {
        // The addresses have gone with the consent.
        this.#dialog.data = { c: CONSENT_WITHDRAWN, b: 0 };
        // The flags of dialog and account are both set before `showMain`, which draws the sections
        // from the state it finds.
        this.#dialog.isTeskuLite = true;
        ClientContext.get().getAccount().setTeskuLite(true);
        this.#dialog.showMain();
      },
      (_handle, { errorText = '' }) => handleError(errorText),
    );
  }

  /** Lets the player, or a parent, say yes. */
  #ask(onlyConsent: boolean): void {
    new ConsentOverlay((result) => {
      // No result leaves things as they are, and so does an answer that is neither the player's
      // own consent nor comes with a parent's address.
      if (result && (result.consentType === USER_CONSENT || result.parentEmail)) this.#change(result, onlyConsent);
    }, false);
  }

  /**
   * Puts the new state into the dialog before the server has answered, and takes it back if the
   * server refuses. The account and the client data wait for the answer.
   */
  #change(result: ConsentRecord, onlyConsent: boolean): void {
    const { consentType, age, parentEmail, countryCode, isParent } = result;
    // Keeping references is enough for the way back, since `after` is a new object and the old
    // data aren't written to.
    const before = { data: this.#dialog.data, isTeskuLite: this.#dialog.isTeskuLite };
    // A parent's address alone doesn't end the lite state; the player's own consent does.
    const isLite = consentType !== USER_CONSENT;
    // Later entries win over the old data. With an old `b` of 12 and a result without age, `b`
    // becomes 0, while an old `p` stays unless a new, non-empty address comes.
    const after: AccountSettings = {
      ...before.data,
      c: consentType ?? before.data.c,
      b: age ?? 0,
      d: RealmUtil.get().getServerTimeSecs(),
      ...(parentEmail && { p: parentEmail }),
    };
    const take = () => Object.assign(this.#dialog, { data: after, isTeskuLite: isLite });
    take();
    // Fields are left out when undefined, not when falsy, so an `isParent` of false or an age of 0
    // still reaches the server.
    pavrin.getGlobalPage().pipeRequest(
      'account.change.consent',
      {
        ...(consentType !== undefined && { nct: consentType }),
        ...(age !== undefined && { a: age }),
        ...(parentEmail !== undefined && { p: parentEmail }),
        ...(countryCode !== undefined && { c: countryCode }),
        ...(isParent !== undefined && { pp: isParent }),
      },
      () => {
        // Done again so that the new values hold even if the dialog's data were replaced while the
        // request was out.
        take();
        ClientContext.get().getAccount().setTeskuLite(isLite);
        ClientContext.get().getClientData()?.updateConsentData(parentEmail, age);
        if (parentEmail) showAlertUsingSimpleTextOverlay(2857);
        if (!onlyConsent) this.#dialog.openSettingsOverlay();
      },
      (_handle, { errorText = '' }) => {
        Object.assign(this.#dialog, before);
        handleError(errorText);
      },
    );
  }
}
