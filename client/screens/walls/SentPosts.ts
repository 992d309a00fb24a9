import { SystemErrorType } from '../../../contract/codes/startUp.ts';
import type { ErrorBody } from '../../../contract/packets.ts';
import type { CommentRecord, PostRecord } from '../../../contract/walls.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { type Sent, SentWords } from '../../framework/util/SentWords.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import type { Composer } from '../composer/Composer.ts';
import { ContentDraft } from '../composer/ContentDraft.ts';
import type { ContentRecord } from '../composer/ContentRecord.ts';
import { attachmentsOf, wordsOf } from './contentToSend.ts';

/** Among so many of the player's newest posts one that was just sent can be found. */
const NEWEST = 20;
const ALL_COMMENTS = 9999;

type Written = PostRecord | CommentRecord;

const sent = new SentWords<ContentRecord>('sent_posts');

/** Posts and comments on their way to a wall. */
export class SentPosts {
  /** What an earlier run has sent without an answer is on its wall, or stands in its field again. */
  static init(onSuccess: () => void): void {
    for (const left of sent.getLeft()) {
      ContentDraft.of(left.words.postId).post(left.words, (_content, composer) => {
        SentPosts.#find(left, composer, () => composer.togglePosting(false));
      });
    }
    onSuccess();
  }

  static send(content: ContentRecord): Sent<ContentRecord> {
    return sent.send(content);
  }

  /** It was refused, or had no answer in time: then it may be published all the same. `onLost` is called where it is not. */
  static end(
    post: Sent<ContentRecord>,
    { errorType }: Pick<ErrorBody, 'errorType'>,
    composer: Composer | undefined,
    onLost: () => void,
  ): void {
    if (errorType === SystemErrorType.ERROR_REQUEST_TIMEOUT) {
      SentPosts.#find(post, composer, onLost);
      return;
    }
    post.settle();
    onLost();
  }

  /** Looks for it on its wall. Where nobody can say it counts as lost: rather twice than never. */
  static #find(post: Sent<ContentRecord>, composer: Composer | undefined, onLost: () => void): void {
    const end = (written: readonly Written[]) => {
      post.settle();
      if (written.some((one) => isIt(post, one))) composer?.reset(true);
      else onLost();
    };
    const fail = () => {
      end([]);
      return true;
    };
    const page = pavrin.getGlobalPage();
    const { postId } = post.words;
    if (postId === 0) {
      const newest = { index: 0, amount: NEWEST, profileOwner: ClientContext.get().getAccountId() };
      page.pipeRequest('walls.profile.view', newest, (_handle, { posts }) => end(posts.map((one) => one.post)), fail);
    } else {
      const all = { index: 0, amount: ALL_COMMENTS, postId };
      page.pipeRequest(
        'walls.post.getallcomments',
        all,
        (_handle, { comments }) => end(comments.map((one) => one.comment)),
        fail,
      );
    }
  }
}

function isIt({ words: content, canBeFrom }: Sent<ContentRecord>, written: Written): boolean {
  const { imageId, videoId, contentString } = attachmentsOf(content);
  return (
    ClientContext.get().isOwnAccount(written.owner.accountId) &&
    canBeFrom(written.createdTimestamp) &&
    written.text === wordsOf(content) &&
    (written.imageId ?? null) === imageId &&
    (written.videoId ?? null) === videoId &&
    (written.contentString ?? null) === contentString
  );
}
