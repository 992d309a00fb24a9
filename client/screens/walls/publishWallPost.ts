import type { Answer, Refusal, Request } from '../../../contract/messages.ts';
import { WallPostType } from '../../../contract/codes/walls.ts';
import type { Composer } from '../composer/Composer.ts';
import type { ContentRecord } from '../composer/ContentRecord.ts';
import { consent } from '../consent/slot.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { showPictureNotAllowedPopup } from '../../players/image/showPictureNotAllowedPopup.ts';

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
export function publishWallPost(
  content: ContentRecord,
  place: Place,
  composer?: Composer,
  onPublished?: OnPublished,
): void {
  const page = pavrin.getPage();
  // Whoever goes to another page meanwhile has posted it all the same, and must not find it in the next field.
  pavrin.getGlobalPage().pipeRequest(
    'walls.post.publish',
    requestFor(content, place),
    (_handle, answer) => {
      composer?.reset(true);
      if (page === pavrin.getPage()) onPublished?.(answer);
    },
    (_handle, refusal) => {
      if (refusal.aiblocked) composer?.reset(false);
      else composer?.togglePosting(false);
      tellWhy(refusal);
    },
  );
}

function requestFor(content: ContentRecord, { isGlobal, wallAccountId = 0 }: Place): Request<'walls.post.publish'> {
  const { contentType: type, media, roomId, poll } = content;
  const chosen = typeof media === 'object' ? '' : String(media);
  const imageId = (type === WallPostType.IMAGE && Number.parseInt(chosen, 10)) || null;
  return {
    type: type === WallPostType.IMAGE && !imageId ? WallPostType.NORMAL : type,
    global: isGlobal,
    text: poll ? withPollHashtag(content.text) : content.text,
    imageId,
    videoId: typeof media === 'object' ? media.id : null,
    wallAccountId,
    contentString: type === WallPostType.LOOK ? chosen : null,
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

function tellWhy(refusal: Refusal<'walls.post.publish'>): void {
  const { aiblocked, missingPerm, errorText = '', errorHeader } = refusal;
  if (aiblocked) showPictureNotAllowedPopup(errorText, errorHeader);
  else if (missingPerm && errorText) {
    showAlert(errorText, undefined, undefined, () => consent.current?.openTeskuLiteOverlay(2926, true));
  } else handleError(`Could not publish post ${errorText}`);
}
