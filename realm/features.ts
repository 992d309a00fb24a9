import type { MessageName } from '../contract/messages.ts';
import { accounts } from './accounts/feature.ts';
import { avatars } from './avatars/feature.ts';
import type { Feature } from './framework/Feature.ts';
import { friends } from './friends/feature.ts';
import { items } from './items/feature.ts';
import { landingpage } from './landingpage/feature.ts';
import { levels } from './levels/feature.ts';
import { media } from './media/feature.ts';
import { notices } from './notices/feature.ts';
import { players } from './players/feature.ts';
import { realmData } from './realmData/feature.ts';
import { tracking } from './tracking/feature.ts';

/** Everything that the realm can do. Tables are made in this order, so whatever others refer to comes first. */
const everything = [
  accounts,
  levels,
  friends,
  items,
  avatars,
  media,
  players,
  realmData,
  landingpage,
  notices,
  tracking,
] as const;

type Answered<Of> = Of extends { handlers: infer Table } ? keyof Table : never;
/** The pipe answers the handshake itself. */
type Unanswered = Exclude<MessageName, Answered<(typeof everything)[number]> | 'pipe.handshake'>;

/** A message of the contract that no feature answers stops the build, with its name in the error. */
export const features: [Unanswered] extends [never] ? readonly Feature[] : Unanswered = everything;
