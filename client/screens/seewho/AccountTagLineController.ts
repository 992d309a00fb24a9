import { SeeWhoContentType } from '../../../contract/codes/walls.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { $, $new, type Elements, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { SeeWhoController } from './SeeWhoController.ts';

/** Hears whom the line names now. */
export type OnTagsChanged = (accountIds: readonly number[], tagLine: string) => void;

/**
 * The line that tells who is tagged in a post or comment. Whoever has written that chooses them here, all others see
 * the list. While it is being written the choice stays here, and goes out with the words; later it is saved at once.
 */
export class AccountTagLineController {
  readonly #$container: ElementSet;
  readonly #$line = $new('button', 'walls-tagLine');
  readonly #isOwner: boolean;
  readonly #isBeingWritten: boolean;
  readonly #postId: number;
  readonly #commentId: number | null;
  readonly #onChange: OnTagsChanged | null | undefined;
  readonly #profileId: number | undefined;
  #reactsTo: ((press: Event) => boolean) | undefined;
  #accountIds: readonly number[] = [];
  #tagLine = '';
  #tagCount = 0;

  /**
   * Puts the line into its container. `commentId` is null for a post, and -1 while something is being written; then
   * `profileId` is the player on whose wall it will stand.
   */
  constructor(
    container: Elements,
    isOwner: boolean,
    isBeingWritten: boolean,
    postId: number,
    commentId: number | null,
    onChange?: OnTagsChanged | null,
    profileId?: number,
  ) {
    this.#$container = $(container).append(this.#$line);
    this.#isOwner = isOwner;
    this.#isBeingWritten = isBeingWritten;
    this.#postId = postId;
    this.#commentId = commentId;
    this.#onChange = onChange;
    this.#profileId = profileId;
    this.updateTagLine('', 0);
    this.#$line.on('click', (press) => this.#press(press));
  }

  /** Shows what the server says of a post or comment. */
  updateTagLine(tagLine: string, tagCount: number): void {
    this.#tagLine = tagLine;
    this.#tagCount = tagCount;
    const isEmpty = tagCount === 0;
    this.#$container.toggleClass('notDisplayed', isEmpty && !this.#isOwner);
    this.#$line
      .toggleClass('emptyTagLine', isEmpty)
      .text(isEmpty ? '' : tagLine)
      .attr('aria-label', isEmpty ? Lumt.get(3234) : null);
  }

  hasTags(): boolean {
    return this.#tagCount > 0;
  }

  getTagLine(): string {
    return this.#tagLine;
  }

  getTaggedAccountIds(): readonly number[] {
    return this.#accountIds;
  }

  /** Brings back what a draft has kept. */
  setTaggedAccountIds(accountIds: readonly number[], tagLine: string): void {
    this.#accountIds = accountIds;
    this.updateTagLine(tagLine, accountIds.length);
  }

  /** Presses for which `reactsTo` says no do nothing here. */
  setShouldReactToClickFunc(reactsTo: (press: Event) => boolean): void {
    this.#reactsTo = reactsTo;
  }

  /** Lets the writer choose. What is saved already is asked of the server: another device may have changed it. */
  openTagEditor(): void {
    if (this.#isBeingWritten) {
      this.#openPicker(this.#accountIds);
      return;
    }
    pavrin.getPage().pipeRequest(
      'walls.tagged.accountids',
      { postId: this.#postId, commentId: this.#commentId },
      (_handle, { accountIds }) => this.#openPicker(accountIds),
      (_handle, { errorText }) => handleError(errorText ?? ''),
    );
  }

  #press(press: Event): void {
    press.stopPropagation();
    if (this.#reactsTo?.(press) === false) return;
    if (this.#isOwner || this.#isBeingWritten) this.openTagEditor();
    else SeeWhoController.openWallTagList(this.#postId, this.#tagCount, null, this.#commentId);
  }

  #openPicker(accountIds: readonly number[]): void {
    const picker = new SeeWhoController(0, SeeWhoContentType.TAG_ACCOUNT, accountIds.length);
    picker.setAccountList(accountIds, Lumt.get(1056), (chosen) => this.#choose(chosen));
    picker.setTagSearchParams(this.#postId, this.#commentId, this.#profileId);
  }

  #choose(accountIds: readonly number[]): void {
    this.#accountIds = accountIds;
    if (this.#isBeingWritten) {
      this.#nameLast(accountIds);
      return;
    }
    pavrin.getPage().pipeRequest(
      'walls.tag.save',
      { postId: this.#postId, commentId: this.#commentId, taggedAccounts: [...accountIds] },
      (_handle, { tagLine, tagCount }) => {
        this.updateTagLine(tagLine, tagCount);
        this.#onChange?.(accountIds, tagLine);
      },
      (_handle, { errorText }) => handleError(errorText ?? ''),
    );
  }

  /** Names the one who was ticked last and is still tagged, and counts the others. */
  #nameLast(accountIds: readonly number[]): void {
    const show = (tagLine: string) => {
      this.updateTagLine(tagLine, accountIds.length);
      this.#onChange?.(accountIds, tagLine);
    };
    const last = accountIds.at(-1);
    if (last === undefined) {
      show('');
      return;
    }
    AccountDataStore.get().getAccount(last, (account) => {
      if (this.#accountIds !== accountIds) return; // others have been chosen meanwhile
      const others = accountIds.length - 1;
      const more = others > 0 ? ` ${Lumt.get(2397).replace('$COUNT$', String(others))}` : '';
      show(`${account?.getName() ?? ''}${more}`);
    });
  }
}
