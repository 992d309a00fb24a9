/*
 * Draws chat bubbles on one page: a received and an own one for each entry of ChatMessageType,
 * then some special states, then messages made from raw text or an image id. The awaited setup has
 * to finish first, because the account id, the outfits and the pets are used as soon as the
 * bubbles are built. Two helpers do the drawing: show builds a message from a record, send takes
 * one that already exists. Both hand the same chat object to the controller and append a titled
 * figure to $page.
 */
import { AccountThumbnailView } from '../../../client/players/accounts/AccountThumbnailView.ts';
import { ClientContext } from '../../../client/players/accounts/ClientContext.ts';
import { $, $new, type ElementSet } from '../../../client/framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../client/framework/environment/LayoutTarget.ts';
import type { BubbleChat } from '../../../client/screens/one2one/bubbles/Bubble.ts';
import { ChatMsg } from '../../../client/screens/one2one/ChatMsg.ts';
import { ChatMsgController } from '../../../client/screens/one2one/ChatMsgController.ts';
import { CONFIGS } from '../../../client/screens/one2one/ChatOverlayConfig.ts';
import { profile } from '../../../client/screens/profile/slot.ts';
import { rules } from '../../../client/screens/rules/slot.ts';
import { accountRecord, messageRecord } from '../../../client/testing/records.ts';
import { ChatMessageState, ChatMessageType } from '../../../contract/codes/chat.ts';
import type { Msg } from '../../../contract/one2one.ts';
import { outfits, setStage } from './standIns.ts';
import { bringPets, petAnswers } from './withPets.ts';

/** Every type of message, received and sent, and what can happen to one. */
const NOAH = 60;

// The account.get written here comes after the spread, so it would win over an entry of the same
// name from petAnswers. Any id asked for gets the same name, level and avatar, so the number of
// accounts in the answer equals the number of ids.
await setStage({
  ...(await petAnswers()),
  'account.get': ({ accountIds }: { accountIds: number[] }) => ({
    accounts: accountIds.map((id) =>
      accountRecord(id, { name: 'Noah', level: 31, avatar: outfits.boys[0] ?? '', online: true }),
    ),
  }),
});
await bringPets();
// These slots are filled with functions that do nothing, so a bubble that calls one of them on a
// click finds something to call and the page stays as it is.
profile.current = {
  openNameChange: () => undefined,
  openSettings: () => undefined,
  expectBadges: () => undefined,
  unlockBadges: () => undefined,
};
rules.current = { openShort: () => undefined, openSupport: () => undefined, openUploadQuiz: () => undefined };

const me = ClientContext.get().getAccountId();
const isPhone = LayoutTarget.w320.isActive();
const look = JSON.stringify({ avatarString: outfits.girls[0], bgId: 0 });
const KITE = '/img/scenes/landing_w768.jpg';

/**
 * What a bubble needs from the chat around it. Only the layout config and the thumbnail do real
 * work; both predicates say false, so each bubble is drawn as one from an ordinary, interactable
 * chat.
 */
const chat: BubbleChat = {
  config: isPhone ? CONFIGS.phoneOneToOne : CONFIGS.tabletOneToOne,
  getAccountThumbnail$: (id) => new AccountThumbnailView(id, 'one2oneChatMsg').getCloneThumbnail$(),
  recepientIsCommercial: () => false,
  isNonInteractable: () => false,
  viewMsgVideo: () => undefined,
  addScrollListener: () => undefined,
  removeScrollListener: () => undefined,
  msgFriendshipRequestResponse: () => undefined,
};

const WORDS = 'Hi! Did you see the new kite in the shop?';
/**
 * Fields that a type needs beyond its number. A type without an entry here is still drawn, with
 * only the defaults of messageRecord, so a new type shows up on the page before anybody writes
 * content for it.
 */
const CONTENT: Partial<Record<keyof typeof ChatMessageType, Partial<Msg>>> = {
  TEXT: { text: WORDS },
  COMMONTEXT: { text: 'We are back! Thank you for waiting.', id: 'v2271' },
  IMAGE: { contentId: 5, text: 'My kite is flying!' },
  VIDEO: { youtubeId: 'kite' },
  USERVIDEO: { videoKey: 'kite', contentId: 3, contentId2: 1, text: 'He can sit!' },
  LOOK: { contentString: look },
  PILU: { contentId: 1 },
  GIFT: { contentId: 7 },
  LEVEL_REWARD: { contentId: 22 },
  PAYOUT_CURRENCY_DIAMONDS: { text: 'Here are 150 diamonds for you.', payoutCurrency: 150 },
  PAYOUT_CURRENCY_SAPPHIRES: { text: 'Here are 5 sapphires for you.', payoutCurrency: 5 },
  VERIFICATION: { text: 'An e-mail helps you when you forget your password.' },
  VERIFICATION_FAILED: { text: 'This e-mail address was not confirmed.' },
  RULES: { text: 'These few rules keep it nice here.' },
  TERMS_AND_CONDITIONS: { text: 'Our terms have changed.' },
  APN_MESSAGE: { text: 'Shall your phone tell you when somebody writes?' },
  FRIEND_FINDER: { text: 'Who of your class is here?' },
  DAILY_GIFT_ONE_TRY: { text: 'One free try for you.' },
  PET_CHAT_MESSAGE: { text: 'A baby fox is waiting for you.', contentId: 9, contentId2: 22 },
  TESKU_INSTAGRAM: { text: 'See what others sew.' },
};

