/*
 * Shows the text of a profile and lets its owner or a moderator change it in place. #start copies
 * the saved text into the field, #check follows the typing, and #save writes the trimmed text to
 * the profile and has the view save it. #isWriting decides which half is visible, whether #check
 * does its work and whether there is a draft. Unsaved words live in the field alone, so cancelling
 * has nothing to restore.
 */
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { expandTextArea } from '../../../framework/util/expandTextArea.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { followTypingRestriction } from '../../creationflows/followTypingRestriction.ts';
import { isTypingRestricted } from '../../creationflows/isTypingRestricted.ts';
import { replaceEmoticons } from '../../creationflows/replaceEmoticons.ts';
import { markHashtags } from '../../hashtags/markHashtags.ts';
import { EmojiField } from '../../keyboard/EmojiField.ts';
import { SmileyKeyboardController } from '../../keyboard/SmileyKeyboardController.ts';
import type { ProfileView } from '../ProfileView.ts';

const MAX_TEXTAREA_LINES = 8;
/** Browsers count a few px more than the lines have. */
const TOLERANCE = 4;

/** The words of a profile. Who may change them writes in their place. */
export class ProfileWords {
  readonly #view: ProfileView;
  readonly #$words: ElementSet;
  readonly #$text: ElementSet;
  readonly #$edit: ElementSet;
  readonly #$writing: ElementSet;
  readonly #field: HTMLTextAreaElement;
  readonly #emojis: EmojiField;
  readonly #isUnlimited: boolean;
  #isWriting = false;

