import { UserReportContentType } from '../../../contract/codes/accounts.ts';
import { ChatMessageType } from '../../../contract/codes/chat.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { AccountNameView } from '../../players/accounts/AccountNameView.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { showConfirm } from '../../framework/dialogs/showConfirm.ts';
import { $, $new, type Elements, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { cdnWrapUrl } from '../../framework/start/cdnWrapUrl.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { formatUnixTimestampSinceMoreThanAMinute } from '../../framework/util/timeTexts.ts';
import { checkAllowReport } from '../reports/checkAllowReport.ts';
import type { Bubble, BubbleChat } from './bubbles/Bubble.ts';
import { KINDS } from './bubbles/kinds.ts';
import type { ChatMsg } from './ChatMsg.ts';

const { TEXT, IMAGE, VIDEO, USERVIDEO, COMMONTEXT } = ChatMessageType;
const NO_BREAK_SPACE = '\u00A0';
const NAME_WIDTH = 125;
/** Texts that many players have got have ids of their own kind. */
const COMMON_TEXT_ID = /^v227/;

const $template = $new('div', 'one2one-chatMsg message').append(
  $new('div', 'one2one-bubble-center').append(
    $new('div', 'one2one-chatMsg-timestampContainer bubble-foot').append($new('span', 'one2one-chatMsg-timestamp')),
  ),
);

/** One message of an open chat: its bubble, when it was written, and what can be done about it. */
export class ChatMsgController implements Bubble {
  readonly message: ChatMsg;
  readonly chat: BubbleChat;
  readonly $bubble: ElementSet;
  readonly #$row: ElementSet;
  readonly #$foot: ElementSet;
  readonly #$time: ElementSet;
  #$delete: ElementSet | undefined;

  constructor(message: ChatMsg, chat: BubbleChat) {
    this.message = message;
    this.chat = chat;
    this.#$row = $template.clone();
    this.$bubble = $(this.#$row.get()?.firstElementChild);
    this.#$foot = $(this.$bubble.get()?.firstElementChild);
    this.#$time = $(this.#$foot.get()?.firstElementChild);
    if (message.isHidden()) this.#$row.hide();
    else this.#fill();
  }

  getDecoratedMsg$(): ElementSet {
    return this.#$row;
  }

  getChatMsg(): ChatMsg {
    return this.message;
  }

  // For its content

  add(content: Elements): void {
    if (this.#$foot.parent().length > 0) this.#$foot.before(content);
    else this.$bubble.append(content);
  }

  addWords(): void {
    const $words = $new('div', 'one2one-chatMsg-textArea');
    const words = this.message.getRawText();
    if (words && !this.message.isDeleted()) $words.text(words);
    else insertInertMarkup($words, this.message.getText());
    this.add($words);
  }

  addLinkButton(): void {
    if (!this.message.hasLinkButton()) return;
    const $place = $new('div', 'one2one-chatMsg-specialContent');
    this.message.appendLinkButton($place);
    this.add($place);
  }

  // How it goes on

  /** The server has answered. */
  removeLoading(): void {
    this.#$time.removeClass('loading loading-small');
    this.#offerDeleting();
  }

  /** Unix seconds. */
  setTimestamp(created: number): void {
    this.#$time.text(formatUnixTimestampSinceMoreThanAMinute(created, true) || NO_BREAK_SPACE);
  }

  setContentId(contentId: number | undefined): void {
    if (this.message.getContentId() === null && contentId !== undefined) this.message.setContentId(contentId);
  }

  /** It was refused. */
  setErrorIcon(): void {
    if (this.#$foot.parent().length === 0) this.$bubble.append(this.#$foot);
    this.#$time.addClass('errorSending').text(Lumt.get(2741));
    if (this.message.getMsgType() !== IMAGE) return;
    const notSent = cssAddress(cdnWrapUrl('img/v65_image_not_sent.jpg'));
    const { mediaWidth, mediaHeight } = this.chat.config;
    const $notSent = $new('div').css({ width: mediaWidth, height: mediaHeight, 'background-image': notSent });
    this.$bubble.find('.one2one-chatMsg-imageIcon').empty().append($notSent);
  }

  /** A friend request of the partner was answered here, or the answer was refused. False where nothing changes. */
  setFriendRequestAnswered(isAnswered = true): boolean {
    if (!this.message.isForMe() || this.$bubble.hasClass('isAnswered') === isAnswered) return false;
    this.$bubble.toggleClass('isAnswered', isAnswered);
    return true;
  }

  // How it is built

  #fill(): void {
    const { message, chat } = this;
    const isForMe = message.isForMe();
    const sender = message.getSenderAccountId();
    const isReportable = this.#isReportable();
    if (message.isHiddenAutoTimeout() && [IMAGE, VIDEO, USERVIDEO].some((type) => type === message.getMsgType())) {
      message.setOverrideMessageTypeAutoTimeout();
    }
    const kind = KINDS[message.getMsgType()] ?? KINDS[ChatMessageType.TEXT_LUMT];
    const { usesAvatarThumbnails, usesNameViewsInChatBubble, chatMsgExtraClass } = chat.config;
    this.#$row.addClass(`${isForMe ? 'left' : 'right message-own'} ${chatMsgExtraClass}`);
    if (usesAvatarThumbnails) this.#$row.prepend(chat.getAccountThumbnail$(sender));
    if (kind.isFree) this.$bubble.addClass('one2one-free');
    else this.$bubble.addClass(`bubble ${isForMe ? 'bubble-left' : 'bubble-own bubble-right'} ${kind.cloth ?? ''}`);
    if (kind.hasNoFoot) this.#$foot.remove();
    if (usesNameViewsInChatBubble) this.#addName(sender);
    kind.fill(this);
    if (message.isCommittedToServer()) this.setTimestamp(message.getTimestamp() ?? 0);
    else this.#$time.addClass('loading loading-small');
    this.#offerDeleting();
    if (isReportable) this.#offerReporting();
  }

  #addName(accountId: number): void {
    const $line = $new('div', 'chatGroupNameView');
    this.$bubble.prepend($line);
    AccountDataStore.get().getAccount(accountId, (account) => {
      if (!account) return;
      const view = new AccountNameView(account, {
        disableOnClick: true,
        showOnlineStatus: true,
        maxNameWidth: NAME_WIDTH,
      });
      $line.append(view.getNameDomElement$());
    });
  }

  // Reporting

  #isReportable(): boolean {
    const { message, chat } = this;
    return message.isForMe() && message.isReportable() && !chat.recepientIsCommercial() && !chat.isNonInteractable();
  }

  #offerReporting(): void {
    const { message } = this;
    const isGroup = message.isGroupChatMsg();
    $new('button', 'one2one-chatMsg-reportBtn', Lumt.get(1023))
      .prepend($new('i', 'glyph glyph-flag'))
      .on('click', () => {
        const type = isGroup ? UserReportContentType.ONE_2_MANY_CHAT : UserReportContentType.ONE_2_ONE_CHAT;
        const group = isGroup ? message.getChatGroupId() : null;
        checkAllowReport(message.getId() as number, type, message.getSenderAccountId(), group);
      })
      .appendTo(this.#$foot);
  }

  // Deleting

  #offerDeleting(): void {
    const isMine = ClientContext.get().isOwnAccount(this.message.getSenderAccountId());
    if (this.#$delete || !isMine || !this.message.isDeletable()) return;
    this.#$delete = $new('button', 'one2one-chatMsg-deleteBtn')
      .attr('aria-label', Lumt.get(1015))
      .append($new('i', 'glyph glyph-trash'))
      .on('click', () => {
        showConfirm(Lumt.get(1206), Lumt.get(1015), Lumt.get(1015), Lumt.get(1035), () => this.#delete());
      })
      .appendTo(this.#$foot);
  }

  #delete(): void {
    const { message, chat } = this;
    const id = message.getId();
    const type = message.getMsgType() === TEXT && COMMON_TEXT_ID.test(String(id)) ? COMMONTEXT : message.getMsgType();
    this.#$delete?.addClass('isWaiting').attr('disabled', '');
    const answered = () => this.#$delete?.removeClass('isWaiting').attr('disabled', null);
    pavrin.getGlobalPage().pipeRequest(
      `${chat.config.chatSystemHandle}.chatmsg.delete`,
      {
        recepientId: message.isGroupChatMsg() ? message.getChatGroupId() : message.getToRecepientId(),
        msgId: Number(id) || 0,
        type,
        contentId: message.getContentId(),
        ...(type === COMMONTEXT && { sentTS: message.getTimestamp() }),
      },
      () => {
        answered();
        this.#showDeleted();
      },
      (_handle, { errorText }) => {
        answered();
        if (errorText) handleError(errorText);
      },
    );
  }

  #showDeleted(): void {
    this.message.setIsDeleted();
    this.#$delete?.remove();
    this.$bubble.empty().append(this.#$foot);
    this.addWords();
  }
}
