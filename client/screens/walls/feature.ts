/*
 * Registers the walls with the app: what is set up before and after login, and how each page
 * starts. The discovery page is imported only when it is loaded; the other three come along with
 * this module.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { Hashtags } from '../hashtags/Hashtags.ts';
import { FriendWall } from './pages/FriendWall.ts';
import { GlobalWall } from './pages/GlobalWall.ts';
import { ProfileWall } from './pages/ProfileWall.ts';
import { OpenedPosts } from './postview/OpenedPosts.ts';
import { SentPosts } from './SentPosts.ts';

export const walls: Feature = {
  beforeLogin: { Hashtags },
  afterLogin: { OpenedPosts, SentPosts },
  pages: {
    globalWall: { start: () => new GlobalWall() },
    friendWall: { start: () => new FriendWall() },
    discovery: { load: () => import('./discovery/DiscoveryPage.ts') },
    profileWall: { start: () => new ProfileWall() },
  },
};