  constructor(view: ProfileView) {
    const { account, isOwn, isModerated, profile } = view;
    this.#view = view;
    this.#$words = part(view.$header, '.profile-words');
    this.#$text = part(this.#$words, '.profile-text');
    this.#$edit = part(this.#$words, '.profile-edit');
    this.#$writing = part(this.#$words, '.profile-writing');
    this.#field = part(this.#$writing, '.profile-field').get() as HTMLTextAreaElement;
    // Setting a field's value from a script fires no input event, so #check is handed over as
    // well.
    this.#emojis = new EmojiField(this.#field, () => this.#check());
    this.#isUnlimited = account.isCommercialCharacter() || account.isNonInteractable() || account.isPartner();
    this.#$words.toggleClass('isUnlimited', this.#isUnlimited);

    if (isOwn || isModerated) this.#initWriting();
    else this.#$edit.remove();
    if (!isOwn && !profile.getText()) this.#hideEmpty();
    this.#show();
    // The question about unsaved words and the watch on typing restrictions are set up for the
    // owner alone, not for a moderator.
    if (!isOwn) return;
    this.#guardUnsaved();
    view.onClose(followTypingRestriction(() => this.#show()));
  }

  #hideEmpty(): void {
    const { account, isModerated } = this.#view;
    // A brand's buttons stand inside the words, right after the text. Hiding the words would hide
    // them too, so in that case the text alone goes. For a moderator the words stay visible, or
    // the edit button would be out of reach.
    const hasButtons =
      account.getCommercialCharacterProfileButton1Text() ?? account.getCommercialCharacterProfileButton2Text();
    if (hasButtons) this.#$text.attr('hidden', '');
    else if (!isModerated) this.#$words.attr('hidden', '');
  }

  #show(): void {
    const text = this.#view.profile.getText();
    this.#$text.toggleClass('grayText', !text);
    // The text is set first, so that markHashtags gets an element which already holds it.
    if (text) markHashtags(this.#$text.text(text));
    else if (this.#view.isOwn) this.#$text.text(this.#prompt());
    else this.#$text.text('');
  }

  #prompt(): string {
    const isLite = this.#view.account.isTeskuLite() && !RealmUtil.get().getWhitelistActive();
    return Lumt.get(isLite ? 2923 : 2491);
  }

  #initWriting(): void {
    this.#$edit.on('click', () => this.#start());
    for (const event of ['input', 'change', 'blur']) this.#field.addEventListener(event, () => this.#check());
    this.#field.addEventListener('focus', () => {
      if (!isTypingRestricted()) return;
      this.#field.blur(); // no keyboard of the device comes up
      SmileyKeyboardController.get().open(this.#emojis);
    });
    part(this.#$writing, '.profile-emoji').on('click', () => SmileyKeyboardController.get().open(this.#emojis));
    part(this.#$writing, '.profile-cancel').on('click', () => this.#end());
    this.#$writing.on('submit', (event) => {
      event.preventDefault();
      this.#save();
    });
  }

  /** What is being written, if anything is. */
  getDraft(): string | undefined {
    // An emptied field gives '', which still is a draft; undefined means that nobody is writing.
    return this.#isWriting ? this.#field.value : undefined;
  }

  /** Goes on with words that were begun. */
  takeDraft(words: string): void {
    this.#field.value = words;
    // Has to come before #check, which gives up while nobody is writing and could not measure a
    // hidden field.
    this.#setWriting(true);
    this.#check();
  }

  #start(): void {
    this.takeDraft(this.#view.profile.getText());
    this.#field.focus({ preventScroll: true });
    this.#$words.get()?.scrollIntoView({ block: 'center' }); // neither menu nor keyboard covers it
  }

  #save(): void {
    // Besides stopping a text that is too long, #check replaces emoticons in the field, so it must
    // run before the value is read.
    if (!this.#check()) return;
    this.#view.profile.setText(this.#field.value.trim());
    this.#show();
    this.#end();
    this.#view.save();
  }

  #end(): void {
    this.#setWriting(false);
    // #setWriting has just made the edit button visible again; a hidden element can't take the
    // focus.
    this.#$edit.get()?.focus({ preventScroll: true });
  }

  #setWriting(isWriting: boolean): void {
    this.#isWriting = isWriting;
    this.#$writing.attr('hidden', isWriting ? null : '');
    this.#$text.attr('hidden', isWriting ? '' : null);
    this.#$edit.attr('hidden', isWriting ? '' : null);
  }

  /** Makes room for what was written, and tells when it is too much. True where it fits. */
  #check(): boolean {
    // The listeners stay on the field after writing has ended, so a late blur can still lead here.
    if (!this.#isWriting) return false;
    replaceEmoticons(this.#field);
    // The lines are counted from scrollHeight, which is never less than the inner height of the
    // box, so the field is fitted before counting.
    expandTextArea(this.#field, 0);
    const fits = this.#isUnlimited || this.#countLines() <= MAX_TEXTAREA_LINES;
    part(this.#$writing, '.profile-tooLong').text(fits ? '' : Lumt.get(2492));
    part(this.#$writing, '.profile-save').attr('hidden', fits ? null : '');
    return fits;
  }

  #countLines(): number {
    // With 8px of padding above and below and lines of 20px, a scrollHeight of 180 gives (180 - 16
    // - 4) / 20 = 8, which fits, while 196 gives 8.8, which doesn't. The stylesheet has to set a
    // line height: from a computed 'normal' parseInt makes NaN, and NaN <= 8 is false.
    const { paddingTop, paddingBottom, lineHeight } = getComputedStyle(this.#field);
    const padding = Number.parseFloat(paddingTop) + Number.parseFloat(paddingBottom);
    return (this.#field.scrollHeight - padding - TOLERANCE) / Number.parseInt(lineHeight, 10);
  }

  /** Whoever leaves with words that were not saved is asked first. */
  #guardUnsaved(): void {
    // An open field isn't enough for the question; its words must also differ from the saved ones.
    pavrin.setLeaveProfilePageCallback(() => this.#isWriting && this.#field.value !== this.#view.profile.getText());
    // The callback is held by pavrin and not by this page, so without this it would go on judging
    // a field that is gone.
    this.#view.onClose(() => pavrin.setLeaveProfilePageCallback(null));
  }
}
