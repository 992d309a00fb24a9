import { WallPostType } from '../../../contract/codes/walls.ts';
import type { MediaContent, SavedMedia } from '../creationflows/MediaFlow.ts';
import type { Poll } from '../creationflows/PollFieldController.ts';
import type { Draft } from '../../framework/util/StorageController.ts';

/** What somebody is writing: a post or a comment. It is kept as a draft, and handed over to be published. */
export interface ContentRecord extends Draft, SavedMedia {
  /** The post that is commented on; 0 for a new post. */
  postId: number;
  /** That of the medium where there is one. */
  contentType: WallPostType;
  text: string;
  media: MediaContent;
  tagLine: string;
  taggedAccounts: number[];
  /** The room that the picture shows. */
  roomId: number | null;
  poll: Poll | null;
}

export const emptyRecord = (postId: number): ContentRecord => ({
  postId,
  contentType: WallPostType.NORMAL,
  text: '',
  media: '',
  tagLine: '',
  taggedAccounts: [],
  roomId: null,
  poll: null,
});

/** What a draft holds for this post; anything else counts as none. */
export function recordOf(draft: Draft | null, postId: number): ContentRecord {
  if (!draft || draft.empty || draft.postId !== postId) return emptyRecord(postId);
  const record = { ...emptyRecord(postId), ...draft };
  if (!record.poll?.pollOptions.length) record.poll = null; // a poll without answers is none
  const isMissing = record.contentType !== WallPostType.NORMAL && !record.media;
  return isMissing ? emptyRecord(postId) : record;
}

export const isSame = (one: ContentRecord, other: ContentRecord): boolean =>
  JSON.stringify(recordOf(one, one.postId)) === JSON.stringify(recordOf(other, other.postId));

/** What came back, with what was written since: words follow each other, of all else there is one. */
export function together(returned: ContentRecord, written: ContentRecord): ContentRecord {
  const text = [returned.text, written.text].filter((words) => words.trim()).join('\n');
  const withMedium = hasMedia(written) ? written : returned;
  const { media, contentType, roomId } = withMedium;
  const { taggedAccounts, tagLine } = written.taggedAccounts.length > 0 ? written : returned;
  return { ...written, text, media, contentType, roomId, taggedAccounts, tagLine, poll: written.poll ?? returned.poll };
}

export const hasMedia = ({ media }: ContentRecord): boolean => Boolean(media);

export const hasWords = ({ text }: ContentRecord): boolean => text.trim() !== '';

/** Something waits in it, be it not enough to post. */
export const isBegun = (record: ContentRecord): boolean =>
  hasWords(record) || hasMedia(record) || record.taggedAccounts.length > 0 || Boolean(record.poll?.pollOptions.length);

const FEWEST_ANSWERS = 2;

interface State {
  isComment: boolean;
  /** The poll part is open, be it empty. */
  isPollOpen?: boolean;
}

/** The one rule by which the post button comes and goes. */
export function isPostable(record: ContentRecord, { isComment, isPollOpen = false }: State): boolean {
  const hasContent = hasWords(record) || hasMedia(record);
  if (isComment) return hasContent || record.taggedAccounts.length > 0;
  const answers = record.poll?.pollOptions.length ?? 0;
  return hasContent && ((!isPollOpen && answers === 0) || answers >= FEWEST_ANSWERS);
}
