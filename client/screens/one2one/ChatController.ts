import { AccountRelation } from '../../../contract/codes/accounts.ts';
import { ChatMessageType } from '../../../contract/codes/chat.ts';
import type { Pushes } from '../../../contract/messages.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { AccountThumbnailView } from '../../players/accounts/AccountThumbnailView.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { StreamingList } from '../../framework/lists/StreamingList.ts';
import { part } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { triggerExternalTrackingImgUrl } from '../../framework/util/trackingPixel.ts';
import { whenNobodyWrites } from '../../framework/util/writing.ts';
import { ChatMessageDataStore } from './ChatMessageDataStore.ts';
import { APNOverlayController } from '../../players/guides/APNOverlayController.ts';
import { BegunWords } from './BegunWords.ts';
import type { BubbleChat } from './bubbles/Bubble.ts';
import { type BubbleUpdate, ChatHistory } from './ChatHistory.ts';
import { ChatInputController, type InputChat } from './ChatInputController.ts';
import { ChatMsg } from './ChatMsg.ts';
import { ChatMsgController } from './ChatMsgController.ts';
import type { ChatOverlayConfig } from './ChatOverlayConfig.ts';
import type { ChatScreen } from './ChatScreen.ts';
import { explainRefusal } from './explainRefusal.ts';
import { giveBack, takeCreaturePoints, takePayout, takeSendersPoints } from './gains.ts';
import { LastOnlineSign } from './LastOnlineSign.ts';
import { keepWords, returnLostWords } from './sentMessages.ts';
import { chats } from './slot.ts';

const { FRIEND_REQUEST } = ChatMessageType;

/** Messages a page of history. */
const PAGE = 7;
/** So near the newest message, in px, the reader goes along with new ones. */
const FOLLOWS = 25;
const REQUESTS = { groupName: 'type', groupId: FRIEND_REQUEST };
/** Whoever writes so many words wants to hear the answer. */
const REAL_MESSAGE_WORDS = 3;

type ChatList = StreamingList<ChatMsg, BubbleUpdate>;

const showRefused: BubbleUpdate = (bubble) => {
  bubble.removeLoading();
  bubble.setErrorIcon();
};

/** An open chat: what was said, the field below it, and what comes and goes meanwhile. Each chat screen has one. */
export class ChatController implements BubbleChat, InputChat {
  readonly config: ChatOverlayConfig;
  readonly #screen: ChatScreen;
  readonly #$area: ElementSet;
  readonly #$frame: ElementSet;
  readonly #$send: ElementSet;
  /** From here fly the points of creatures that come. Groups have none. */
  readonly #$creaturesFrom: ElementSet | undefined;
  readonly #history: ChatHistory;
  readonly #words: BegunWords;
  readonly #portraits = new Map<number, AccountThumbnailView>();
  readonly #sign: LastOnlineSign | undefined;
  /** Undefined while nobody may write here, unless something was begun before. */
  #input: ChatInputController | undefined;
  /** Says why nobody may write here. */
  #$closed: ElementSet | undefined;
  #list: ChatList | undefined;
  /** What the server does not have yet, and whether it was refused. */
  readonly #unsent = new Map<ChatMsg, boolean>();
  #isClosed = false;

