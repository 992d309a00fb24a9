import { ChatMessageState, ChatMessageType } from '../../../contract/codes/chat.ts';
import type { LinkCommand } from '../../../contract/linkCommands.ts';
import type { Msg, SendMsg } from '../../../contract/one2one.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { $, $new, type Elements } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { filterHTML } from '../../framework/dom/safeText.ts';
import type { Group } from '../../framework/lists/ListItem.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { LinkButtonUtil } from '../../players/links/LinkButtonUtil.ts';
import type { PiluTile } from '../pilus/PiluTile.ts';
import { type MessageContent, ownContent, receivedContent, type SentGift, type SentVideo } from './MessageContent.ts';

const { TEXT, IMAGE, VIDEO, USERVIDEO, LOOK, PILU } = ChatMessageType;
const { UNSEEN, UNREAD, READ, HIDDEN_AUTOTIMEOUT, HIDDEN_CONSENT_WITHDRAWN } = ChatMessageState;

/** What players make themselves: its writer may delete it, its reader report it. */
const USER_CONTENT: readonly ChatMessageType[] = [TEXT, VIDEO, USERVIDEO, IMAGE, LOOK];

/** Without words of their own these show the text whose number is their content. */
const TEXT_BY_NUMBER: readonly ChatMessageType[] = [
  TEXT,
  ChatMessageType.VERIFICATION,
  ChatMessageType.VERIFICATION_FAILED,
  ChatMessageType.APN_MESSAGE,
];
const DELETED_LUMT = 1204;

/** Creature messages of an earlier form have higher numbers. They all show the first creature. */
const LAST_CREATURE = 900;

/** One message of a chat between two or in a group: received, or written here and perhaps still on its way. */
export class ChatMsg {
  readonly #content: MessageContent;
  readonly #group: Group;

  private constructor(content: MessageContent) {
    this.#content = content;
    this.#group = { groupName: 'type', groupId: content.type };
  }

  static createFromItemData(record: Msg): ChatMsg {
    return new ChatMsg(receivedContent(record));
  }

  // Messages to be sent, to an account or a group

  static createFromRawText(to: number, text: string, chatGroupId = 0): ChatMsg {
    return new ChatMsg(ownContent(TEXT, to, { text, chatGroupId }));
  }

  static createFromVideo(to: number, { key, id, thumb }: SentVideo, chatGroupId = 0): ChatMsg {
    return new ChatMsg(ownContent(USERVIDEO, to, { videoKey: key, contentId: id, contentId2: thumb, chatGroupId }));
  }

  static createFromImageId(to: number, imageId: number | string, chatGroupId = 0): ChatMsg {
    return new ChatMsg(ownContent(IMAGE, to, { contentId: Math.trunc(Number(imageId)), chatGroupId }));
  }

  /** With a price, be it 0, the creature's rest was bought out. */
  static createFromPiluItemData(to: number, tile: PiluTile, clientPrice: number | null = null): ChatMsg {
    const contentId = tile.getPiluItemData().getContentId();
    const isBuyout = clientPrice !== null;
    return new ChatMsg(ownContent(PILU, to, { contentId, isBuyout, diamondPrice: clientPrice ?? 0, tile }));
  }

  static createFromFriendRequest(to: number): ChatMsg {
    return new ChatMsg(ownContent(ChatMessageType.FRIEND_REQUEST, to));
  }

  static createFromGiftItem(gift: SentGift, to: number): ChatMsg {
    const prices = { diamondPrice: gift.getDiamondPrice(), sapphirePrice: gift.getSapphirePrice() };
    const contentId = gift.getAvatarItemId();
    return new ChatMsg(ownContent(ChatMessageType.GIFT, to, { contentId, contentId2: 0, ...prices }));
  }

  static createFromAvatarString(to: number, contentString: string, chatGroupId = 0): ChatMsg {
    return new ChatMsg(ownContent(LOOK, to, { contentString, chatGroupId }));
  }

  // Which message, and when

  getId(): number | string | null {
    return this.#content.id;
  }

  setId(id: number | string): void {
    this.#content.id = id;
  }

  isCommittedToServer(): boolean {
    return this.getId() !== null;
  }

  getSListId(): number | string {
    return this.#content.listId;
  }

  /** Ties together all messages that began as the same type. */
  getGroup(): Group {
    return this.#group;
  }

