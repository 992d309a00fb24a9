/*
 * Shows the page of the finder that works by interests: the player's own as tags, and below them a
 * list of suggested accounts that loads in pieces. The player's interests are held in one variable
 * that an answer fills and that each row reads to find what is shared. Ticking a row goes to one
 * `FriendRequests` for the whole page. The list lives as long as the dialog.
 */
import type { Account } from '../../../players/accounts/Account.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { StreamingList } from '../../../framework/lists/StreamingList.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { Utils } from '../../../framework/util/Utils.ts';
import { InterestsController } from '../../interests/InterestsController.ts';
import type { FinderDialog } from './FinderDialog.ts';
import { FriendRequests } from './FriendRequests.ts';
import { makeFoundRow$ } from './makeFoundRow.ts';

export const getSuggestionsTemplate$ = template('.finder-suggestions');

/** So many interests are named, the others counted. */
const NAMED = 3;

interface Suggestion {
  account: Account;
  interests: readonly string[];
}

/** What the player likes, and others who like the same things. */
export function showSuggestions(dialog: FinderDialog): void {
  const $page = getSuggestionsTemplate$();
  const requests = new FriendRequests(dialog);
  // Read anew whenever a row is decorated. While it is still empty, a row names no shared
  // interests.
  let own: readonly string[] = [];
  dialog.show($page);
  pavrin.getGlobalPage().pipeRequest('interests.get.account', { accountId: 0 }, (_handle, { accountinterests }) => {
    if (!accountinterests) return;
    own = accountinterests.toSorted();
    showOwn($page, own);
  });

  const list = new StreamingList<Suggestion>(part($page, '.finder-list'), {
    produce: (index, amount, onSuccess) => {
      pavrin.getGlobalPage().pipeRequest(
        'interests.friend.suggestions',
        { index, amount },
        (_handle, { friendsuggestions, accountinterestmap }) => {
          // Nobody at the very first index means there are no suggestions at all; an empty later
          // page is just the end of the list.
          if (index === 0 && friendsuggestions.length === 0) part($page, '.finder-nobody').attr('hidden', null);
          const items = friendsuggestions.map((record) => {
            const account = AccountDataStore.get().createAccount(record);
            const interests = accountinterestmap[record.accountId] ?? [];
            return StreamingList.makeListItem<Suggestion, unknown>(record.accountId, { account, interests });
          });
          // Fewer than were asked for means the end: 9 of 15 is the last page, while a full 15
          // makes the list ask again.
          onSuccess(items, friendsuggestions.length < amount);
        },
        (_handle, refusal) => {
          // The list has to hear of a refusal too, or it would go on waiting for this page; it
          // ends here with what it has.
          onSuccess([], true);
          tellRefusal(refusal);
        },
      );
    },
    decorate: ({ account, interests }) => {
      // The copy keeps the received array in its order. As only the first few get a tag, shuffling
      // varies which of many shared interests are named.
      const shared = Utils.shuffleArray([...interests]).filter((interest) => own.includes(interest));
      const $tags = $new('span', 'finder-tags').append(makeTags(shared));
      return makeFoundRow$(dialog, account, $tags, () => requests.toggle(account.getAccountId()));
    },
  });
  dialog.onClose(() => list.destroy());
}

/** The pencil opens the picker over the friend finder; what changes there shows here at once. */
function showOwn($page: ElementSet, interests: readonly string[]): void {
  // Appends to what is there and adds a click listener, so it may run only once for a page.
  const $own = part($page, '.finder-own').append(makeTags(interests)).attr('id', 'my-interests-show');
  part($page, '.finder-edit').on('click', () => {
    InterestsController.get().openInterestsOverlay({
      onChange: (interest, isChosen) => {
        if (isChosen) $own.append(makeTag(interest));
        else for (const tag of $own.children()) if (tag.textContent === interest) tag.remove();
      },
    });
  });
}

const makeTag = (words: string): ElementSet => $new('span', 'finder-tag', words);

function makeTags(interests: readonly string[]): HTMLElement[] {
  const tags = interests.slice(0, NAMED).map(makeTag);
  // Five interests give three tags and a count of 2; with three or fewer this is not above 0, and
  // no count is added.
  const others = interests.length - NAMED;
  if (others > 0) tags.push(makeTag(Lumt.get(6870).replace('$COUNT$', String(others))).addClass('finder-more'));
  return tags.flatMap(($tag) => [...$tag]);
}