  /** `$area` holds the list and the row to write in. */
  constructor($area: ElementSet, screen: ChatScreen, config: ChatOverlayConfig, $creaturesFrom?: ElementSet) {
    this.config = config;
    this.#screen = screen;
    this.#$area = $area;
    this.#$frame = part($area, '.chatFrame');
    this.#$creaturesFrom = $creaturesFrom;
    this.#$send = part($area, '.sendBtn').on('click', () => this.#input?.sendMessage());
    if (config.usesLastSeenOnline) this.#sign = new LastOnlineSign(screen.getLastOnlineContainer$());
    this.#history = new ChatHistory(config, this.#recepient, {
      getUnsent: () => [...this.#unsent.keys()].toReversed(),
      onUnread: (messages, show) => this.#showUnread(messages, show),
      onMixed: () => {
        if (!this.#isClosed) this.#list?.reset(true);
      },
      onFirstPage: (partner) => {
        if (this.#isClosed) return;
        if (partner) this.#sign?.show(partner.getLastSeenOnlineText());
        if (this.#history.isBlocked() || this.#history.isDeleted()) this.#showBlocked();
      },
    });
    this.#words = BegunWords.of(this.#recepient);
    this.#input = new ChatInputController(this.#$frame, this, this.#words, false);
  }

  get #recepient() {
    return { id: this.#screen.getRecepientId(), isGroup: this.#screen.isGroupChat() };
  }

  // From opening to closing

  /** The screen stands in its place: reads the chat. */
  onReady(): void {
    if (this.#isClosed) return;
    const { id, isGroup } = this.#recepient;
    if (!isGroup) this.#followConsent(id);
    returnLostWords(this.#recepient, this.config);
    this.#list = new StreamingList(part(this.#$area, '.slist'), {
      preloadCount: PAGE,
      loadCount: PAGE,
      reversed: true,
      scrollFollowsPxHeight: FOLLOWS,
      produce: (from, count, onPage) => this.#history.produce(from, count, onPage),
      decorate: (message) => this.#decorate(message),
      update: ($row, update) => update($row.data('chatMsgCtrl') as ChatMsgController),
    });
    ChatMessageDataStore.get().addNotifyOnNewMessage(this.#onMessage, id, isGroup);
    pavrin.getGlobalPage().addPipeListener('friendbar.friends.relationChange', this.#onRelation);
    this.#input?.ready();
  }

  /** The screen begins to close. What was shown has been read; of what comes from now on the friend bar tells. */
  stopReading(): void {
    if (this.#isClosed) return;
    const { id, isGroup } = this.#recepient;
    const store = ChatMessageDataStore.get();
    this.#isClosed = true;
    store.removeNotifyOnNewMessage(this.#onMessage, id, isGroup);
    pavrin.getGlobalPage().removePipeListener('friendbar.friends.relationChange', this.#onRelation);
    this.#input?.getElement$().attr('disabled', '');
    if (this.#history.hasShownUnread()) store.markMessagesRead(id, true, undefined, isGroup);
  }

  /** The screen closes. */
  closingOverlay(): void {
    this.stopReading();
    this.#sign?.destroy();
    for (const portrait of this.#portraits.values()) portrait.closeView();
    this.#list?.destroy();
  }

  /** There is nothing to read and nothing to write. */
  #showBlocked(): void {
    const why = this.#history.isDeleted() ? 1202 : this.#recepient.isGroup ? 6320 : 5946;
    const $history = part(this.#$area, '.chatHistory').addClass('blocked');
    part($history, '.slist').hide();
    $history.append($new('i', 'icon icon-block')).append($new('p', 'mediumText', Lumt.get(why)));
    part(this.#$area, '.write-row').hide();
    this.#screen.closeActions(this.#history.isDeleted());
  }

  /** "Back" changes the page below the chat: it has to hear of this all the same. */
  #followConsent(a: number): void {
    pavrin.getGlobalPage().pipeRequest(
      'account.change.consent.subscribe',
      { a },
      (_handle, answer) => {
        if (answer.a) AccountDataStore.get().updateAccountTeskuLiteState(answer.a, answer.lite);
      },
      // The partner's account may be gone: the chat says so itself.
      (_handle, error) => console.warn('Nobody will tell when the consent of this player changes', error),
    );
  }

  // Reading

  #decorate(message: ChatMsg): ElementSet {
    const bubble = new ChatMsgController(message, this);
    if (this.#unsent.get(message)) showRefused(bubble);
    const seenUrl = message.getExternalTrackingUrlMessageViewed();
    if (seenUrl) triggerExternalTrackingImgUrl(seenUrl);
    return bubble.getDecoratedMsg$().data('chatMsgCtrl', bubble);
  }

  /** Counts what the messages bring before they are marked as read, which they are once. */
  #showUnread(messages: readonly ChatMsg[], show: () => void): void {
    let points = 0;
    for (const message of messages) {
      points += message.getPiluPoints();
      this.#takePayout(message);
    }
    show();
    this.#markRead(points > 0);
    this.#takePoints(points);
  }

  readonly #onMessage = (message: ChatMsg): void => {
    this.#takePoints(message.getPiluPoints());
    this.#takePayout(message);
    if (message.isFriendAcceptedResponse()) {
      this.#list?.addGroupUpdateImmediate(REQUESTS, (bubble) => bubble.setFriendRequestAnswered());
      this.enableChatInputField();
    }
    this.#list?.addItem(message.getSListId(), message, message.getGroup());
    if (message.isForMe()) this.#markRead(message.isPokeOrPilu());
  };

  #takePoints(points: number): void {
    if (this.#$creaturesFrom) takeCreaturePoints(points, this.#$creaturesFrom);
  }

  #takePayout(message: ChatMsg): void {
    if (message.isForMe() && message.isPayoutCurrency() && message.isPayoutCurrencyUnclaimed()) {
      takePayout(message, this.#screen.getPayoutStart$());
    }
  }

  #markRead(isAtOnce: boolean): void {
    const { id, isGroup } = this.#recepient;
    ChatMessageDataStore.get().markMessagesRead(id, isAtOnce, undefined, isGroup);
  }

  // Writing

  /** The message is there at once, on its way. `onSuccess` runs whatever has closed meanwhile. */
  sendChatMsg(message: ChatMsg, onSuccess?: () => void): void {
    const { id, isGroup } = this.#recepient;
    const list = this.#list;
    if (!list) return; // nothing can be sent before the chat is open
    if (isGroup) message.setAsGroupChatMsg(id);
    this.#unsent.set(message, false);
    const hasEnded = keepWords(this.#recepient, message.getRawText());
    list.addItemAndFlushQueue(message.getSListId(), message, message.getGroup(), true);
    pavrin.getGlobalPage().pipeRequest(
      `${this.config.chatSystemHandle}.chatmsg.send`,
      message.getPipeParams(),
      (_handle, { msgId, created, contentId }) => {
        hasEnded();
        message.setId(msgId);
        this.#unsent.delete(message);
        onSuccess?.();
        takeSendersPoints(message, this.#isClosed ? null : this.#screen);
        this.#update(message, (bubble) => {
          bubble.removeLoading();
          bubble.setTimestamp(created);
          bubble.setContentId(contentId);
        });
        this.#offerNotices(message);
      },
      (_handle, error) => {
        hasEnded();
        giveBack(message, error.lastUsedTimestamp);
        this.#words.giveBack(message.getRawText() ?? '');
        this.#unsent.set(message, true);
        if (this.#isClosed) {
          handleError(Lumt.get(1263));
          return;
        }
        this.#update(message, showRefused);
        if (error.isCustom) explainRefusal(error);
      },
    );
  }

  #update(message: ChatMsg, update: BubbleUpdate): void {
    if (!this.#isClosed) this.#list?.addItemUpdateImmediate(message.getSListId(), update);
  }

  /** Who has written something real on a phone is asked, once, whether it may tell of the answer. */
  #offerNotices(message: ChatMsg): void {
    const notices = APNOverlayController.get();
    const isReal = message.hasText() && message.getText().split(' ').length >= REAL_MESSAGE_WORDS;
    if (!isReal || !notices.shouldShowConfirmOverlayFromChat()) return;
    notices.markHasShownOverlayFromChat();
    whenNobodyWrites(() => notices.openConfirmOverlay());
  }

  // The field

  showRecepientName(): void {
    this.#input?.showRecepient();
  }

  /** Nobody can write here: a guide does not read, and strangers are to be friends first. */
  disableChatInputField(isStranger: boolean): void {
    this.#closeField(Lumt.get(isStranger ? 1672 : 1191).replace('$NAME$', () => this.getRecepientName()));
  }

  /** The player is not in the group any more. */
  endMembership(): void {
    this.#closeField(Lumt.get(6320));
  }

  /** What is being written stays, to be read and copied, and to go on with when the field opens again. */
  #closeField(why: string): void {
    this.#$closed?.remove();
    this.#$closed = $new('p', 'one2one-chat-not-available mediumText', why);
    this.#$frame.addClass('isClosed');
    this.toggleSendBtn(false);
    this.#screen.endChoosing();
    if (this.#input?.getText().trim()) {
      this.#input.setReadOnly(true);
      this.#$frame.parent().before(this.#$closed);
      return;
    }
    this.#input?.destroy();
    this.#input = undefined;
    this.#$frame.empty().append(this.#$closed);
  }

  /** Opens the field. One that is open already stays, with what is being written. */
  enableChatInputField(): void {
    if (!this.#$closed) return;
    this.#$closed.remove();
    this.#$closed = undefined;
    this.#$frame.removeClass('isClosed');
    if (this.#input) this.#input.setReadOnly(false);
    else
      this.#input = new ChatInputController(
        this.#$frame,
        this,
        this.#words,
        this.#list !== undefined && !this.#isClosed,
      );
  }

  toggleSendBtn(isShown: boolean): void {
    this.#$send.toggleClass('hidden', !isShown);
  }

  chatDisabledByTeskuLite(): boolean {
    return this.#screen.chatDisabledByTeskuLite() && !RealmUtil.get().getWhitelistActive();
  }

  scrollToNewest(): void {
    this.#list?.scrollToNewest();
  }

  // Friendship

  msgFriendshipRequestResponse(message: ChatMsg, accepted: boolean): void {
    if (message.getMsgType() !== FRIEND_REQUEST || message.isUsed()) return;
    const open = new Set<ChatMsgController>();
    this.#list?.addGroupUpdateImmediate(REQUESTS, (bubble) => bubble.setFriendRequestAnswered() && open.add(bubble));
    pavrin
      .getGlobalPage()
      .pipeRequest(
        'friendship.request.respond',
        { requestId: message.getFromRecepientId(), accepted, msgId: Number(message.getId()) || 0 },
        undefined,
        (_handle, error) => {
          console.error('The answer to a friend request was refused', error);
          if (error.errorText) handleError(error.errorText);
          if (this.#isClosed) return;
          this.#list?.addGroupUpdateImmediate(
            REQUESTS,
            (bubble) => open.has(bubble) && bubble.setFriendRequestAnswered(false),
          );
          this.#screen.setFriendBtn();
        },
      );
    if (!accepted) return;
    this.#screen.setFriendBtn();
    this.enableChatInputField();
  }

  /** A block closes the chat between the two. In a group it only hides what they have written from each other. */
  readonly #onRelation = (_handle: string, change: Pushes['friendbar.friends.relationChange']): void => {
    const { accountRelation, account } = change;
    const { id, isGroup } = this.#recepient;
    if (accountRelation !== AccountRelation.BLOCKED) {
      this.#screen.setFriendBtn();
    } else if (isGroup) {
      if (this.#portraits.has(account.accountId)) this.#list?.reset(true);
    } else if (account.accountId === id) {
      chats.current?.closeCurrentChatOverlay();
      showAlert(Lumt.get(1262));
    }
  };

  // For the bubbles and the field

  /** A portrait for a message; all those of an account are one. */
  getAccountThumbnail$(accountId: number): ElementSet {
    let portrait = this.#portraits.get(accountId);
    if (!portrait) {
      portrait = new AccountThumbnailView(
        accountId,
        'one2oneChatMsg',
        false,
        this.config.disableClickOnChatBubbleNameViews,
      );
      this.#portraits.set(accountId, portrait);
    }
    return portrait.getCloneThumbnail$();
  }

  getRecepientId(): number {
    return this.#screen.getRecepientId();
  }

  getRecepientName(): string {
    return this.#screen.getRecepientName();
  }

  recepientIsCommercial(): boolean {
    return this.#screen.recepientIsCommercial();
  }

  isNonInteractable(): boolean {
    return this.#screen.isNonInteractable();
  }

  viewMsgVideo(message: ChatMsg): void {
    this.#screen.viewVideo(message);
  }

  addScrollListener(fn: () => void): void {
    this.#list?.addScrollListener(fn);
  }

  removeScrollListener(fn: () => void): void {
    this.#list?.removeScrollListener(fn);
  }
}
