/*
 * Shows the texts about cookies, in the settings and on a page of their own, where a checkbox lets
 * the player allow or forbid the partners' cookies. The client data hold the answer, and the box
 * is always drawn from them. A press that counts changes them and then tells the server, without
 * waiting for a reply.
 */
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { makeCookieLine$ } from '../../consent/makeCookieLine.ts';
import { band, makeView$, paragraph } from './makeView.ts';
import type { SettingsDialog } from './SettingsDialog.ts';

/** A second press within so many ms doesn't count. */
const CHANGE_PAUSE = 2000;

const describe = ($target: ElementSet): ElementSet =>
  $target
    .append(paragraph(2893, 'boldText grayText'))
    .append(paragraph(2894, 'grayText'))
    .append($new('hr'))
    .append(paragraph(2953));

/** Which cookies there are, and whether the partners who show films may set theirs. */
export class CookieSettings {
  readonly #dialog: SettingsDialog;

  constructor(dialog: SettingsDialog) {
    this.#dialog = dialog;
  }

  fill($section: ElementSet): void {
    part($section, '.accountSettings-edit').on('click', () => this.#show());
    describe($section);
  }

  #show(): void {
    const $view = makeView$('cookies', 2854, () => this.#dialog.showMain());
    describe($view.append(band(2854)));
    this.#dialog.showView($view.append(this.#makeChoice$()).append(makeCookieLine$().addClass('accountSettings-foot')));
  }

  #makeChoice$(): ElementSet {
    const clientData = ClientContext.get().getClientData();
    const $box = $new('input', 'choice').attr('type', 'checkbox');
    // Without client data the box stays empty.
    const show = () =>
      $box.each((box) => ((box as HTMLInputElement).checked = clientData?.hasCookieConsent() ?? false));
    // Lets the first press count, however early it comes.
    let last = -Infinity;
    $box.on('change', () => {
      const now = performance.now();
      // `last` moves only with presses that count: after one at 0 ms, one at 1500 is ignored and
      // one at 2100 counts.
      if (now - last >= CHANGE_PAUSE) {
        last = now;
        const isAllowed = !clientData?.hasCookieConsent();
        clientData?.setCookieConsent(isAllowed);
        pavrin.getPage().pipeRequest('account.change.consent.cookies', { c: isAllowed });
      }
      // The browser has already flipped the box by now, so an ignored press must be undone here.
      show();
    });
    show();
    return $new('label', 'choice-label card card-plain')
      .append($box)
      .append($new('span', '', Lumt.get(2951)));
  }
}
