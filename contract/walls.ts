import type { AccountRecord } from './accounts.ts';
import type { LikeContentType, PollType, WallPostType } from './codes/walls.ts';
import type { LinkCommand } from './linkCommands.ts';

/** An answer of a poll: words, an uploaded picture or a look. */
export interface PollOptionRecord {
  /** The words, or a look as JSON text. */
  str: string;
  /** Above 0: the answer is this picture. */
  imageId: number;
  votes: number;
}

export interface PostRecord {
  id: number;
  owner: AccountRecord;
  /** The post is shown as the copy that this player has shared. */
  sharer?: AccountRecord;
  /** On whose wall it was written. */
  toAccount?: AccountRecord;
  /** For everyone, not only for friends. */
  global: boolean;
  /** Unix seconds. */
  createdTimestamp: number;
  /** As it was typed. */
  text: string;
  likes: number;
  sharedCount: number;
  commentCount: number;
  /** A look, as JSON text. */
  contentString?: string;
  youtubeId?: string;
  /** A film of a player, its key and the picture that stands for it. */
  videoId?: number;
  videoKey?: string;
  videoThumb?: string;
  imageId?: number;
  /** The room that the picture shows; 0: none. */
  r: number;
  pollType: PollType;
  options?: PollOptionRecord[];
  /** Nobody can vote any more. */
  closed: boolean;
  /** Who has voted for what stays secret. */
  noSeeWho: boolean;
  /** Unix seconds; 0: never. */
  tsVotingEnd: number;
  orgPostId: number;
  /** Held back: walls leave it out. */
  quarantined: boolean;
  buttonText?: string;
  buttonUrl?: LinkCommand;
  /** Above 0: an ad, whose views are counted. */
  scheduledWallpostId: number;
  tagCount: number;
  tagLine: string;
  externalTrackingUrlPostViewed?: string;
  /** A sponsored film: its addresses for phones and for others, its ad, where a press leads, and its picture. */
  jw320?: string;
  jw768?: string;
  vast?: string;
  redir?: string;
  thumbnail?: string;
}

/** A post as one player sees it. */
export interface ShownPost {
  post: PostRecord;
  /** The player has not liked it yet. */
  likeable: boolean;
  /** The player may share it, and has not done so. */
  shareable: boolean;
  /** One of the two has blocked the other. */
  blocked: boolean;
  /** The answer that the player has chosen; -1: none. */
  voted: number;
}

export interface CommentRecord {
  id: number;
  postId: number;
  type: WallPostType;
  owner: AccountRecord;
  /** As it was typed. */
  text: string;
  /** Unix seconds. */
  createdTimestamp: number;
  editedTimestamp: number;
  imageId?: number;
  /** The room that the picture shows. */
  rid?: number;
  youtubeId?: string;
  videoId?: number;
  videoKey?: string;
  videoThumb?: string;
  /** A look, as JSON text. */
  contentString?: string;
  likes: number;
  quarantined: boolean;
  tagCount: number;
  tagLine: string;
}

/** A comment as one player sees it. */
export interface ShownComment {
  comment: CommentRecord;
  likeable: boolean;
  blocked: boolean;
}

/** A page of an account list. */
interface ListRequest {
  /** Rows that are there already, and rows that are wanted. */
  index: number;
  amount: number;
  contentId: number;
}

interface ListAnswer {
  list: AccountRecord[];
}

export interface WallMessages {
  'likes.list.get': { request: ListRequest & { contentTypeId: LikeContentType }; answer: ListAnswer };
  'walls.sharers.get': { request: ListRequest & { contentTypeId: null }; answer: ListAnswer };
  'friendship.list.get': { request: ListRequest & { contentTypeId: null }; answer: ListAnswer };
  /** `contentId2` is a comment; null: the post itself. */
  'walls.tagged.accounts': {
    request: ListRequest & { contentTypeId: null; contentId2: number | null };
    answer: ListAnswer;
  };
  /** `contentId2` is an answer of the poll; null: all. */
  'voters.list.get': { request: ListRequest & { contentTypeId: null; contentId2: number | null }; answer: ListAnswer };
  /** Who can be tagged. */
  'walls.tag.accounts': {
    request: ListRequest & {
      contentTypeId: null;
      /** 0: a new post. */
      postId: number;
      /** Null: a post. -1: still being written. */
      commentId: number | null;
      searchParam?: string;
      /** On whose wall the post will stand. */
      profileId?: number;
    };
    answer: ListAnswer;
  };
  'walls.tagged.accountids': {
    request: { postId: number; commentId: number | null };
    answer: { accountIds: number[] };
  };
  'walls.tag.save': {
    request: { postId: number; commentId: number | null; taggedAccounts: number[] };
    answer: { tagLine: string; tagCount: number };
  };
}

export interface WallPushes {}
