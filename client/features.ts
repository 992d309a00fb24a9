import { consent } from './consent/feature.ts';
import { createaccount } from './createaccount/feature.ts';
import type { Feature } from './framework/start/Feature.ts';
import { friendbar } from './friendbar/feature.ts';
import { image } from './image/feature.ts';
import { mainmenu } from './mainmenu/feature.ts';
import { media } from './media/feature.ts';
import { newbie } from './newbie/feature.ts';
import { one2one } from './one2one/feature.ts';
import { password } from './password/feature.ts';
import { pilus } from './pilus/feature.ts';
import { profile } from './profile/feature.ts';
import { rules } from './rules/feature.ts';
import { topbar } from './topbar/feature.ts';
import { walls } from './walls/feature.ts';

/**
 * Everything that a player finds after the log-in, one line a feature. It is a script of its own, which arrives while
 * the first page is read; `main.ts` has what leads there.
 */
export const features: Feature[] = [
  one2one,
  friendbar,
  topbar,
  pilus,
  mainmenu,
  walls,
  image,
  profile,
  rules,
  consent,
  createaccount,
  password,
  newbie,
  media,
];
