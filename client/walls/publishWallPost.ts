import type { Answer, Refusal, Request } from '../../contract/messages.ts';
import { PollType, WallPostType } from '../../contract/codes/walls.ts';
import { consent } from '../consent/slot.ts';
import { showAlert } from '../framework/dialogs/showAlert.ts';
import { pavrin } from '../framework/pavrin.ts';
import { Lumt } from '../framework/texts/Lumt.ts';
import { handleError } from '../framework/util/ErrorUtils.ts';
import { showPictureNotAllowedPopup } from '../image/showPictureNotAllowedPopup.ts';

/** What somebody has written, as composers hand it over. */
export interface PostContent {
  contentType: WallPostType;
  text: string;
  /** The number of a picture, a look as JSON text, or a film. */
  media: unknown;
  taggedAccounts: number[];
  roomId?: number | null;
  poll?: { pollType: PollType; pollOptions: (string | number)[] } | null;
}

/** Where the post was written. */
export interface Writer {
  /** It is published: what was written can go. */
  reset(): void;
  togglePosting(isPosting: boolean): void;
}

interface Place {
  isGlobal: boolean;
  /** On whose wall it goes; 0 where that is nobody else's. */
  wallAccountId?: number;
}

type OnPublished = (answer: Answer<'walls.post.publish'>) => void;

/**
 * Publishes a post. When it is refused the words stay where they were written, to be changed; only what the filter has
 * stopped is gone.
 */
export function publishWallPost(content: PostContent, place: Place, writer?: Writer, onPublished?: OnPublished): void {
  pavrin.getPage().pipeRequest(
    'walls.post.publish',
    requestFor(content, place),
    (_handle, answer) => {
      writer?.reset();
      onPublished?.(answer);
    },
    (_handle, refusal) => {
      writer?.togglePosting(false);
      tellWhy(refusal, writer);
    },
  );
}

function requestFor(content: PostContent, { isGlobal, wallAccountId = 0 }: Place): Request<'walls.post.publish'> {
  const { contentType: type, media, roomId, poll } = content;
  const imageId = (type === WallPostType.IMAGE && Number.parseInt(String(media), 10)) || null;
  return {
    type: type === WallPostType.IMAGE && !imageId ? WallPostType.NORMAL : type,
    global: isGlobal,
    text: poll ? withPollHashtag(content.text) : content.text,
    imageId,
    videoId: type === WallPostType.VIDEO ? (media as { id: number }).id : null,
    wallAccountId,
    contentString: type === WallPostType.LOOK ? String(media) : null,
    taggedAccounts: content.taggedAccounts,
    ...(roomId && { roomId }),
    ...poll,
  };
}

/** By it polls are found. */
function withPollHashtag(text: string): string {
  const hashtag = Lumt.get(2584);
  return text.includes(hashtag) ? text : `${text} ${hashtag}`;
}

function tellWhy(refusal: Refusal<'walls.post.publish'>, writer: Writer | undefined): void {
  const { aiblocked, missingPerm, errorText = '', errorHeader } = refusal;
  if (aiblocked) {
    writer?.reset();
    showPictureNotAllowedPopup(errorText, errorHeader);
  } else if (missingPerm && errorText) {
    showAlert(errorText, undefined, undefined, () => consent.current?.openTeskuLiteOverlay(2926, true));
  } else handleError(`Could not publish post ${errorText}`);
}
