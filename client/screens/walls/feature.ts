import type { Feature } from '../../framework/start/Feature.ts';
import { Hashtags } from '../hashtags/Hashtags.ts';
import { DiscoveryPage } from './discovery/DiscoveryPage.ts';
import { FriendWall } from './pages/FriendWall.ts';
import { GlobalWall } from './pages/GlobalWall.ts';
import { ProfileWall } from './pages/ProfileWall.ts';
import { OpenedPosts } from './postview/OpenedPosts.ts';

export const walls: Feature = {
  beforeLogin: { Hashtags },
  afterLogin: { OpenedPosts },
  pages: {
    globalWall: { start: () => new GlobalWall() },
    friendWall: { start: () => new FriendWall() },
    discovery: { start: () => new DiscoveryPage() },
    profileWall: { start: () => new ProfileWall() },
  },
};
