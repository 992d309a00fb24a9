import { ChatMessageState, ChatMessageType } from '../../contract/codes/chat.ts';
import { give } from '../accounts/purse.ts';
import { GUIDES } from '../accounts/guides.ts';
import type { Turn } from '../framework/Turn.ts';

const { UNSEEN, UNREAD, READ } = ChatMessageState;

/** A player has read all that this partner wrote. The points of the creatures among it count from now on. */
export function readAllFrom(turn: Turn, reader: number, partner: number): void {
  const { store } = turn;
  const found = store.row<{ points: number | null }>(
    `select sum(json_extract(content, '$.piluPoints')) as points from messages
      where receiver = ? and sender = ? and status < 2 and type = ?`,
    reader,
    partner,
    ChatMessageType.PILU,
  );
  if (found?.points) give(turn.store, reader, { points: found.points });
  store.run('update messages set status = ? where receiver = ? and sender = ? and status < 2', READ, reader, partner);
}

/** A player has read a group's messages up to this one. */
export function readGroup({ store }: Turn, reader: number, group: number): void {
  const newest = store.row<{ id: number | null }>('select max(id) as id from messages where chat_group = ?', group)?.id;
  if (!newest) return;
  store.run('update group_members set read_up_to = ? where chat_group = ? and player = ?', newest, group, reader);
}

/** A player has looked at the cards of friends and groups, or at those of the cafe: what came until then is seen. */
export function markSeen({ store }: Turn, player: number, tab: 'friends' | 'cafe', until: number): void {
  const theirs = 'sender in (select friend from friendships where player = ? union select ?)';
  store.run(
    `update messages set status = ? where receiver = ? and status = ? and sent <= ?
      and ${tab === 'friends' ? theirs : `not ${theirs}`}`,
    UNREAD,
    player,
    UNSEEN,
    until,
    player,
    GUIDES.marel,
  );
  if (tab === 'friends') {
    store.run('update group_members set seen_until = max(seen_until, ?) where player = ?', until, player);
  }
}
