import type { SchoolDetails } from '../../../../contract/friendfinder.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { newbieGuide } from '../../newbie/slot.ts';
import type { FinderDialog } from './FinderDialog.ts';
import { reportMissingSchool } from './MissingSchool.ts';
import { PupilList } from './PupilList.ts';
import { SchoolForm } from './SchoolForm.ts';

export const getInfoTemplate$ = template('.finder-info');

interface Purpose {
  /** What the player has saved before. */
  details?: SchoolDetails | undefined;
  /** Looks for others without saving anything. */
  isSearch?: boolean;
  /** Asks whether the details are right in the new school year, too. */
  isPrompted?: boolean;
}

/** A button of the page: its text and what a press does. Without them it is not there. */
type Button = [label: TextId, onPress: () => void];

/** Where somebody goes to school: to be saved, changed, confirmed or searched for. */
export class SchoolPage {
  readonly #dialog: FinderDialog;
  readonly #purpose: Purpose;
  readonly #$page = getInfoTemplate$();
  readonly #$left = part(this.#$page, '.finder-button1');
  readonly #$right = part(this.#$page, '.finder-button2');
  readonly #form: SchoolForm;
  /** A saved change ends the visit; else it goes on with those who were found. */
  #endsWithSave = false;
  /** What the left button is there for. */
  #isClearing = false;

  constructor(dialog: FinderDialog, purpose: Purpose) {
    this.#dialog = dialog;
    this.#purpose = purpose;
    this.#form = new SchoolForm(part(this.#$page, '.finder-form'), () => this.#validate());
    this.#form.fill(purpose.details);
    this.#form.askForName(!purpose.isSearch);
    dialog.onClose(() => this.#form.stop());
    part(this.#$page, '.finder-missing').on('click', () => reportMissingSchool(dialog, () => this.show(true)));
  }

  /** With `isUpdate` what was saved can be changed or deleted. What stands in the fields already stays there. */
  show(isUpdate: boolean): void {
    const { isPrompted = false, isSearch } = this.#purpose;
    if (isSearch) this.#arrange(3095, this.#clearButton(), [1406, () => this.#search()]);
    else if (isUpdate) {
      this.#arrange(3056, isPrompted ? undefined : [1015, () => this.#askToDelete()], [1104, () => this.#save()]);
    } else if (isPrompted) {
      this.#endsWithSave = true;
      this.#arrange(1749, [1074, () => this.show(true)], [1073, () => this.#confirm()]);
    } else this.#arrange(1396, this.#clearButton(), [1104, () => this.#save()]);
    // Yes and no are as good as each other.
    const isQuestion = isPrompted && !isUpdate;
    this.#$page.toggleClass('isYearly', isQuestion);
    this.#$left.toggleClass('button-quiet', !isQuestion);
    this.#$right.toggleClass('button-main', !isQuestion);
    this.#dialog.show(this.#$page);
  }

  #arrange(words: TextId, left: Button | undefined, right: Button): void {
    part(this.#$page, '.finder-words').text(Lumt.get(words));
    setButton(this.#$left, left);
    setButton(this.#$right, right);
    this.#isClearing = left?.[0] === 3123;
    if (words !== 1749) this.#validate(); // yes and no are there from the beginning
  }

  #validate(): void {
    this.#$right.attr('hidden', this.#form.isComplete() ? null : '');
    if (this.#isClearing) this.#$left.attr('hidden', this.#form.isEmpty() ? '' : null);
  }

  #clearButton(): Button {
    return [
      3123,
      () => {
        this.#form.fill();
        this.#validate();
      },
    ];
  }

  #search(): void {
    this.#$right.attr('hidden', '');
    this.#showPupils();
  }

  #showPupils(): void {
    new PupilList(this.#dialog, this.#form.getClass(), this.#form.getSchoolName());
  }

  /** The button comes back with the next change of a field. */
  #save(): void {
    this.#$right.attr('hidden', '');
    pavrin.getGlobalPage().pipeRequest(
      'friendfinder.save',
      { ...this.#form.getClass(), firstName: this.#form.getFirstName() },
      () => {
        newbieGuide.current?.setFriendFinderValidationPopUpFalse();
        if (this.#endsWithSave) showAlert(Lumt.get(1454), Lumt.get(1425), undefined, () => this.#dialog.close());
        else if (!this.#dialog.isClosed()) this.#showPupils();
      },
      (_handle, refusal) => tellRefusal(refusal),
    );
  }

  #askToDelete(): void {
    showConfirm(Lumt.get(2910), Lumt.get(1015), Lumt.get(1073), Lumt.get(1074), () => {
      pavrin.getGlobalPage().pipeRequest(
        'friendfinder.delete',
        {},
        () => showAlert(Lumt.get(2911), Lumt.get(1425), undefined, () => this.#dialog.close()),
        (_handle, refusal) => tellRefusal(refusal),
      );
    });
  }

  /** The details are still right, perhaps after a change right here. What can't be kept now is asked again another time. */
  #confirm(): void {
    if (!this.#form.isStill(this.#purpose.details)) {
      this.#save();
      return;
    }
    pavrin.getGlobalPage().pipeRequest(
      'friendfinder.set.validated',
      {},
      () => {
        newbieGuide.current?.setFriendFinderValidationPopUpFalse();
        this.#dialog.close();
      },
      () => this.#dialog.close(),
    );
  }
}

function setButton($button: ElementSet, button: Button | undefined): void {
  $button.off('click').attr('hidden', button ? null : '');
  if (button) $button.text(Lumt.get(button[0])).on('click', button[1]);
}
