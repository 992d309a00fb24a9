import type { NotificationType } from './codes/chat.ts';

/** What others did that concerns the player. Ids that a type doesn't need are 0, texts empty. */
export interface Notification {
  id: number;
  accountId: number;
  /** The other player, whose portrait stands beside it. */
  otherAccountId: number;
  type: NotificationType;
  /** The post. */
  referrerId: number;
  /** The comment. */
  referrerId2: number;
  /** The account through whose share the post is seen. */
  referrerId3: number;
  /** Uploaded picture. */
  imageId: number;
  /** Unix seconds. */
  timestamp: number;
  /** Markup. */
  text: string;
  /** Kind of the post. */
  referrerType: number;
  /** Id of the post's clip; not empty for a look. */
  contentString: string;
  /** The film that a player has put into the post, and which of its pictures stands for it. */
  videoKey?: string;
  videoThumb?: string;
  /** The post's look, as JSON text. */
  contentString2: string;
}

export interface NotificationMessages {
  /** Newest first. */
  'notifications.get': { request: { index: number; amount: number }; answer: { notifications: Notification[] } };
}

export interface NotificationPushes {
  /** How many there are that the player has not seen. Spelt so on the wire. */
  'notification.newnotifcation': { notificationCount: number };
}