  getTimestamp(): number | null {
    return this.#content.timestamp;
  }

  // Who with

  /** An account, or in a message that was written here to a group that group. */
  getToRecepientId(): number {
    return this.#content.to;
  }

  getSenderAccountId(): number {
    return this.#content.from;
  }

  /** Whose chat it came from: a group or an account. */
  getFromRecepientId(): number {
    return this.isGroupChatMsg() ? this.getChatGroupId() : this.#content.from;
  }

  /** The friend bar's entry that it belongs to: "g" and the group's number, or the sender's. */
  getItemListId(): string | number {
    return this.isGroupChatMsg() ? `g${this.getChatGroupId()}` : this.#content.from;
  }

  isForMe(): boolean {
    const me = ClientContext.get();
    return !me.isOwnAccount(this.#content.from) && (this.isGroupChatMsg() || me.isOwnAccount(this.#content.to));
  }

  isGroupChatMsg(): boolean {
    return this.getChatGroupId() > 0;
  }

  getChatGroupId(): number {
    return this.#content.chatGroupId;
  }

  setAsGroupChatMsg(chatGroupId: number): void {
    this.#content.chatGroupId = chatGroupId;
  }

  // What it says

  getMsgType(): ChatMessageType {
    return this.#content.type;
  }

  /** As it was written. */
  getRawText(): string | null {
    return this.#content.text;
  }

  /** What a bubble shows, as markup in which the words stand as they were written. */
  getText(): string {
    const { type, text, contentId } = this.#content;
    if (this.isDeleted()) return Lumt.get(DELETED_LUMT);
    if (text) return filterHTML(text);
    const isNumbered =
      type === ChatMessageType.TESKU_INSTAGRAM || (TEXT_BY_NUMBER.includes(type) && Number(contentId) > 0);
    return isNumbered ? filterHTML(Lumt.get(Number(contentId))) : '';
  }

  hasText(): boolean {
    return Boolean(this.#content.text) || this.isDeleted();
  }

  /** What it means depends on the type: a picture, a video, a creature, an item, a level reward, a text. */
  getContentId(): number | null {
    return this.#content.contentId;
  }

  setContentId(contentId: number): void {
    this.#content.contentId = contentId;
  }

  getContentId2(): number | null {
    return this.#content.contentId2;
  }

  /** A look, as JSON text. */
  getContentString(): string | null {
    return this.#content.contentString;
  }

  getYoutubeId(): string | null {
    return this.#content.videoKey;
  }

  getVideoKey(): string | null {
    return this.getYoutubeId();
  }

  getVideoId(): number | null {
    return this.getContentId();
  }

  getVideoThumb(): number | null {
    return this.getContentId2();
  }

  /** The room that a picture was taken of, else 0. */
  getRoomId(): number {
    return this.#content.roomId;
  }

  setRoomId(roomId: number): void {
    this.#content.roomId = roomId;
  }

  /** How many diamonds or sapphires it brings. */
  getPayoutCurrency(): number {
    return this.#content.payoutCurrency;
  }

  getScheduledMessageId(): number {
    return this.#content.scheduledMessageId;
  }

  getExternalTrackingUrlMessageViewed(): string | null {
    return this.#content.viewedTrackingUrl;
  }

  setExternalTrackingUrlMessageViewed(url: string | null): void {
    this.#content.viewedTrackingUrl = url;
  }

  // What kind it is

  isPokeOrPilu(): boolean {
    return this.#content.type === PILU;
  }

  isPayoutCurrency(): boolean {
    const { PAYOUT_CURRENCY_DIAMONDS, PAYOUT_CURRENCY_SAPPHIRES } = ChatMessageType;
    return this.#content.type === PAYOUT_CURRENCY_DIAMONDS || this.#content.type === PAYOUT_CURRENCY_SAPPHIRES;
  }

  isFriendAcceptedResponse(): boolean {
    return this.#content.type === ChatMessageType.FRIEND_ACCEPTED;
  }

  isUserContent(): boolean {
    return !this.isDeleted() && USER_CONTENT.includes(this.#content.type);
  }

  // Seen, read, used

  isUnseen(): boolean {
    return this.#content.state === UNSEEN;
  }

  isUnreadMsg(): boolean {
    return this.#content.state === UNSEEN || this.#content.state === UNREAD;
  }

  /** The server withholds what it shows for a while. */
  isHiddenAutoTimeout(): boolean {
    return this.#content.state === HIDDEN_AUTOTIMEOUT;
  }

  /** A consent was taken back: nothing of it is shown. */
  isHidden(): boolean {
    return this.#content.state === HIDDEN_CONSENT_WITHDRAWN;
  }

  markAsSeen(): void {
    if (this.isUnseen()) this.#content.state = UNREAD;
  }

  markAsRead(): void {
    this.#content.state = READ;
  }

  isPokeUnclaimed(): boolean {
    return this.isUnreadMsg();
  }

  isPayoutCurrencyUnclaimed(): boolean {
    return this.isUnreadMsg();
  }

  /** A withheld picture or video is shown as a text. */
  setOverrideMessageTypeAutoTimeout(): void {
    this.#content.type = TEXT;
  }

  /** A friend request that was answered, a gift that was opened. */
  isUsed(): boolean {
    return this.#content.isUsed;
  }

  setIsUsed(isUsed: boolean): void {
    this.#content.isUsed = isUsed;
  }

  // Creatures

  /** Null for all other messages. */
  getPiluTypeId(): number | null {
    const contentId = this.getContentId();
    if (!this.isPokeOrPilu() || contentId === null) return null;
    return contentId > LAST_CREATURE ? 1 : contentId;
  }

  /** What its reader gains when it is first shown. */
  getPiluPoints(): number {
    return this.isPokeOrPilu() && this.isPokeUnclaimed() ? this.#content.piluPoints : 0;
  }

  /** The creature's rest was bought out, to send it at once. */
  isBuyoutPoke(): boolean {
    return this.#content.isBuyout;
  }

  getBuyoutPrice(): number {
    return this.getClientDiamondPrice();
  }

  /** The tile that the creature was sent from. */
  getInitiatingPiluView(): PiluTile | null {
    return this.#content.tile;
  }

  // What was taken for it when it was sent, and comes back when it is refused

  getClientDiamondPrice(): number {
    return this.#content.diamondPrice;
  }

  getClientSapphirePrice(): number {
    return this.#content.sapphirePrice;
  }

  // Deleting and reporting

  isDeleted(): boolean {
    return this.#content.deletedTimestamp > 0;
  }

  /** The server has deleted it: nothing of its content stays. */
  setIsDeleted(): void {
    Object.assign(this.#content, { deletedTimestamp: Date.now(), type: TEXT, videoKey: null, contentId: null });
  }

  /** Its writer may do so. */
  isDeletable(): boolean {
    return this.isUserContent() && this.isCommittedToServer();
  }

  isReportable(): boolean {
    return this.isUserContent() && !this.isHidden() && !this.isHiddenAutoTimeout();
  }

  // The button that the server may have given it

  setLinkButtonInfo(buttonText: string, buttonUrl: LinkCommand | null, scheduledMessageId = 0): void {
    Object.assign(this.#content, { buttonText, buttonUrl, scheduledMessageId });
  }

  hasLinkButton(): boolean {
    return this.#content.buttonText !== '';
  }

  appendLinkButton(container: Elements): void {
    if (!this.hasLinkButton()) return;
    const { buttonText, buttonUrl, scheduledMessageId } = this.#content;
    const $button = $new('button', 'skyButton').on('click', (event) => {
      event.stopPropagation(); // the bubble around it may do something else
      LinkButtonUtil.click(buttonUrl, 'CHAT_MESSAGE_LINK_CLICK', scheduledMessageId);
    });
    insertInertMarkup($button, buttonText);
    $(container).append($new('div', 'one2one-skyButtonCenter').append($button));
  }

  // Sending

  getPipeParams(): SendMsg {
    const { type, to, tile, roomId } = this.#content;
    return {
      type,
      text: this.getRawText(),
      contentId: this.getContentId(),
      contentId2: this.getContentId2(),
      videoKey: this.getVideoKey(),
      clientDiamondPrice: this.getClientDiamondPrice(),
      clientSapphirePrice: this.getClientSapphirePrice(),
      contentString: this.getContentString(),
      ...(tile && { piluTypeId: tile.getPiluItemData().getPiluType().getTypeId() }),
      ...(this.isGroupChatMsg() ? { chatGroupId: to, toAccountId: 0 } : { toAccountId: to }),
      ...(roomId !== 0 && { roomId }),
    };
  }
}
