import { accounts } from './accounts/feature.ts';
import { avatars } from './avatars/feature.ts';
import type { Feature } from './framework/Feature.ts';
import { friends } from './friends/feature.ts';
import { items } from './items/feature.ts';
import { entry } from './landingpage/feature.ts';
import { levels } from './levels/feature.ts';
import { videos } from './media/feature.ts';
import { notices } from './notices/feature.ts';
import { players } from './players/feature.ts';
import { realmData } from './realmData/feature.ts';
import { tracking } from './tracking/feature.ts';

/** Everything that the realm can do. Tables are made in this order, so whatever others refer to comes first. */
export const features: Feature[] = [
  accounts,
  levels,
  friends,
  items,
  avatars,
  videos,
  players,
  realmData,
  entry,
  notices,
  tracking,
];