/**
 * On a phone the figures run in one column; elsewhere the browser fits in as many columns of about
 * 330px as the width allows. The break-inside rule on each figure keeps a title together with its
 * bubble.
 */
const $page = $new('div').css({
  columns: isPhone ? 'auto' : '330px',
  padding: 10,
  'background-color': '#f3e6cc',
  height: 'auto',
});
$page.appendTo('#pavrin_content');
// Lets the document grow with its content instead of scrolling inside a fixed frame, so the whole
// list can be seen at once.
$('html, body, #pavrin_content').css({ height: 'auto', overflow: 'visible' });

function show(title: string, record: Partial<Msg>, isMine: boolean): ChatMsgController {
  // The direction of the message decides whose bubble it is: from me to NOAH is an own one, the
  // reverse a received one.
  const [from, to] = isMine ? [me, NOAH] : [NOAH, me];
  // The record is spread last, so a caller can replace any default: 'withheld' passes its own
  // status and thereby drops READ. The created time is in seconds, 240 before now, which makes a
  // message four minutes old.
  const message = ChatMsg.createFromItemData(
    messageRecord({
      status: ChatMessageState.READ,
      created: Date.now() / 1000 - 240,
      fromAccountId: from,
      toAccountId: to,
      ...record,
    }),
  );
  const bubble = new ChatMsgController(message, chat);
  const $figure: ElementSet = $new('div').css('break-inside', 'avoid');
  $figure
    .append($new('small', '', `${title}${isMine ? ', own' : ''}`))
    .append(bubble.getDecoratedMsg$())
    .appendTo($page);
  return bubble;
}

for (const [name, type] of Object.entries(ChatMessageType)) {
  // An unlisted name falls back to an empty object. TEXT, for example, gives two bubbles with the
  // same words, the second with ', own' after its title.
  const content = CONTENT[name as keyof typeof ChatMessageType] ?? {};
  for (const isMine of [false, true]) show(`${type} ${name}`, { type, ...content }, isMine);
}
show('answered', { type: ChatMessageType.FRIEND_REQUEST, isUsed: true }, false);
show('opened', { type: ChatMessageType.GIFT, isUsed: true }, false);
// No type is passed here, so the one that messageRecord chooses applies; the next call withholds a
// picture for comparison.
show('withheld', { text: WORDS, status: ChatMessageState.HIDDEN_AUTOTIMEOUT }, false);
show('withheld picture', { type: ChatMessageType.IMAGE, status: ChatMessageState.HIDDEN_AUTOTIMEOUT }, false);
show('deleted', { deletedTs: 5 }, false);
show('deleted', { deletedTs: 5 }, true);
show('with a button', { text: 'Our blue room is open.', buttonText: 'Go there', buttonUrl: 'tesku.example' }, false);
// The text holds tags and an ampersand, which makes it visible whether a bubble shows them as
// letters or turns them into elements.
show('markup', { text: '<b>x</b> & <img src=x onerror=alert(1)>' }, false);

/** One that was written here. */
function send(title: string, message: ChatMsg): ChatMsgController {
  // Unlike show, this gets a finished message and sets neither status nor time. The controller is
  // returned because the unsent messages below still have to change after they are drawn.
  const bubble = new ChatMsgController(message, chat);
  const $figure = $new('div')
    .css('break-inside', 'avoid')
    .append($new('small', '', title));
  $figure.append(bubble.getDecoratedMsg$()).appendTo($page);
  return bubble;
}

send('on its way', ChatMsg.createFromRawText(NOAH, 'Look at this 😍'));
for (const message of [ChatMsg.createFromRawText(NOAH, 'Shall we go out?'), ChatMsg.createFromImageId(NOAH, 5)]) {
  const bubble = send('not sent', message);
  // The loading sign goes before the error sign comes, so the bubble does not show both.
  bubble.removeLoading();
  bubble.setErrorIcon();
}
// Runs after all bubbles are on the page, since it can only reach elements that exist by then. It
// puts one and the same picture into the image buttons.
for (const $image of $page.find('.one2one-chatMsg-imageIcon > [role=button]'))
  $image.style.backgroundImage = `url(${KITE})`;
