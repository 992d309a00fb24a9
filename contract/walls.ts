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

/** Asks for a page of one of the lists that tell who it was. */
export interface AccountListRequest {
  /** Rows that are there already, and rows that are wanted. */
  index: number;
  amount: number;
  /** The post, comment or account that the list belongs to. */
  contentId: number;
  /** Likes alone belong to different things. */
  contentTypeId: LikeContentType | null;
  /** Of the tagged: a comment, null for the post itself. Of the voters: an answer of the poll, null for all. */
  contentId2?: number | null;
  /** Whoever can be tagged, is asked for the post (0: a new one) and the comment (null: none, -1: still being written). */
  postId?: number;
  commentId?: number | null;
  searchParam?: string;
  /** On whose wall the post will stand. */
  profileId?: number;
}

interface AccountList {
  request: AccountListRequest;
  answer: { list: AccountRecord[] };
}

export interface AccountListMessages {
  'likes.list.get': AccountList;
  'walls.sharers.get': AccountList;
  'friendship.list.get': AccountList;
  'walls.tagged.accounts': AccountList;
  'voters.list.get': AccountList;
  /** Who can be tagged. */
  'walls.tag.accounts': AccountList;
}

export interface WallMessages extends AccountListMessages {
  /** `commentId` is null for the post itself. */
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
