import type { OverlayHdl } from '../../framework/overlays/OverlayHdl.ts';
import { slot } from '../../framework/slot.ts';

export interface WallPostTarget {
  postId: number;
  /** Scrolls to this comment. */
  commentId?: number | undefined;
  /** Who has shared the copy that is shown. */
  shareAccountId?: number | undefined;
}

export interface Walls {
  /** Fetches a post and opens it; phones hand over no handle. */
  openWallPost(target: WallPostTarget, onOpen?: (hdl: OverlayHdl | null) => void): void;
}

export const walls = slot<Walls>();
