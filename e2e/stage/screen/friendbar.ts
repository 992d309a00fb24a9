/*
 * Fills the friend bar with one item for each card, four chat groups and two notifications. An
 * index in CARDS ties everything together: account 100 + i sends the messages of card i and gets
 * the view of card i. The unread messages go into the ChatMessageDataStore before any view is
 * built, so that the views find them there. Everything happens in the one scene, all, which also
 * does the setup.
 */
import { AccountDataStore } from '../../../client/players/accounts/AccountDataStore.ts';
import { $ } from '../../../client/framework/dom/ElementSet.ts';
import { AccountFriendbarView } from '../../../client/screens/friendbar/AccountFriendbarView.ts';
import { ChatMessageDataStore } from '../../../client/screens/one2one/ChatMessageDataStore.ts';
import { ChatGroupFriendbarView } from '../../../client/screens/friendbar/ChatGroupFriendbarView.ts';
import { FriendbarNotification } from '../../../client/screens/friendbar/FriendbarNotification.ts';
import { ChatGroupItemData } from '../../../client/screens/one2one/ChatGroupItemData.ts';
import { ChatMsg } from '../../../client/screens/one2one/ChatMsg.ts';
import { accountRecord, groupRecord, messageRecord } from '../../../client/testing/records.ts';
import type { AccountRecord } from '../../../contract/accounts.ts';
import type { Msg } from '../../../contract/one2one.ts';
import { pause } from './prepare.ts';
import { outfits, setStage } from './standIns.ts';

/**
 * Each card names an account, what sets it apart, the message it sent and how many times; without
 * a count it is sent once.
 */
const CARDS: [name: string, account: Partial<AccountRecord>, message: Partial<Msg>, count?: number][] = [
  ['Mille', { online: true }, { text: 'Come and see my new room!' }, 3],
  ['Noah', { online: true }, { type: 14, contentId: 1 }],
  ['Alva', {}, { type: 5 }],
  ['Emil', {}, { text: 'Seen before', status: 1 }, 2],
  ['Nora', { online: true }, { type: 4 }],
  ['Noel', {}, { type: 11 }, 120],
  ['Ronja', {}, { type: 13, contentString: 'look' }],
  ['Oskar', {}, { type: 1, contentId: 5 }, 2],
  ['Luna', { level: 100 }, { type: 28, videoKey: 'fox', contentId2: 1 }],
  ['Marel', { type: 4 }, { type: 17, contentId: 1 }],
  ['Button Museum', { type: 7 }, { text: 'Supercalifragilisticexpialidocious words\nin many lines' }],
  ['Somebody with a long name', { lite: true, online: true }, { type: 26 }],
];

Object.assign(globalThis, {
  scenes: {
    async all() {
      const player = await setStage();
      // The store is set up before the get() further down asks for it.
      ChatMessageDataStore.init(() => undefined);
      // Odd indexes take a boy's outfit and even ones a girl's, each at that same index: 3 gives
      // boys[3]. Past the end of the list the avatar is an empty string.
      const lookOf = (i: number) => outfits[i % 2 ? 'boys' : 'girls'][i] ?? '';
      // The card's own fields come last and win. The level rises by 4 for each card, from 3 for
      // Mille to 7 for Noah, but Luna at index 8 gets her own 100 instead of 35.
      const records = CARDS.map(([name, more], i) =>
        accountRecord(100 + i, { name, level: 3 + i * 4, bg_pat: i * 4, avatar: lookOf(i), ...more }),
      );
      // Ids are spaced 200 apart for each card, so they stay unique as long as no count goes above
      // 200. Noel at index 5 has 120 messages, ids 1000 to 1119, and the next card starts at 1200.
      const unread = CARDS.flatMap(([, , message, count = 1], i) =>
        Array.from({ length: count }, (_, n) => {
          // The word 'look' in a card is only a mark that a look is wanted; it is replaced by real
          // JSON. Ronja at index 6 sends the outfit of index 8. Cards without the field get
          // undefined, and spreading that adds nothing.
          const contentString = message.contentString && JSON.stringify({ avatarString: lookOf(i + 2) });
          return messageRecord({
            id: i * 200 + n,
            fromAccountId: 100 + i,
            ...message,
            ...(contentString && { contentString }),
          });
        }),
      );
      ChatMessageDataStore.get().fillCaches(unread);
      const accounts = records.map((record) => AccountDataStore.get().createAccount(record));
      for (const account of accounts) {
        // The spinOut class is taken off so that the item is drawn in its normal state as soon as
        // it is appended.
        $('#pavrin_content').append(new AccountFriendbarView(account).getItemElement$().removeClass('spinOut'));
      }
      // A group of n holds the first n cards and uses its size as its id, which keeps the four ids
      // different.
      for (const size of [1, 2, 3, 4]) {
        const group = new ChatGroupItemData(
          groupRecord(size, [], { name: `Group of ${size}`, accounts: records.slice(0, size) }),
        );
        $('#pavrin_content').append(new ChatGroupFriendbarView(group).getItemElement$().removeClass('spinOut'));
      }
      const message = ChatMsg.createFromItemData(messageRecord({ text: 'Are you there?' }));
      // One notification without a message and one with, both from the first card; the player's
      // own account is only a fallback for an empty list.
      for (const notice of [null, message]) {
        $('#pavrin_content').append(
          new FriendbarNotification(accounts[0] ?? player.getAccount(), notice).getNotification$(),
        );
      }
      await pause(6000);
    },
  },
});
