import type { AccountRecord, Flag } from './accounts.ts';
import type { DiscoveryPageItemType, LikeContentType, PollType, WallPostType } from './codes/walls.ts';
import type { LinkCommand } from './linkCommands.ts';
import type { Ignored } from './message.ts';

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

/** What somebody has written besides the words, in a post or a comment. What isn't there is null. */
interface Attachments {
  imageId: number | null;
  /** A film of a player. */
  videoId: number | null;
  /** A look, as JSON text. */
  contentString: string | null;
  taggedAccounts: number[];
  /** The room that the picture shows. */
  roomId?: number;
}

export interface NewPost extends Attachments {
  type: WallPostType;
  global: boolean;
  text: string;
  /** On whose wall; 0: on none. */
  wallAccountId: number;
  pollType?: PollType;
  /** Words, or ids of pictures and looks as JSON text. */
  pollOptions?: (string | number)[];
}

export interface NewComment extends Attachments {
  postId: number;
  shareAccountId: number;
  /** Always 1: what is attached says more. */
  type: WallPostType;
  text: string;
  videoKey: string | null;
}

/** Why something was not published, and in which way the client tells. */
interface NotPublished {
  /** The filter has stopped a post. */
  aiblocked?: boolean;
  /** The filter has stopped a comment. */
  textblocked?: boolean;
  /** Somebody has to agree first. */
  missingPerm?: boolean;
  errorHeader?: string;
}

/** What a wall shows besides posts of players: a question to the player, a banner, or a post. */
export type Special =
  | {
      t: 'feedback';
      id: number;
      /** Markup. */
      q: string;
      /** A picture. */
      g?: number;
      /** Answered with words, with one of five faces, or with one of the options. */
      a: 1 | 2 | 3;
      o?: { t: string; i: number }[];
    }
  | { t: 'banner'; id: number; url: LinkCommand; evt?: string; keyw320: number; keyw768: number }
  | (ShownPost & { t: 'post' });

interface WallPage {
  posts: ShownPost[];
  special?: Special;
}

/** A tile of the discovery page; which field means what depends on its type. */
export interface TileRecord {
  t: DiscoveryPageItemType;
  i: number;
  s: number;
  cs: string;
  a: number;
  co: Flag;
}

export interface SectionRecord {
  id: number;
  /** Null alone is the end. */
  i: (TileRecord | null)[];
}

/** What moderators add when they delete what others have written. */
interface ModeratorsDelete {
  isModeratorDelete?: boolean;
  reason?: number | null;
  accountId?: number;
}

/** Letters in a post or a comment. */
export const LONGEST_WORDS = 20_000;

export interface WallMessages extends AccountListMessages {
  /** Newest first; held-back posts count. */
  'walls.global.view': { request: { index: number; amount: number; hashTag: string | null }; answer: WallPage };
  'walls.friend.view': { request: { index: number; amount: number }; answer: WallPage };
  'walls.profile.view': { request: { index: number; amount: number; profileOwner: number }; answer: WallPage };
  'walls.disco.view': {
    request: { index: number; amount: number; hashTag: string | null; reload: boolean };
    answer: { sections: SectionRecord[] };
  };

  'walls.post.publish': { request: NewPost; answer: { post: ShownPost }; refusal: NotPublished };
  /** `shareAccountId` names the copy that is meant; 0: the post itself. */
  'walls.post.get': { request: { postId: number; shareAccountId: number }; answer: { post: ShownPost } };
  /** The page hears of all that happens to this post, and no longer of the one before. */
  'walls.post.subscribe': { request: { postId: number }; answer: Ignored };
  'walls.post.like': { request: { id: number; shareAccountId: number }; answer: { likes: number } };
  'walls.post.likedelete': { request: { id: number; shareAccountId: number }; answer: { likes: number } };
  'walls.post.share': { request: { id: number }; answer: { shares: number } };
  'walls.post.sharedelete': { request: { id: number }; answer: { shares: number } };
  'walls.post.delete': { request: { id: number } & ModeratorsDelete; answer: Ignored };
  'walls.post.vote': { request: { postId: number; optionId: number; shareAccountId: number }; answer: Ignored };

  /** Oldest first. */
  'walls.post.getallcomments': {
    request: { index: number; amount: number; postId: number };
    answer: { comments: ShownComment[] };
  };
  'walls.comment.add': {
    request: NewComment;
    answer: { comment: ShownComment; commentCount: number };
    refusal: NotPublished;
  };
  'walls.comment.like': { request: { id: number; postId: number }; answer: { likes: number } };
  'walls.comment.likedelete': { request: { id: number; postId: number }; answer: { likes: number } };
  'walls.comment.delete': {
    request: { id: number; postId: number } & ModeratorsDelete;
    answer: { commentCount: number };
  };

  /** `commentId` is null for the post itself. */
  'walls.tagged.accountids': {
    request: { postId: number; commentId: number | null };
    answer: { accountIds: number[] };
  };
  'walls.tag.save': {
    request: { postId: number; commentId: number | null; taggedAccounts: number[] };
    answer: { tagLine: string; tagCount: number };
  };

  /** Answers a question of a wall: words, 1 to 5, or the id of an option. */
  'walls.feedback.submit': { request: { id: number; a: string | number }; answer: Ignored };
}

/** A change that shows on every copy of a post. */
export type PostChange =
  | { action: 'post.comment' | 'comment.delete'; commentCount: number }
  | { action: 'post.like'; likes: number }
  | { action: 'post.share'; shares: number }
  | { action: 'post.tag'; tagCount: number; tagLine: string }
  | { action: 'post.vote'; option: number };

interface Block {
  action: 'user.blocked';
  blockedAccountId: number;
}

/** A change that an opened post shows. */
export type OpenedPostChange =
  | Exclude<PostChange, { commentCount: number }>
  | { action: 'comment.add'; commentCount: number; comment: ShownComment }
  | { action: 'comment.delete'; commentId: number; commentCount: number }
  | { action: 'comment.like'; commentId: number; likes: number }
  | { action: 'comment.tag'; commentId: number; tagCount: number; tagLine: string }
  | Block;

export interface WallPushes {
  /** To global walls, and to the friends' walls of the author's friends. */
  'walls.global.newpost': { post: ShownPost };
  'walls.profile.newpost': { post: ShownPost };
  'walls.stats.update': { postId: number } & PostChange;
  /** Names no post: it is the one that the page has subscribed to last. */
  'walls.postview.update': OpenedPostChange;
  'walls.user.blocked': Block;
}
