/*
 * Measures in a browser tab how long new posts take to appear on a wall, for our feed and for
 * React drawing the same elements. `start` must run first: it sets up the client, lets our feed
 * draw ten posts and keeps their description in `described`, from which the React wall is built.
 * `add` then picks a contender by name, lets it prepare a wall untimed, and times the function it
 * hands back together with the layout that follows.
 */
import { createElement, memo } from 'react';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { AccountDataStore } from '../../client/players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../client/players/accounts/ClientContext.ts';
import { ClientData } from '../../client/players/accounts/ClientData.ts';
import { AvatarPaintController } from '../../client/players/avatars/AvatarPaintController.ts';
import { $, $new } from '../../client/framework/dom/ElementSet.ts';
import { parseFJOR } from '../../client/framework/pages/fjorTagFactory.ts';
import { Page } from '../../client/framework/pages/Page.ts';
import { Pavrin } from '../../client/framework/pages/Pavrin.ts';
import { setTemplates } from '../../client/framework/pages/template.ts';
import { installPavrin } from '../../client/framework/pavrin.ts';
import { Lumt } from '../../client/framework/texts/Lumt.ts';
import { RealmUtil } from '../../client/framework/util/RealmUtil.ts';
import { LevelRewardController } from '../../client/players/levels/LevelRewardController.ts';
import { accountRecord, playerRecord } from '../../client/testing/records.ts';
import { type Chunk, chunkOf } from '../../client/screens/walls/feed/PostSource.ts';
import { WallFeed } from '../../client/screens/walls/feed/WallFeed.ts';
import { showClip } from '../../client/screens/videoplayer/showClip.ts';
import { videoPlayer } from '../../client/screens/videoplayer/slot.ts';
import { shownPost } from '../../client/screens/walls/testing/posts.ts';
import type { PostRecord } from '../../contract/walls.ts';
import { describe, type Description, draw } from './inReact.ts';

const ADDED = 10;
const WORDS = 'the spool house with a thimble roof stands on a patchwork hill where kites are in the air #kites'.split(
  ' ',
);

/** A client without a server, and without a painter: figures would cost the same everywhere. */
function setUp(templates: string): void {
  const nothing = () => undefined;
  Object.assign(Page.prototype, {
    addPipeListener: nothing,
    // Answers within the call. Requests other than `realmData.get` receive an empty object.
    pipeRequest: (name: string, _request: object, onSuccess: (name: string, answer: object) => void) =>
      onSuccess(name, name === 'realmData.get' ? { realmName: 'EN', serverTime: Date.now() } : {}),
  });
  Object.assign(Lumt, { get: (id: number) => `Text ${id}` });
  Object.assign(AvatarPaintController, { get: () => ({ paintAvatar: nothing }) });
  Object.assign(LevelRewardController, { init: nothing });
  document.body.innerHTML = '<div id="pavrin_content"></div>';
  installPavrin(new Pavrin());
  RealmUtil.init(nothing, nothing);
  AccountDataStore.init(nothing);
  ClientContext.get().setClientData(new ClientData(playerRecord));
  videoPlayer.current = { showClip };
  setTemplates($new('div').html(parseFJOR(templates)));
}

/** Posts of forty players; every fifth is a poll, unless all have a medium. */
function chunk(first: number, amount: number, medium?: Partial<PostRecord>): Chunk {
  const posts = Array.from({ length: amount }, (_, i) => {
    const id = first + i;
    // Length and first word follow from the id, so a post reads the same in each run. Texts have 8
    // to 37 words: id 5 gives 8 + 35 % 30 = 13 of them, from "thimble" to "air".
    const text = Array.from({ length: 8 + ((id * 7) % 30) }, (_word, at) => WORDS[(id + at) % WORDS.length]).join(' ');
    const owner = accountRecord(100 + (id % 40), { level: id % 90, bg_pat: id % 49, avatar: '{}' });
    const options = ['A kite', 'A hat', 'A bag', 'A tent'].map((str) => ({ str, imageId: 0, votes: id % 9 }));
    // A given `medium` takes the place of the poll fields, also for ids that divide by five.
    // Without it, ids 0 and 5 are polls, while for 1 to 4 the spread of `false` adds nothing.
    return shownPost(id, {
      text,
      owner,
      likes: id % 50,
      commentCount: id % 7,
      ...(medium ?? (id % 5 === 0 && { pollType: 1, options })),
    });
  });
  return chunkOf({ posts }, first, amount);
}

