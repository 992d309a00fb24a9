/**
 * Holds the SQL for the chat tables as strings; nothing here runs it. chatTables has to run first,
 * since the others alter its tables or refer to them. keepMessage fills either receiver or
 * chat_group and leaves the other null. Ids rise and autoincrement never uses one twice, so
 * read_up_to and since can mark a place in a group by id alone. The index messages_waiting helps
 * only queries that themselves say status < 2. Deleting an account takes its messages, memberships
 * and owned groups along, while named_by merely becomes null; namers fills it just for groups that
 * exist when it runs.
 */
export const chatTables = `
  create table chat_groups (
    id integer primary key autoincrement,
    name text not null,
    owner integer not null references accounts on delete cascade
  ) strict;
  create table messages (
    id integer primary key autoincrement,
    type integer not null,
    sender integer not null references accounts on delete cascade,
    receiver integer references accounts on delete cascade, -- null for a message to a group
    chat_group integer references chat_groups on delete cascade,
    sent integer not null,
    status integer not null, -- of the receiver; the members of a group each have marks of their own
    is_used integer not null default 0,
    deleted integer not null default 0,
    words text not null default '',
    content text not null default '{}' -- JSON text of what else the type carries, as clients read it
  ) strict;
  create index messages_received on messages (receiver, sender, id);
  create index messages_in_groups on messages (chat_group, id);
  create index messages_waiting on messages (receiver) where status < 2;
  create table group_members (
    chat_group integer not null references chat_groups on delete cascade,
    player integer not null references accounts on delete cascade,
    place integer not null, -- rises with each one who joins
    since integer not null, -- id of the newest message at the time: what was written earlier is not for them
    read_up_to integer not null, -- id of a message
    seen_until integer not null, -- Unix seconds
    primary key (chat_group, player)
  ) strict, without rowid;
  create index groups_of_players on group_members (player)`;

/** How many answers of the realm's own players a message is waiting for. */
export const answerMarks = `
  alter table messages add column awaits_answer integer not null default 0;
  create index messages_to_answer on messages (id) where awaits_answer > 0`;

/** Who never reads a message in their group, as a block stood between them and its writer. */
export const unheardTable = `
  create table unheard (
    message integer not null references messages on delete cascade,
    player integer not null references accounts on delete cascade,
    primary key (message, player)
  ) strict, without rowid`;

/** Who has given a group its name. */
export const namers = `
  alter table chat_groups add column named_by integer references accounts on delete set null;
  update chat_groups set named_by = owner`;

/** When somebody has joined, in Unix seconds. */
export const joinTimes = 'alter table group_members add column joined integer not null default 0';
