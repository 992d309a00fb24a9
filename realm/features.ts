/*
 * Gathers the features of the realm into one ordered list and has the compiler check that together
 * they answer the whole contract. The order is part of the behaviour: dailygift, for one, has a
 * table that references accounts and a first step that reads from it, so accounts must stay ahead
 * of it. A new feature needs its import and a place in the list after those it refers to.
 */
import type { MessageName } from '../contract/messages.ts';
import { accounts } from './accounts/feature.ts';
import { ads } from './ads/feature.ts';
import { anivent } from './anivent/feature.ts';
import { avatars } from './avatars/feature.ts';
import { badges } from './badges/feature.ts';
import { billing } from './billing/feature.ts';
import { calendar } from './calendar/feature.ts';
import { consent } from './consent/feature.ts';
import { createaccount } from './createaccount/feature.ts';
import { dailygift } from './dailygift/feature.ts';
import type { Feature } from './framework/Feature.ts';
import { friendbar } from './friendbar/feature.ts';
import { friendfinder } from './friendfinder/feature.ts';
import { friends } from './friends/feature.ts';
import { gift } from './gift/feature.ts';
import { image } from './image/feature.ts';
import { interests } from './interests/feature.ts';
import { items } from './items/feature.ts';
import { landingpage } from './landingpage/feature.ts';
import { levels } from './levels/feature.ts';
import { lookbook } from './lookbook/feature.ts';
import { market } from './market/feature.ts';
import { media } from './media/feature.ts';
import { moderation } from './moderation/feature.ts';
import { newbie } from './newbie/feature.ts';
import { notices } from './notices/feature.ts';
import { notifications } from './notifications/feature.ts';
import { one2one } from './one2one/feature.ts';
import { password } from './password/feature.ts';
import { pets } from './pets/feature.ts';
import { pilus } from './pilus/feature.ts';
import { players } from './players/feature.ts';
import { profile } from './profile/feature.ts';
import { realmData } from './realmData/feature.ts';
import { reports } from './reports/feature.ts';
import { roomChat } from './rooms/chat/feature.ts';
import { rooms } from './rooms/feature.ts';
import { rules } from './rules/feature.ts';
import { settings } from './settings/feature.ts';
import { shop } from './shop/feature.ts';
import { topbar } from './topbar/feature.ts';
import { tracking } from './tracking/feature.ts';
import { videoplayer } from './videoplayer/feature.ts';
import { walls } from './walls/feature.ts';

/** Everything that the realm can do. Tables are made in this order, so whatever others refer to comes first. */
const everything = [
  accounts,
  levels,
  friends,
  market,
  items,
  avatars,
  videoplayer,
  media,
  image,
  players,
  rooms,
  realmData,
  landingpage,
  notices,
  one2one,
  friendbar,
  notifications,
  topbar,
  pilus,
  calendar,
  walls,
  reports,
  profile,
  badges,
  pets,
  roomChat,
  settings,
  createaccount,
  consent,
  password,
  newbie,
  rules,
  interests,
  friendfinder,
  moderation,
  tracking,
  ads,
  anivent,
  shop,
  lookbook,
  gift,
  dailygift,
  billing,
] as const;

/**
 * Takes the message names out of a feature's handlers, and gives never for a feature without any.
 * Applied to the union of all list entries it works on each one separately and joins the names.
 * This needs the exact type of each entry, which "as const" and, in dailygift, "satisfies Feature"
 * preserve. Were dailygift missing from the list, "dailygift.get.state" would stay in Unanswered,
 * the type of features would become that name instead of a list, and the assignment would fail to
 * compile.
 */
type Answered<Of> = Of extends { handlers: infer Table } ? keyof Table : never;
/** The pipe answers the handshake itself. */
type Unanswered = Exclude<MessageName, Answered<(typeof everything)[number]> | 'pipe.handshake'>;

/** A message of the contract that no feature answers stops the build, with its name in the error. */
export const features: [Unanswered] extends [never] ? readonly Feature[] : Unanswered = everything;
