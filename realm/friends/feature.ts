import type { FriendMessages } from '../../contract/friends.ts';
import { AccountType } from '../../contract/codes/accounts.ts';
import { type AccountRow, findAccount, isGuide } from '../accounts/accounts.ts';
import { whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { answerRequests } from './answerRequests.ts';
import { areFriends, befriend, friendTables, hasAsked } from './friends.ts';
import { tellOnlineStatus } from './onlineStatus.ts';

const takesFriends = (account: AccountRow) => !isGuide(account) && account.type !== AccountType.COMMERCIAL;

const handlers: Handlers<FriendMessages> = {
  'friendship.request.send': {
    takes: { receiverId: whole },
    answer({ receiverId }, { player, store, now }) {
      const receiver = findAccount(store, receiverId);
      if (!receiver || receiverId === player || !takesFriends(receiver)) {
        throw refusal<'friendship.request.send'>({ errorText: text(5943) });
      }
      if (areFriends(store, player, receiverId)) {
        throw refusal<'friendship.request.send'>({ alreadyFriends: true, errorText: text(1338) });
      }
      if (hasAsked(store, player, receiverId)) return { alreadyRequestedFriendship: true };
      if (hasAsked(store, receiverId, player)) {
        befriend(store, player, receiverId, now);
        return { autoAccepted: true };
      }
      store.insert('friend_requests', { sender: player, receiver: receiverId, sent: now });
      return {};
    },
  },
};

export const friends = {
  name: 'friends',
  steps: [(store) => store.exec(friendTables)],
  handlers,
  beat: tellOnlineStatus,
  life: answerRequests,
} satisfies Feature;
