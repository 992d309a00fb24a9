import type { NotificationType } from '../../../contract/codes/chat.ts';
import type { Notification as NotificationRecord } from '../../../contract/notifications.ts';

/** Something that others did and that concerns the player. */
export class Notification {
  readonly #record: NotificationRecord;

  static newFromJso(record: NotificationRecord): Notification {
    return new Notification(record);
  }

  private constructor(record: NotificationRecord) {
    this.#record = record;
  }

  getNotificationId(): number {
    return this.#record.id;
  }

  getAccountId(): number {
    return this.#record.accountId;
  }

  getOtherAccountId(): number {
    return this.#record.otherAccountId;
  }

  getNotificationType(): NotificationType {
    return this.#record.type;
  }

  /** The post; of a sale the thing that was sold. */
  getRefId1(): number {
    return this.#record.referrerId;
  }

  /** The comment. */
  getRefId2(): number {
    return this.#record.referrerId2;
  }

  /** Through whose share the post is seen. */
  getRefId3(): number {
    return this.#record.referrerId3;
  }

  getImageId(): number {
    return this.#record.imageId;
  }

  getTimestamp(): number {
    return this.#record.timestamp;
  }

  /** Markup that may hold words of players. */
  getText(): string {
    return this.#record.text;
  }

  /** Kind of the post. */
  getReferrerType(): number {
    return this.#record.referrerType;
  }

  getContentString(): string {
    return this.#record.contentString;
  }

  /** Key of the film that a player has put into the post. */
  getVideoKey(): string | undefined {
    return this.#record.videoKey;
  }

  getVideoThumbnail(): number {
    return Number(this.#record.videoThumb) || 0;
  }

  getLookJson(): string {
    return this.#record.contentString2;
  }
}
