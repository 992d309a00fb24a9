/**
 * SQL that creates the tables of the walls. Whatever belongs to a post refers to it with a
 * cascade, so deleting the post removes its votes, shares, comments, likes and tags where foreign
 * keys are enforced. Composite primary keys keep a player to one vote, share or like each. In
 * likes and tags a comment of 0 means the post itself, so that column can't be a foreign key, and
 * deleting a comment doesn't cascade to them. Likes are inserted by position, so the order of
 * their columns matters.
 */
export const wallTables = `
  create table posts (
    id integer primary key autoincrement,
    owner integer not null references accounts on delete cascade,
    wall integer references accounts on delete cascade, -- of the player on whose wall it was written
    is_global integer not null, -- for everyone, else for friends
    created integer not null,
    type integer not null,
    text text not null,
    picture integer, -- uploaded
    video integer references videos on delete set null,
    clip text, -- id of an embedded video
    look text, -- JSON text
    room integer,
    poll integer not null default 0, -- its kind
    voting_ends integer not null default 0,
    has_secret_votes integer not null default 0,
    is_held_back integer not null default 0, -- until a moderator has looked at it
    button text, -- JSON text of a button's words and what it does
    is_ad integer not null default 0
  ) strict;
  create index posts_for_everyone on posts (created, id) where is_global = 1;
  create index posts_of_players on posts (owner, created);
  create index posts_on_walls on posts (wall, created) where wall is not null;
  create table poll_options (
    post integer not null references posts on delete cascade,
    place integer not null, -- from 0
    words text not null, -- or a look as JSON text
    picture integer,
    primary key (post, place)
  ) strict, without rowid;
  create table votes (
    post integer not null references posts on delete cascade,
    player integer not null references accounts on delete cascade,
    place integer not null, -- of the option
    cast_at integer not null,
    is_told integer not null default 0, -- the voter has heard how the poll stands, or how it ended
    primary key (post, player)
  ) strict, without rowid;
  create index votes_to_tell on votes (cast_at) where is_told = 0;
  create table shares (
    post integer not null references posts on delete cascade,
    player integer not null references accounts on delete cascade,
    shared integer not null,
    primary key (post, player)
  ) strict, without rowid;
  create index shares_of_players on shares (player, shared);
  create table hashtags (
    tag text not null, -- in small letters, without its "#"
    post integer not null references posts on delete cascade,
    primary key (tag, post)
  ) strict, without rowid;
  create table comments (
    id integer primary key autoincrement,
    post integer not null references posts on delete cascade,
    owner integer not null references accounts on delete cascade,
    created integer not null,
    type integer not null,
    text text not null,
    picture integer,
    video integer references videos on delete set null,
    look text,
    room integer,
    is_held_back integer not null default 0
  ) strict;
  create index comments_of_posts on comments (post, id);
  create table likes ( -- of a post where the comment is 0
    post integer not null references posts on delete cascade,
    comment integer not null,
    player integer not null references accounts on delete cascade,
    liked integer not null,
    primary key (post, comment, player)
  ) strict, without rowid;
  create table tags ( -- as likes; the last place is named in the tag line
    post integer not null references posts on delete cascade,
    comment integer not null,
    player integer not null references accounts on delete cascade,
    place integer not null,
    primary key (post, comment, player)
  ) strict, without rowid`;