/**
 * When the React wall grows, the posts already there get the same description objects again, so
 * `memo` skips them and just the new ones are drawn.
 */
const Post = memo(({ post }: { post: Description }) => draw(post));

/**
 * Filled by `start` and read by the React wall; while it is empty, that wall has nothing but empty
 * strings to draw.
 */
let described: Description[] = [];

/**
 * Clears the page first, so the wall of the contender before is gone and `.wall` finds the new
 * one.
 */
const emptyWall = () => $new('div', 'wall cloth').append($new('div', 'static')).appendTo($('#pavrin_content').empty());

/** Reads to the end, where our wall asks for more. */
async function atEnd(): Promise<void> {
  const list = $('.wall').get();
  // The browser cuts this down to the furthest position there is. The wait below gives the feed
  // time to notice the scrolling and ask for more.
  if (list) list.scrollTop = list.scrollHeight;
  await new Promise((resolve) => setTimeout(resolve, 700));
}

/** Starts a wall that holds some posts already, and hands out what adds ten more. */
type Contender = (posts: number) => Promise<() => void>;

/** An empty wall of ours; hands out how it gets posts. */
function startWall(): (chunk: Chunk) => void {
  let answer: (chunk: Chunk) => void = () => undefined;
  const $wall = emptyWall();
  // The type has to be written out, because the initializer mentions `feed` itself. `getFeed` may
  // be called once the constructor has returned; before that, reading `feed` would throw.
  const feed: WallFeed = new WallFeed($wall, (_index, _amount, onChunk) => (answer = onChunk), { getFeed: () => feed });
  // Looks up `answer` at the time of the call. Each request of the feed replaces it, so handing
  // out `answer` itself would tie the caller to an outdated one.
  return (posts) => answer(posts);
}

const ours: Contender = async (posts) => {
  const answer = startWall();
  if (posts > 0) {
    answer(chunk(0, posts));
    await atEnd();
  }
  // Made before the function is handed out, so that making the records is not timed. On a wall of
  // 500, these are ids 500 to 509.
  const more = chunk(posts, ADDED);
  return () => answer(more);
};

/** A new wall of posts that all have this. */
const media =
  (medium: Partial<PostRecord>): Contender =>
  (posts) => {
    const answer = startWall();
    // Here `posts` is the number that gets added: the wall stays empty until the returned function
    // puts all of them in at once.
    const all = chunk(0, posts, medium);
    return Promise.resolve(() => answer(all));
  };

const react: Contender = async (posts) => {
  const root = createRoot(emptyWall().get() as HTMLElement);
  // Descriptions repeat: with ten of them, post 10 looks like post 0 and post 509 like post 9.
  const List = ({ length }: { length: number }) =>
    Array.from({ length }, (_, key) => createElement(Post, { key, post: described[key % described.length] ?? '' }));
  // `flushSync` makes React write to the document before `show` returns. A plain render could be
  // put off until after the clock is read.
  const show = (length: number) => flushSync(() => root.render(createElement(List, { length })));
  if (posts > 0) {
    show(posts);
    await atEnd();
  }
  return () => show(posts + ADDED);
};

/**
 * The keys are the names that `add` takes, so they must match the values in `CONTENDERS` and
 * `MEDIA` of bench/walls.bench.ts.
 */
const CONTENDERS: Record<string, Contender> = {
  ours,
  react,
  clips: media({ youtubeId: 'clip--kites' }),
  pictures: media({ imageId: 1 }),
};
/**
 * Reading `scrollHeight` forces the browser to lay out all pending changes at once.
 */
const layOut = () => $('.wall').get()?.scrollHeight;

Object.assign(window, {
  measurements: {
    async start(templates: string): Promise<void> {
      setUp(templates);
      // The first call prepares an empty wall, the second puts ten posts on it, which the lines
      // below read back from the document.
      (await ours(0))();
      const pressable = 'button, a, [role="button"], .walls-post-text';
      described = $('.wall .walls-post-container').elements.map((post) => describe(post, pressable));
    },

    /** ms until ten more posts stand in the document, laid out. */
    async add(name: string, posts: number): Promise<number> {
      const add = await CONTENDERS[name]?.(posts);
      // Settles the layout of the posts that stand there already, so the time holds just what the
      // new ones cause.
      layOut();
      const started = performance.now();
      add?.();
      layOut();
      return performance.now() - started;
    },
  },
});
