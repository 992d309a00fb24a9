import type { Answer, Refusal, Request } from '../../../contract/messages.ts';
import { WallPostType } from '../../../contract/codes/walls.ts';
import type { Composer } from '../composer/Composer.ts';
import type { ContentRecord } from '../composer/ContentRecord.ts';
import { consent } from '../consent/slot.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { showPictureNotAllowedPopup } from '../../players/image/showPictureNotAllowedPopup.ts';
import { attachmentsOf, wordsOf } from './contentToSend.ts';
import { SentPosts } from './SentPosts.ts';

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
  const sent = SentPosts.send(content);
  // Whoever goes to another page meanwhile has posted it all the same, and must not find it in the next field.
  pavrin.getGlobalPage().pipeRequest(
    'walls.post.publish',
    requestFor(content, place),
    (_handle, answer) => {
      sent.settle();
      composer?.reset(true);
      if (page === pavrin.getPage()) onPublished?.(answer);
    },
    (_handle, refusal) => {
      SentPosts.end(sent, refusal, composer, () => {
        if (refusal.aiblocked) composer?.reset(false);
        else composer?.togglePosting(false);
        tellWhy(refusal);
      });
    },
  );
}

function requestFor(content: ContentRecord, { isGlobal, wallAccountId = 0 }: Place): Request<'walls.post.publish'> {
  const { contentType: type, poll } = content;
  const attached = attachmentsOf(content);
  return {
    type: type === WallPostType.IMAGE && !attached.imageId ? WallPostType.NORMAL : type,
    global: isGlobal,
    text: wordsOf(content),
    wallAccountId,
    ...attached,
    ...poll,
  };
}

function tellWhy(refusal: Refusal<'walls.post.publish'>): void {
  const { aiblocked, missingPerm, errorText = '', errorHeader } = refusal;
  if (aiblocked) showPictureNotAllowedPopup(errorText, errorHeader);
  else if (missingPerm && errorText) {
    showAlert(errorText, undefined, undefined, () => consent.current?.openTeskuLiteOverlay(2926, true));
  } else handleError(`Could not publish post ${errorText}`);
}
