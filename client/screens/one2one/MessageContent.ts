import { ChatMessageState, type ChatMessageType } from '../../../contract/codes/chat.ts';
import type { LinkCommand } from '../../../contract/linkCommands.ts';
import type { Msg } from '../../../contract/one2one.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import type { PiluTile } from '../pilus/PiluTile.ts';

/** Everything that a message may carry. */
export interface MessageContent {
  type: ChatMessageType;
  /** Null until the realm has the message. */
  id: number | string | null;
  /** Id in the list of the chat. It stays when the message gets its own. */
  readonly listId: number | string;
  /** An account, or in a message that was written here to a group that group. */
  readonly to: number;
  readonly from: number;
  /** 0 between two players. */
  chatGroupId: number;
  /** Unix seconds. */
  readonly timestamp: number | null;
  state: ChatMessageState;
  isUsed: boolean;
  deletedTimestamp: number;

  readonly text: string | null;
  /** Of a YouTube clip, or the key of a player's video. */
  videoKey: string | null;
  contentId: number | null;
  readonly contentId2: number | null;
  readonly contentString: string | null;
  /** The room that a picture was taken of, else 0. */
  roomId: number;

  readonly piluPoints: number;
  readonly payoutCurrency: number;
  /** The creature's rest was bought out, to send it at once. */
  readonly isBuyout: boolean;
  /** What was taken for it here, and comes back when it is refused. */
  readonly diamondPrice: number;
  readonly sapphirePrice: number;
  readonly tile: PiluTile | null;

  buttonText: string;
  buttonUrl: LinkCommand | null;
  scheduledMessageId: number;
  viewedTrackingUrl: string | null;
}

/** A video from the players' library. */
export interface SentVideo {
  key: string;
  id: number;
  thumb: number;
}

/** A gift on its way. */
export interface SentGift {
  getAvatarItemId(): number;
  getDiamondPrice(): number;
  getSapphirePrice(): number;
}

const NOTHING = {
  id: null,
  chatGroupId: 0,
  timestamp: null,
  isUsed: false,
  deletedTimestamp: 0,
  text: null,
  videoKey: null,
  contentId: null,
  contentId2: null,
  contentString: null,
  roomId: 0,
  piluPoints: 0,
  payoutCurrency: 0,
  isBuyout: false,
  diamondPrice: 0,
  sapphirePrice: 0,
  tile: null,
  buttonText: '',
  buttonUrl: null,
  scheduledMessageId: 0,
  viewedTrackingUrl: null,
};

export const receivedContent = (record: Msg): MessageContent => ({
  ...NOTHING,
  id: record.id,
  listId: record.id,
  type: record.type,
  to: record.toAccountId,
  from: record.fromAccountId,
  chatGroupId: record.chatGroupId ?? 0,
  timestamp: record.created,
  state: record.status,
  isUsed: Boolean(record.isUsed),
  deletedTimestamp: record.deletedTs ?? 0,
  text: record.text,
  videoKey: record.youtubeId || record.videoKey || null,
  contentId: record.contentId ?? null,
  contentId2: record.contentId2 ?? null,
  contentString: record.contentString ?? null,
  roomId: record.rid ?? 0,
  piluPoints: record.piluPoints ?? 0,
  payoutCurrency: record.payoutCurrency ?? 0,
  buttonText: record.buttonText ?? '',
  buttonUrl: record.buttonUrl ?? null,
  scheduledMessageId: record.scheduledMessageId ?? 0,
  viewedTrackingUrl: record.externalTrackingUrlMessageViewed || null,
});

let lastListId = 0;

/** Of a message of the player's own, which nobody has but this client. */
export function ownContent(type: ChatMessageType, to: number, more: Partial<MessageContent> = {}): MessageContent {
  lastListId = Math.max(Date.now(), lastListId + 1); // two within the same ms are two rows
  const from = ClientContext.get().getAccountId();
  return { ...NOTHING, type, to, from, listId: lastListId, state: ChatMessageState.READ, ...more };
}
