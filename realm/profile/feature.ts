/*
 * Shows profiles, saves them and changes the cloth behind a portrait. Reading gathers one answer
 * from accounts, friends, badges and rooms, while saving narrows the request to known, filled
 * fields before saveProfile gets it. On loading, the module also registers the queries that find
 * pictures used in profiles. The feature's life calls furnishFirst, which does its work once and
 * afterwards stops at a stored fact.
 */
import type { ProfileMessages, ProfileRecord } from '../../contract/profile.ts';
import { accountChanged, accountOf, accountRecord, findAccount, isStaff } from '../accounts/accounts.ts';
import { badgeCounts, badgesOf } from '../badges/badges.ts';
import { isHidden } from '../consent/withdrawn.ts';
import { type Checks, fields, optional, orNull, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { blockMask } from '../friends/blocks.ts';
import { friendsOf } from '../friends/friends.ts';
import { addPicturePlaces, behindLook } from '../image/shownPictures.ts';
import { savedRoomOf } from '../rooms/savedRooms.ts';
import { furnishFirst, takeBannersDown } from './furnishFirst.ts';
import { mayChoose } from './patterns.ts';
import { PLACES, profileTable } from './profiles.ts';
import { rememberSeen, saveProfile } from './saveProfile.ts';
import { shownProfile } from './shownProfile.ts';

const LONGEST_LOOK = 5000;
const LONGEST_TEXT = 5000;
const LONGEST_KEY = 100;

/**
 * These three let a field be missing or null, so a client can send just a part of a profile.
 */
const number = optional(orNull(whole));
const look = optional(orNull(stringUpTo(LONGEST_LOOK)));
const key = optional(orNull(stringUpTo(LONGEST_KEY)));

/**
 * There is no check for youtubeId, which also keeps it out of FIELDS, so it never reaches
 * saveProfile.
 */
const shape: Checks<Omit<ProfileRecord, 'youtubeId'>> = {
  accountId: whole,
  img0: number,
  img1: number,
  img2: number,
  img3: number,
  rid0: number,
  rid1: number,
  rid2: number,
  rid3: number,
  content0: look,
  content1: look,
  content2: look,
  content3: look,
  text: optional(orNull(stringUpTo(LONGEST_TEXT))),
  videoKey: key,
  videoId: number,
  videoThumb: number,
};
/**
 * Taken from the checks, so a field added there is saved without a second list to keep in step.
 */
const FIELDS = Object.keys(shape) as (keyof typeof shape)[];

const handlers: Handlers<ProfileMessages> = {
  'profile.get': {
    takes: { accountId: whole },
    answer({ accountId }, call) {
      const { store, realm, player } = call;
      const account = findAccount(store, accountId);
      if (!account) throw refusal<'profile.get'>({ errorText: 'accountDeleted' });
      const profile = shownProfile(store, player, accountId);
      // For a hidden account the friend count becomes 0 and the room is left out, while the
      // account, badges and achievements are still sent.
      const isGone = isHidden(store, player, accountId);
      const room = isGone ? undefined : savedRoomOf(store, accountId);
      // Only for staff who look at somebody else: rememberSeen gets the same profile that the
      // answer carries.
      if (player !== accountId && isStaff(accountOf(store, player))) rememberSeen(call, profile);
      return {
        wallAccount: accountRecord(realm, account),
        profile,
        blockMask: blockMask(store, player, accountId),
        friendCount: isGone ? 0 : friendsOf(store, accountId).length,
        badges: badgesOf(store, accountId),
        achievements: badgeCounts(store, accountId),
        ...(room && { room }),
      };
    },
  },
  'profile.save': {
    takes: fields<ProfileRecord>(shape as Checks<ProfileRecord>),
    answer(request, call) {
      if (!call.isLatest('profile')) return;
      // Drops null as well as missing fields, but keeps 0 and empty text, since these are values:
      // from img0: 0, text: null and content1: '' only img0 and content1 remain.
      const known = FIELDS.filter((field) => request[field] !== undefined && request[field] !== null);
      const profile = Object.fromEntries(known.map((field) => [field, request[field]]));
      saveProfile(call, profile as unknown as ProfileRecord);
    },
  },
  'profile.set.bgpattern': {
    takes: { selectedPattern: whole },
    answer({ selectedPattern }, call) {
      const { store, realm, player } = call;
      if (!mayChoose(store, player, selectedPattern)) throw refusal();
      // Comes after the check, so a pattern that the player may not choose is refused even when a
      // later request has overtaken this one.
      if (!call.isLatest('pattern')) return;
      // Must be written before the lines below, as accountOf reads the row again for the update
      // that the asker gets.
      store.run('update accounts set pattern = ? where id = ?', selectedPattern, player);
      accountChanged(call, player);
      // Whoever has left the page before the answer hears of it all the same.
      call.tellAsker('account.update', { account: accountRecord(realm, accountOf(store, player)) });
    },
  },
};

// Each place can show a picture in two ways, directly by its number or inside a look, so each adds
// two queries: place 0 reads img0 and content0.
addPicturePlaces(
  ...PLACES.flatMap((place) => [
    `select json_extract(record, '$.img${place}') as picture from profiles`,
    `select ${behindLook(`json_extract(record, '$.content${place}')`)} as picture from profiles`,
  ]),
);

/** What players show of themselves. */
export const profile = {
  name: 'profile',
  steps: [(store) => store.exec(profileTable), takeBannersDown],
  handlers,
  life: furnishFirst,
} satisfies Feature;
