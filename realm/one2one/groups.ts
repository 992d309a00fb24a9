import type { Group } from '../../contract/one2one.ts';
import { accountOf, accountRecord } from '../accounts/accounts.ts';
import type { Realm } from '../framework/Realm.ts';
import type { Store } from '../store.ts';

export interface GroupRow {
  id: number;
  name: string;
  owner: number;
}

/** Account ids of the members, whoever has been there longest first. */
export function memberIds(store: Store, group: number): number[] {
  return store.numbers('select player from group_members where chat_group = ? order by place', group);
}

export function isMember(store: Store, group: number, player: number): boolean {
  return store.row('select 1 from group_members where chat_group = ? and player = ?', group, player) !== undefined;
}

export function findGroup(store: Store, id: number): GroupRow | undefined {
  return store.row('select * from chat_groups where id = ?', id);
}

export function addMember(store: Store, group: number, player: number, now: number): void {
  const { newest = 0, place = 0 } =
    store.row<{ newest: number; place: number }>(
      `select (select coalesce(max(id), 0) from messages where chat_group = ?) as newest,
        (select coalesce(max(place), 0) + 1 from group_members where chat_group = ?) as place`,
      group,
      group,
    ) ?? {};
  store.run(
    `insert or ignore into group_members (chat_group, player, place, since, read_up_to, seen_until)
      values (?, ?, ?, ?, ?, ?)`,
    group,
    player,
    place,
    newest,
    newest,
    now,
  );
}

/** As `addMember`, and the group is on top of the new member's list, though nobody has written yet. */
export function joinGroup(store: Store, group: number, player: number, now: number): void {
  addMember(store, group, player, now);
  store.run('update group_members set joined = ? where chat_group = ? and player = ?', now, group, player);
}

/** A group as one of its members sees it. */
export function groupRecord(realm: Realm, { id, name, owner }: GroupRow, reader: number): Group {
  const { store } = realm;
  const accountIds = memberIds(store, id);
  const heard = store.row<{ last: number }>(
    `select max(joined, coalesce((select sent from messages where chat_group = ? and sender != ? and id > since
      order by id desc limit 1), 0)) as last from group_members where chat_group = ? and player = ?`,
    id,
    reader,
    id,
    reader,
  );
  return {
    id,
    name,
    ownerAccountId: owner,
    lastMessageReceived: heard?.last ?? 0,
    accountIds,
    accounts: accountIds.map((account) => accountRecord(realm, accountOf(store, account))),
  };
}

export function groupsOf(realm: Realm, player: number): Group[] {
  return realm.store
    .rows<GroupRow>(
      'select chat_groups.* from group_members join chat_groups on id = chat_group where player = ?',
      player,
    )
    .map((group) => groupRecord(realm, group, player))
    .sort((one, other) => other.lastMessageReceived - one.lastMessageReceived || other.id - one.id);
}
