import { ads } from './screens/ads/feature.ts';
import { anivent } from './screens/anivent/feature.ts';
import { billing } from './screens/billing/feature.ts';
import { consent } from './screens/consent/feature.ts';
import { createaccount } from './screens/createaccount/feature.ts';
import { dailygift } from './screens/dailygift/feature.ts';
import type { Feature } from './framework/start/Feature.ts';
import { friendbar } from './screens/friendbar/feature.ts';
import { gift } from './screens/gift/feature.ts';
import { friendfinder } from './screens/friendfinder/feature.ts';
import { image } from './players/image/feature.ts';
import { items } from './players/items/feature.ts';
import { lookbook } from './screens/lookbook/feature.ts';
import { mainmenu } from './screens/mainmenu/feature.ts';
import { market } from './players/market/feature.ts';
import { media } from './screens/media/feature.ts';
import { moderation } from './screens/moderation/feature.ts';
import { newbie } from './screens/newbie/feature.ts';
import { one2one } from './screens/one2one/feature.ts';
import { password } from './screens/password/feature.ts';
import { pets } from './screens/pets/feature.ts';
import { pilus } from './screens/pilus/feature.ts';
import { profile } from './screens/profile/feature.ts';
import { rooms } from './screens/rooms/feature.ts';
import { rules } from './screens/rules/feature.ts';
import { shop } from './screens/shop/feature.ts';
import { topbar } from './screens/topbar/feature.ts';
import { videoplayer } from './screens/videoplayer/feature.ts';
import { walls } from './screens/walls/feature.ts';

/**
 * Everything that a player finds after the log-in, one line a feature. It is a script of its own, which arrives while
 * the first page is read; `main.ts` has what leads there.
 */
export const features: Feature[] = [
  gift,
  one2one,
  friendbar,
  billing,
  friendfinder,
  topbar,
  pilus,
  pets,
  mainmenu,
  dailygift,
  walls,
  image,
  market,
  items,
  lookbook,
  profile,
  rules,
  consent,
  createaccount,
  password,
  newbie,
  media,
  videoplayer,
  ads,
  anivent,
  moderation,
  rooms,
  shop,
];
