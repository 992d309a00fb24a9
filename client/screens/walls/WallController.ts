import type { VideoViewLocation } from '../../../contract/codes/walls.ts';
import type { Group } from '../../framework/lists/ListItem.ts';
import type { WallPostUpdate } from './updates/WallPostUpdate.ts';

/** The posts of a wall, as one of them sees the others. */
export interface PostFeed {
  /** Changes every row of a group, and the posts that wait to be shown. */
  addGroupUpdateImmediate(group: Group, update: WallPostUpdate | undefined): void;
  /** Takes a row away by its list id. */
  removeItem(listId: string): void;
}

/** Whoever shows a wall. */
export interface WallController {
  /** As what clips of its posts are watched. */
  readonly clipLocation?: VideoViewLocation;
  getFeed(): PostFeed;
}
