import type { ContentAreaViewType, ContentCreateContext, WallPostType } from '../../../contract/codes/walls.ts';
import type { UserVideo } from '../../../contract/media.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';

/** An uploaded picture by its number, a film of a player, or a look as JSON text; '' is nothing yet. */
export type MediaContent = number | string | UserVideo;

/** What a draft keeps of a medium. */
export interface SavedMedia {
  media?: MediaContent | undefined;
  /** The room that a picture shows; 0: none. */
  roomId?: number | null | undefined;
}

/**
 * A way to a picture, a film or a look. It shows its buttons, lets the player choose or make something, uploads what
 * has to be, and tells its host. The host shows `getHtml$` first, then what each of the calls below names.
 */
export interface MediaFlow {
  readonly kind: ContentAreaViewType;
  /** The buttons that start it, each with its words in `.mediaFlow-label`. */
  getHtml$(): ElementSet;
  /** Takes back what a draft has kept; `getMediaElement$` shows it. */
  autoLoad(saved: SavedMedia): void;
  getContent(): MediaContent;
  getContentType(): WallPostType;
  /** The room that the picture shows; 0: none. */
  getRoomId(): number;
  getMediaElement$(): ElementSet;
  getLoadingElement$(): ElementSet;
  getErrorElement$(): ElementSet;
  /** Tells once the picture has its height. */
  setOnLoadedImg(callback: () => void): void;
  /** Forgets what was chosen. What is still on its way is given up, and the host hears no more of it. */
  reset(): void;
  destroy(): void;
}

/** Whoever lets the player choose a medium: a composer, a chat, a profile. One host can hold several flows. */
export interface MediaFlowHost {
  /** The player has started this flow; a picker may lie over the screen now. */
  selectFlow(flow: MediaFlow): void;
  /** Something is chosen and being prepared: `getLoadingElement$` takes the place of the buttons. */
  contentSelected(flow: MediaFlow): void;
  /** `getMediaElement$` shows it, `getContent` names it. */
  contentReady(flow: MediaFlow): void;
  /** It went wrong, and `getErrorElement$` tells why, unless an alert has. Pictures only. */
  errorOccurred(flow: MediaFlow): void;
  /** Nothing comes: the phone's picker was closed, or the rules were not agreed to. Pictures only. */
  cancelled(flow: MediaFlow): void;
  /** Where the content goes; uploads name it. */
  getCreateContext(): ContentCreateContext;
  /** The account or the chat group that a message goes to. */
  getToAccount?(): number;
}
