/*
 * Sets up wall scenes for the stage from made-up accounts and posts, which the client's own
 * WallFeed draws. The module first waits for setStage, then puts the sample walls together and
 * hangs its functions on window.scenes. A scene calls open, which replaces the page's content and
 * answers the feed from memory, and then waits some seconds. The Below scenes only scroll the wall
 * that is there, so they need one opened before them.
 */
import { $, $new } from '../../../client/framework/dom/ElementSet.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import { WallFeed } from '../../../client/screens/walls/feed/WallFeed.ts';
import { chunkOf } from '../../../client/screens/walls/feed/PostSource.ts';
import { shownPost } from '../../../client/screens/walls/testing/posts.ts';
import { UserFeedWallPost } from '../../../client/screens/walls/UserFeedWallPost.ts';
import type { PostRecord, ShownPost, Special } from '../../../contract/walls.ts';
import { seconds, outfits, setStage } from './standIns.ts';

await setStage();

/**
 * One index reads each list, so Noah, at 1, gets id 101, level 31, pattern 17 and the outfit at 1
 * among the boys'. The girls' outfits are read at 0, 2 and 4.
 */
const people = ['Alva', 'Noah', 'Mille', 'Emil', 'Ronja'].map((name, i) =>
  accountRecord(100 + i, {
    name,
    level: [8, 31, 12, 17, 100][i] ?? 1,
    bg_pat: [21, 17, 20, 29, 33][i] ?? 0,
    avatar: outfits[i % 2 ? 'boys' : 'girls'][i] ?? '',
  }),
);
const [alva, noah, mille, emil, ronja] = people as [(typeof people)[0], ...typeof people];
const museum = accountRecord(110, { name: 'Button Museum', type: 7, avatar: outfits.marel });
const now = Math.floor(Date.now() / 1000);
const sewing = ['A kite with a long tail', 'A hat for a dog', 'A bag for apples', 'A tent for two'];
/**
 * What is in more wins, as it is spread last: the closed poll gets its other owner this way.
 * Without it a poll ends 2480 seconds after loading, a little over 41 minutes.
 */
const poll = (votes: number[], more: Partial<PostRecord> = {}): Partial<PostRecord> => ({
  owner: emil ?? alva,
  text: 'We have cloth, thread and a whole Saturday. What shall we sew? #poll',
  pollType: 1,
  options: sewing.map((str, i) => ({ str, imageId: 0, votes: votes[i] ?? 0 })),
  tsVotingEnd: now + 2480,
  ...more,
});
const long = 'Today we went to the hill with eleven kites. One of them is still up in the tree. '.repeat(6);

type Shown = [post: Partial<PostRecord>, shown?: Partial<Omit<ShownPost, 'post'>>];
const walls: Record<string, Shown[]> = {
  posts: [
    [
      {
        owner: alva,
        text: 'My first kite flies! #kites',
        likes: 48,
        commentCount: 6,
        tagCount: 3,
        tagLine: 'Ronja and 2 more',
      },
      { likeable: false },
    ],
    [
      { owner: mille ?? alva, sharer: noah ?? alva, text: long, likes: 12_000, commentCount: 1204, sharedCount: 4 },
      { shareable: false },
    ],
    [
      {
        owner: museum,
        text: 'Eleven thousand buttons, and one that nobody can explain.',
        buttonText: 'Come and see',
        buttonUrl: 'https://museum.invalid',
      },
    ],
    [{ owner: ronja ?? alva, global: false, youtubeId: 'clip', text: '' }],
  ],
  polls: [
    [poll([8, 5, 1, 0], { tsVotingEnd: now + 8040 })],
    [poll([8, 5, 1, 0]), { voted: 1 }],
    [poll([0, 0, 0, 0], { owner: accountRecord(50), closed: true })],
  ],
};
const question: Special = {
  t: 'feedback',
  id: 1,
  a: 3,
  q: 'What would you like to sew next?',
  o: [
    { t: 'A hat that two can wear at once', i: 1 },
    { t: 'A bag', i: 2 },
  ],
};

function open(posts: Shown[], special?: Special): WallFeed {
  const $wall = $new('div', 'wall cloth').append($new('div', 'static'));
  $('#frame').empty().append($new('main').attr('id', 'contentarea').append($wall));
  // Ids count from 1 on each wall, so four posts take 1 to 4 and stay clear of the 91 to 93 that
  // news adds.
  const answer = { posts: posts.map(([post, shown], i) => shownPost(i + 1, post, shown)), ...(special && { special }) };
  // The chunk comes by a timer, after the constructor has returned. Handed over at once, it could
  // lead to getFeed while feed has no value yet, and reading it then would throw.
  const feed: WallFeed = new WallFeed(
    $wall,
    (at, amount, onChunk) => setTimeout(() => onChunk(chunkOf(answer, at, amount))),
    {
      getFeed: () => feed,
    },
  );
  return feed;
}
const further = () => $('.wall').get()?.scrollBy(0, 700);

window.scenes = {
  async posts() {
    open(walls['posts'] ?? []);
    await seconds(3);
  },
  async postsBelow() {
    further();
    await seconds(1);
  },
  async polls() {
    open(walls['polls'] ?? []);
    await seconds(3);
  },
  async pollsBelow() {
    further();
    await seconds(1);
  },
  async news() {
    const feed = open(walls['posts'] ?? [], question);
    await seconds(2);
    for (const id of [91, 92, 93]) feed.notifyOfNewPost(new UserFeedWallPost(shownPost(id)));
    await seconds(1);
  },
};
