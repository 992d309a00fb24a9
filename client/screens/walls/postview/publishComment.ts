import { WallPostType } from '../../../../contract/codes/walls.ts';
import type { Answer, Refusal } from '../../../../contract/messages.ts';
import type { Composer } from '../../composer/Composer.ts';
import type { ContentRecord } from '../../composer/ContentRecord.ts';
import { consent } from '../../consent/slot.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { showPictureNotAllowedPopup } from '../../../players/image/showPictureNotAllowedPopup.ts';
import { attachmentsOf, wordsOf } from '../contentToSend.ts';
import { SentPosts } from '../SentPosts.ts';

/** Sends a comment. Only what the filter has stopped is gone from the field; all else can be sent once more. */
export function publishComment(
  content: ContentRecord,
  shareAccountId: number,
  composer: Composer,
  onPublished: (answer: Answer<'walls.comment.add'>) => void,
): void {
  const { postId, media } = content;
  const sent = SentPosts.send(content);
  // "Back" changes the page below a post, and the field waits for the answer.
  pavrin.getGlobalPage().pipeRequest(
    'walls.comment.add',
    {
      postId,
      shareAccountId,
      type: WallPostType.NORMAL,
      text: wordsOf(content),
      videoKey: typeof media === 'object' ? media.key : null,
      ...attachmentsOf(content),
    },
    (_handle, answer) => {
      sent.settle();
      composer.reset(true);
      onPublished(answer);
    },
    (_handle, refusal) => {
      SentPosts.end(sent, refusal, composer, () => {
        if (refusal.aiblocked || refusal.textblocked) composer.reset(false);
        else composer.togglePosting(false);
        tellWhy(refusal);
      });
    },
  );
}

function tellWhy(refusal: Refusal<'walls.comment.add'>): void {
  const { isCustom, aiblocked, textblocked, missingPerm, errorText = '', errorHeader } = refusal;
  if (!isCustom) return; // the line tells of what went wrong there
  if (aiblocked || textblocked) showPictureNotAllowedPopup(errorText, errorHeader);
  else if (missingPerm && errorText) {
    showAlert(errorText, undefined, undefined, () => consent.current?.openTeskuLiteOverlay(2926, true));
  } else tellRefusal(refusal);
}
