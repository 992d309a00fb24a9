/*
 * Puts the walls together as one feature: message handlers, database steps, and the hooks for
 * beat, life and deeds. The handlers for posts, comments and lists come from their own modules;
 * those for whole walls stand here. Opening the global, friend or profile wall first makes the
 * call follow that wall, then reads a page of posts. Loading the module also registers where walls
 * keep pictures.
 */
import type { WallMessages } from '../../contract/walls.ts';
import { either, flag, orNull, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { pageFields } from '../framework/page.ts';
import { commentHandlers } from './commentHandlers.ts';
import { deletionTable } from './deleteWords.ts';
import { sections } from './discovery.ts';
import { friendPosts, globalPosts, profilePosts } from './feeds.ts';
import { listHandlers } from './listHandlers.ts';
import { addPicturePlaces, behindLook } from '../image/shownPictures.ts';
import { furnishesAnew } from './life/furnishesAnew.ts';
import { liveOnWalls } from './life/liveOnWalls.ts';
import { showFirstRooms, writeFirstPosts } from './life/writeFirstPosts.ts';
import { followFriendWall, followGlobalWall, followProfileWall } from './news.ts';
import { postHandlers } from './postHandlers.ts';
import { answerQuestion, questionTable, specialFor } from './specials.ts';
import { wallTables } from './tables.ts';
import { tellVoters } from './tellVoters.ts';

/**
 * Null means that no hashtag is asked for.
 */
const hashTag = orNull(stringUpTo(200));

const handlers: Handlers<WallMessages> = {
  ...postHandlers,
  ...commentHandlers,
  ...listHandlers,
  'walls.global.view': {
    takes: { ...pageFields, hashTag },
    // A special goes only with the first page, and here only without a hashtag. When there is
    // none, the spread adds nothing, so the key is missing from the answer instead of being
    // undefined.
    answer(asked, call) {
      followGlobalWall(call);
      const special = asked.index === 0 && !asked.hashTag ? specialFor(call) : undefined;
      return { posts: globalPosts(call, asked, asked.hashTag), ...(special && { special }) };
    },
  },
  'walls.friend.view': {
    takes: pageFields,
    answer(asked, call) {
      followFriendWall(call);
      const special = asked.index === 0 ? specialFor(call) : undefined;
      return { posts: friendPosts(call, asked), ...(special && { special }) };
    },
  },
  'walls.profile.view': {
    takes: { ...pageFields, profileOwner: whole },
    answer(asked, call) {
      followProfileWall(call, asked.profileOwner);
      return { posts: profilePosts(call, asked, asked.profileOwner) };
    },
  },
  'walls.disco.view': {
    takes: { ...pageFields, hashTag, reload: flag },
    // Asking for index 0 collects the tiles anew; later pages reuse the session's list while the
    // hashtag stays the same.
    answer: (asked, call) => ({ sections: sections(call, asked, asked.hashTag) }),
  },
  'walls.feedback.submit': {
    takes: { id: whole, a: either(whole, stringUpTo(5000)) },
    answer: ({ id, a }, call) => answerQuestion(call, id, a),
  },
};

// Names the columns of the walls that hold pictures, each query giving them as picture. Looks are
// JSON text, so behindLook gets the picture out of them. A poll answer can be plain words or a
// look, and the opening brace tells them apart. A new column with pictures needs a query here,
// too.
addPicturePlaces(
  'select picture from posts',
  `select ${behindLook('look')} as picture from posts where look is not null`,
  'select picture from poll_options',
  `select ${behindLook('words')} as picture from poll_options where words like '{%'`,
  'select picture from comments',
  `select ${behindLook('look')} as picture from comments where look is not null`,
  'select small as picture from banners',
  'select large as picture from banners',
);

/**
 * The steps build on each other, so their order matters: the tables come first, and the clip
 * column can only be added to comments once that table exists. SQLite refuses to add a column
 * twice, so the first step must not create clip in comments as well.
 */
export const walls = {
  name: 'walls',
  steps: [
    (store) => store.exec(wallTables),
    (store) => {
      store.exec(deletionTable);
      store.exec(questionTable);
    },
    writeFirstPosts,
    (store) => store.exec('alter table comments add column clip text'), // id of an embedded clip
    showFirstRooms,
  ],
  handlers,
  beat: tellVoters,
  life: liveOnWalls,
  deeds: [furnishesAnew],
} satisfies Feature;
