/*
 * Lists the addresses for getting back into an account, and lets the player add or remove them.
 * The section itself only lists; its pencil opens a page with a form and, if there are addresses,
 * the same list with buttons to remove them. Removing replaces `m` in the dialog's data, so the
 * sections are right when the player goes back. Adding changes no data here: the form asks the
 * server to validate the address and then shows a notice in place of its button.
 */
import { EMAIL_REGEXP } from '../../../../contract/emailPattern.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { handleError } from '../../../framework/util/ErrorUtils.ts';
import { OneRequest } from '../../password/OneRequest.ts';
import { band, makeView$, paragraph } from './makeView.ts';
import type { SettingsDialog } from './SettingsDialog.ts';

/** The addresses through which somebody gets back in who has forgotten their password. */
export class EmailSettings {
  readonly #dialog: SettingsDialog;

  constructor(dialog: SettingsDialog) {
    this.#dialog = dialog;
  }

  fill($section: ElementSet): void {
    part($section, '.accountSettings-edit').on('click', () => this.#show());
    if (this.#hasAny()) this.#list($section, false);
    else $section.append(paragraph(1567));
  }

  #hasAny(): boolean {
    // `m` may be missing, and a parent's address in `p` counts too: no `m` with a `p` is still a
    // list of one.
    const { m = [], p } = this.#dialog.data;
    return m.length > 0 || Boolean(p);
  }

  #list($target: ElementSet, canRemove: boolean): void {
    const { m = [], p } = this.#dialog.data;
    for (const address of m) {
      const $row = $new('p', 'accountSettings-address')
        .append($new('span', '', address))
        .appendTo($target);
      if (canRemove) $row.append(this.#makeRemoveButton$(address, $row));
    }
    // The parent's address comes last, and has no button to remove it even where the others do.
    if (!p) return;
    const $parent = $new('p', 'accountSettings-address grayText').appendTo($target);
    $parent.append($new('i', 'icon icon-pals')).append($new('span', '', p));
  }

  #makeRemoveButton$(address: string, $row: ElementSet): ElementSet {
    // Runs once the question is confirmed. The server's answer carries the addresses that are
    // left, and a missing `m` means none.
    const remove = () => {
      pavrin.getGlobalPage().pipeRequest(
        'account.settings.remove.email',
        { m: address },
        (_handle, { m = [] }) => {
          this.#dialog.data = { ...this.#dialog.data, m };
          // Must come after the data are replaced, since `#hasAny` reads them. With two addresses
          // just the row goes; with the last one, and no parent's address, the whole section goes.
          if (this.#hasAny()) $row.remove();
          else $row.parent().remove(); // with its heading
        },
        (_handle, { isCustom, errorText = '' }) => {
          // Refusals that aren't custom pass without a message here, and the row stays.
          if (isCustom) handleError(errorText);
        },
      );
    };
    return $new('button', 'button button-quiet button-small')
      .attr('aria-label', `${Lumt.get(1015)}: ${address}`)
      .append($new('i', 'glyph glyph-trash'))
      .on('click', () => showConfirm(Lumt.get(2920), Lumt.get(1015), Lumt.get(1073), Lumt.get(1074), remove));
  }

  #show(): void {
    const $view = makeView$('emails', 1574, () => this.#dialog.showMain());
    $view.append($new('i', 'hoop hoop-key')).append(paragraph(2867)).append(band(1567)).append(this.#makeForm$());
    // Appended to the page before it is filled; without addresses there is no heading either.
    if (this.#hasAny()) this.#list($new('section').append(band(2882)).appendTo($view), true);
    this.#dialog.showView($view);
  }

  #makeForm$(): ElementSet {
    const $address = $new('input', 'field').attr('type', 'email').attr('autocomplete', 'email');
    $address.attr('placeholder', Lumt.get(1576)).attr('aria-label', Lumt.get(1576));
    const $news = $new('input', 'choice').attr('type', 'checkbox');
    const $send = $new('button', 'button button-main', Lumt.get(1067)).attr('type', 'submit').attr('hidden', '');
    const $action = $new('div', 'accountSettings-action').append($send);
    // Used while typing and again on submit, because the hidden button doesn't stop the Enter key
    // from submitting the form.
    const isGood = () => EMAIL_REGEXP.test($address.val().trim());
    $address.on('input', () => {
      $address.attr('aria-invalid', isGood() ? null : 'true');
      $send.attr('hidden', isGood() ? null : '');
    });
    // `novalidate` keeps the browser's own check from blocking the submit, so the handler below
    // can show its own message.
    const $form = $new('form')
      .attr('novalidate', '')
      .append($address)
      .append(
        $new('label', 'choice-label')
          .append($news)
          .append($new('span', '', Lumt.get(1587))),
      )
      .append($action);
    const request = new OneRequest(() => $send); // a second press sends no second letter
    // Set once the server has agreed. The button is gone by then, but Enter in the one text field
    // would still submit the form.
    let isSent = false;
    $form.on('submit', (event) => {
      event.preventDefault();
      if (isSent) return;
      if (!isGood()) {
        showAlert(Lumt.get(1594));
        return;
      }
      // The box asks for news, the request for the opposite: left unticked, `optOut` is true.
      request.ask(
        'account.validate.email',
        { email: $address.val(), optOut: !$news.is(':checked') },
        () => {
          isSent = true;
          $action.empty().append(paragraph(2870).attr('role', 'status'));
        },
        ({ isCustom, errorText = '' }) => {
          if (isCustom) handleError(errorText);
        },
      );
    });
    return $form;
  }
}
