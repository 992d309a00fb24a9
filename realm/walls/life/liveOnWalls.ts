/*
 * Lets the realm's own players write posts and react to those of visitors, a little in each turn.
 * Every turn first looks who is present, then may write one new post, then goes through the recent
 * posts of visitors, each of which may get a like, a vote and an answer. Chance spreads this over
 * time, and upper limits keep likes and answers few. Whoever is chosen to react is added to the
 * realm's set of awake players, from which the writers of new posts are taken as well.
 */
import { AccountType } from '../../../contract/codes/accounts.ts';
import { PollType } from '../../../contract/codes/walls.ts';
import { accountOf } from '../../accounts/accounts.ts';
import type { Turn } from '../../framework/Turn.ts';
import { blockMask } from '../../friends/blocks.ts';
import { addPicture } from '../../image/pictures.ts';
import { countLooks, looksOf } from '../../lookbook/looks.ts';
import { anyOf, happens } from '../../players/chance.ts';
import { mayRead, type PostRow } from '../posts.ts';
import { publish } from '../publish.ts';
import { hasLiked } from '../likes.ts';
import { likePost, vote } from '../reactions.ts';
import { hasEnded, optionsOf, voteOf } from '../shownPost.ts';
import { writeComment } from '../writeComment.ts';
import { nextPost } from './nextPost.ts';
import { REPLIES } from './words.ts';

/** On average so many seconds pass between one new post of the realm's own players and the next. */
const WRITING = 240;
/** A visitor's post is looked at for so long, in seconds. */
const FRESH = 15 * 60;
/** Average seconds until somebody likes it, votes and answers, and how many do so at most. */
const LIKING = 25;
const VOTING = 30;
const ANSWERING = 60;
const MOST_LIKES = 7;
const MOST_ANSWERS = 2;

/** The realm's own players write now and then, and a visitor's post is never left alone. Without visitors all rest. */
export function liveOnWalls(turn: Turn): void {
  const visitors = turn.realm.sessions.present();
  if (visitors.size === 0) return;
  if (happens(WRITING)) writeSomething(turn);
  // A visitor can also play one of the realm's own accounts, so a post counts if its owner is
  // present now or is no account of the realm. The second half keeps posts of visitors who have
  // left in play while somebody else is here.
  const fresh = turn.store
    .rows<PostRow>('select * from posts where created > ?', turn.now - FRESH)
    .filter(({ owner }) => visitors.has(owner) || accountOf(turn.store, owner).is_own === 0);
  for (const post of fresh) answerVisitor(turn, post, visitors);
}

function writeSomething(turn: Turn): void {
  const { realm, store, now } = turn;
  const post = nextPost(store, now);
  // Players in Tesku Lite don't write posts, and one that shows a look needs a writer who has at
  // least one saved.
  const able = [...realm.awake].filter(
    (player) => accountOf(store, player).lite === 0 && !(post?.look && countLooks(store, player) === 0),
  );
  const owner = anyOf(able);
  // With nobody able to write, or nothing to say, this turn passes. Leaving here, before
  // addPicture, means that no picture is stored for a post that doesn't come.
  if (owner === undefined || !post) return;
  const { text, photo, answers } = post;
  const look = post.look && anyOf(looksOf(store, owner))?.look;
  const picture = photo && addPicture(store, { player: owner, made: now }, photo);
  publish(turn, { owner, isGlobal: true, text, picture, look, answers });
}

/** Who could react: whoever is awake, or else somebody who wakes up for it. */
function readerOf({ realm, store }: Turn, post: PostRow, visitors: Set<number>): number | undefined {
  // Accounts that a visitor is playing are left out, so that nobody finds likes or comments under
  // their name that they didn't make.
  const readers = store
    .numbers('select id from accounts where is_own = 1 and type = ?', AccountType.NORMAL)
    .filter((id) => !visitors.has(id) && id !== post.owner)
    .filter((id) => mayRead(store, id, post) && !blockMask(store, id, post.owner));
  const reader = anyOf(readers.filter((id) => realm.awake.has(id))) ?? anyOf(readers);
  // The reader stays awake even if the caller then does nothing with them, for example because
  // they have already liked the post.
  if (reader !== undefined) realm.awake.add(reader);
  return reader;
}

function answerVisitor(turn: Turn, post: PostRow, visitors: Set<number>): void {
  const { store, now } = turn;
  // The table name becomes part of the SQL text, so its type allows just these two words. The id
  // of the post is bound as a value.
  const count = (table: 'likes' | 'comments') => {
    const sql = `select count(*) as count from ${table} where post = ?`;
    return store.row<{ count: number }>(sql, post.id)?.count ?? 0;
  };
  // Chance is asked first, so in most seconds the count is not even queried.
  if (happens(LIKING) && count('likes') < MOST_LIKES) {
    const reader = readerOf(turn, post, visitors);
    if (reader !== undefined && !hasLiked(store, post.id, 0, reader)) likePost(turn, reader, post, true);
  }
  if (post.poll !== PollType.NOT_POLL && happens(VOTING) && !hasEnded(post, now)) {
    const reader = readerOf(turn, post, visitors);
    const option = anyOf(optionsOf(store, post.id).map((_option, place) => place));
    // voteOf gives a place, counted from 0, so a number below 0 means no vote yet. The option is
    // undefined if the poll has none.
    if (reader !== undefined && option !== undefined && voteOf(store, post.id, reader) < 0) {
      vote(turn, reader, post, option, 0);
    }
  }
  // readerOf doesn't rule out who has answered before, so both answers can come from the same
  // player.
  if (happens(ANSWERING) && count('comments') < MOST_ANSWERS) {
    const owner = readerOf(turn, post, visitors);
    if (owner !== undefined)
      writeComment(turn, post, { owner, text: replyTo(turn, post, owner), look: inKind(turn, post, owner) });
  }
}

/** Now and then a look is answered with a look. */
function inKind({ store }: Turn, post: PostRow, writer: number): string | undefined {
  const answersSo = post.look !== null && accountOf(store, writer).lite === 0 && happens(2);
  return answersSo ? anyOf(looksOf(store, writer))?.look : undefined;
}

function replyTo({ store }: Turn, post: PostRow, writer: number): string {
  // The first match wins: a poll that asks "Which one?" gets a reply for polls, while the same
  // words without poll or look get one for questions. Writers in Tesku Lite get emoji whatever the
  // post is.
  const kind = accountOf(store, writer).lite
    ? 'emoji'
    : post.poll !== PollType.NOT_POLL
      ? 'poll'
      : post.look !== null
        ? 'look'
        : post.text.includes('?')
          ? 'question'
          : post.picture !== null
            ? 'picture'
            : 'words';
  const said = store
    .rows<{ text: string }>('select text from comments where post = ?', post.id)
    .map(({ text }) => text);
  // Words that already stand below the post are left out, whoever wrote them. If none remain, the
  // first emoji is taken, so there is always a text.
  const unsaid = REPLIES[kind].filter((words) => !said.includes(words));
  return anyOf<string>(unsaid) ?? REPLIES.emoji[0];
}
