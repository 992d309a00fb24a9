/*
 * Drives the profile page from outside: it logs in, mounts the markup, answers requests through a
 * fake socket and then reads what stands in the page. Presses and server pushes take the place of
 * players, and the clock is moved by hand wherever something waits for a timer. The last group
 * tests the profile record alone, with no page around it.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AccountRelation, AccountType } from '../../../contract/codes/accounts.ts';
import { ProfileMediaFlowPlacement } from '../../../contract/codes/walls.ts';
import type { ProfileAnswer } from '../../../contract/profile.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import downloadMarkup from '../../players/avatars/AvatarDownload.template.fjor?raw';
import { type HelpDesk, helpDesk } from '../../framework/bars.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import dialogMarkup from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { friends } from '../friendbar/slot.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord } from '../../testing/records.ts';
import { Profile } from './Profile.ts';
import markup from './Profile.template.fjor?raw';
import { ProfileController } from './ProfileController.ts';
import { SpeechbubbleOverlayController } from '../../framework/overlays/SpeechbubbleOverlayController.ts';

const { IMAGE_1, VIDEO } = ProfileMediaFlowPlacement;
const OTHER = 7;

/**
 * The smallest answer that makes a profile. What is passed in replaces whole keys, so a test that
 * gives its own `profile` has to repeat the account id.
 */
const answerFor = (accountId: number, more: Partial<ProfileAnswer> = {}): ProfileAnswer => ({
  wallAccount: accountRecord(accountId),
  profile: { accountId },
  blockMask: 0,
  friendCount: 3,
  badges: [],
  achievements: {},
  ...more,
});

/**
 * The player who looks is account 1 in these tests, so `show(1)` is one's own profile and
 * `show(OTHER)` somebody else's.
 */
async function show(accountId: number, more: Partial<ProfileAnswer> = {}, myType: AccountType = AccountType.NORMAL) {
  await logIn({ account: accountRecord(1, { type: myType }) });
  useTemplates(markup + dialogMarkup + downloadMarkup);
  $('#frame').append($new('div', 'cloth').append($new('div', 'profile-container')));
  // Lines of 20px without padding make the height of the field follow from its text: eight lines
  // are 160px. The first rule lets `hidden` win over any other display.
  $new(
    'style',
    '',
    '[hidden] { display: none !important } .profile-field { font: 16px/20px serif; padding: 0; border: 0; width: 300px }',
  ).appendTo('#frame');
  new ProfileController(accountId);
  load(accountId, more);
}
function load(accountId: number, more: Partial<ProfileAnswer> = {}): void {
  // Timers due within 1 ms run before the answer is given.
  vi.advanceTimersByTime(1);
  FakeSocket.last.answer('profile.get', answerFor(accountId, more));
}
/**
 * Looks at the element's own attribute only: one that is missing counts as not shown, one inside a
 * hidden parent still counts as shown.
 */
const isShown = (name: string) => $(`.profile-${name}:not([hidden])`).length > 0;
/**
 * The names come out in the order of this list, not of the page, so the expected strings below
 * have to keep to it.
 */
const shown = () =>
  [
    'friends',
    'rules',
    'help',
    'settings',
    'colours',
    'befriend',
    'unblock',
    'leave',
    'download',
    'edit',
    'badges',
    'report',
  ].filter(isShown);
const press = (selector: string) => $(selector).trigger('click');
/**
 * The last button is the one that agrees. The second after it gives the dialog time to go.
 */
const confirm = () => {
  press('#overlayContainer .simpleText-button-container button:last-child');
  vi.advanceTimersByTime(1000);
};
/**
 * The socket keeps what was sent in batches, so they are flattened before the messages of one name
 * are counted.
 */
const sent = (name: string) => FakeSocket.last.sent.flat().filter(({ _ }) => _.h === name).length;

// The slot outlives a test; emptied here, it can't carry a friend bar into the next one.
beforeEach(() => {
  vi.spyOn(window, 'alert').mockReturnValue();
  friends.current = undefined;
});

// The looking player's type matters as much as the profile's: a moderator may edit a normal
// player, but gets no edit button for a guide or a brand.
it.each<[who: string, id: number, type: AccountType, myType: AccountType, buttons: string]>([
  ['oneself', 1, AccountType.NORMAL, AccountType.NORMAL, 'friends settings colours leave download edit badges'],
  ['a stranger', OTHER, AccountType.NORMAL, AccountType.NORMAL, 'friends settings befriend badges report'],
  [
    'a player, for a moderator',
    OTHER,
    AccountType.NORMAL,
    AccountType.MODERATOR,
    'friends settings befriend edit badges report',
  ],
  ['a guide', OTHER, AccountType.POLICE_CHARACTER, AccountType.MODERATOR, 'friends rules help'],
  ['a brand', OTHER, AccountType.COMMERCIAL, AccountType.MODERATOR, 'friends settings befriend'],
])('the profile of %s', async (_who, id, type, myType, buttons) => {
  await show(id, { wallAccount: accountRecord(id, { type }) }, myType);
  expect(shown().join(' ')).toBe(buttons);
});

it('names and words are text, and a reload builds everything once and keeps what is being written', async () => {
  // Were this put in as markup, the element would have no such text and the comparison below would
  // fail.
  const name = '<img src=x onerror=alert(1)>';
  const answer = {
    wallAccount: accountRecord(1, { name }),
    profile: { accountId: 1, text: `${name} #kites`, img0: 5 },
  };
  await show(1, answer, AccountType.NORMAL);
  press('.profile-slot-0 .profile-remove');
  confirm();
  press('.profile-edit');
  $('.profile-field').val('Half a');
  // The server refuses to save the removal of the picture, so slot 0 must still have its remove
  // button after the reload.
  FakeSocket.last.answer('profile.save', {
    isCustom: true,
    errorType: 5,
    errorText: 'No',
    aiblocked: true,
    errorHeader: 'Oh',
  });
  expect($('#overlayContainer').text()).toContain('Oh');
  // A second answer for the same profile, while the field is open with half a text in it.
  load(1, answer);
  expect([$('.profile-name').text(), $('.profile-text').text()]).toEqual([name, `${name} #kites`]);
  expect([$('.profile-field').val(), $('.profile-writing').attr('hidden')]).toEqual(['Half a', undefined]);
  // Had the reload built the parts twice, these would be 2 and 12. The one link in the text is the
  // hashtag.
  expect(
    ['.profile-header', '.profile-remove', '.profile-name', '.profile-text a', '.profile-noBadge'].map(
      (one) => $(one).length,
    ),
  ).toEqual([1, 1, 1, 1, 6]);
});

it('a new name and another cloth show at once, whoever is looking', async () => {
  await show(OTHER);
  // A newer record for an id that the store already knows; no further answer to `profile.get` is
  // needed for the page to follow.
  AccountDataStore.get().createAccount(accountRecord(OTHER, { name: 'Fern', bg_pat: 20 }));
  expect([$('.profile-name').text(), $('.cloth').get()?.className]).toEqual(['Fern', 'cloth pattern-20']);
});

describe('friends and strangers', () => {
  const change = (accountRelation: AccountRelation, blockMask: 0 | 1 | 2 | 3, id = OTHER) =>
    FakeSocket.last.push('friendbar.friends.relationChange', {
      account: accountRecord(id),
      accountRelation,
      blockMask,
    });
  // Friend count, state of the friend button, and whether unblocking is offered. The middle one is
  // false when the button is hidden, which is not the same as 'stranger'.
  const relation = () => [
    $('.profile-friends .number').text(),
    isShown('befriend') && ($('.profile-befriend').hasClass('isFriend') ? 'friend' : 'stranger'),
    isShown('unblock'),
  ];

  it('follows what others do, and only about this player', async () => {
    await show(OTHER);
    change(AccountRelation.FRIEND, 0);
    expect(relation()).toEqual(['3', 'friend', false]);
    change(AccountRelation.NONE, 0, 8);
    // Both pushes are about account 8, so the count must stay 3 and the friendship as it was.
    FakeSocket.last.push('friendship.friendcount.push', { friendCount: 9, otherAccountId: 8, friendCountOther: 5 });
    expect(relation()).toEqual(['3', 'friend', false]);
    change(AccountRelation.BLOCKED, 3);
    // The page shows the count of the profile's owner, here 0, and not the 9 of the player who
    // looks. At 0 the friends button goes away.
    FakeSocket.last.push('friendship.friendcount.push', { friendCount: 9, otherAccountId: OTHER, friendCountOther: 0 });
    expect([...relation(), isShown('friends')]).toEqual(['0', false, true, false]);
  });

  it('shows what the player changes at once, and after a refusal what the server has', async () => {
    await show(OTHER, { friendCount: 1 });
    change(AccountRelation.FRIEND, 0);
    press('.profile-befriend');
    confirm();
    // Nothing has been answered yet: the count has gone from 1 to 0 and the friendship has ended
    // on the client's word alone.
    expect([...relation(), sent('friendship.relation.break')]).toEqual(['0', 'stranger', false, 1]);
    vi.advanceTimersByTime(1);
    FakeSocket.last.answer('friendship.relation.break', { isCustom: true, errorType: 5 });
    // The fresh answer overrules the guess: the count is 1 again, and the block mask hides the
    // friend button.
    load(OTHER, { friendCount: 1, blockMask: 3 });
    expect(relation()).toEqual(['1', false, true]);
    // Mask 3 holds a block from either side. Unblocking lifts only the player's own, so neither
    // button is offered afterwards.
    press('.profile-unblock');
    confirm();
    expect(relation()).toEqual(['1', false, false]); // the other one still blocks
  });
});

describe('words', () => {
  const field = () => $('.profile-field').get() as HTMLTextAreaElement;
  // Setting a value by code fires no event, so the one that typing would cause is sent by hand.
  const write = (text: string) => {
    field().value = text;
    field().dispatchEvent(new Event('input'));
  };
  const lines = (count: number) => Array.from({ length: count }, () => 'a').join('\n');

  // Eight lines are the most a normal player may write; a partner isn't held to that.
  it.each([
    ['eight lines', 8, AccountType.NORMAL, true],
    ['nine lines', 9, AccountType.NORMAL, false],
    ['nine lines of a partner', 9, AccountType.PARTNER, true],
  ])('%s', async (_what, count, type, fits) => {
    await show(1, { wallAccount: accountRecord(1, { type }) });
    press('.profile-edit');
    write(lines(count));
    expect([isShown('save'), $('.profile-tooLong').text() === '']).toEqual([fits, fits]);
    // Pressed even when the button is hidden, to show that a text that is too long isn't sent that
    // way either.
    press('.profile-save');
    expect(sent('profile.save')).toBe(fits ? 1 : 0);
  });

  it('are saved without the blanks around them, and who leaves in the middle is asked', async () => {
    await show(1, { profile: { accountId: 1, text: 'Kites' } });
    // What the page answers when somebody is about to leave: true if unsaved words would be lost.
    const wouldLose = () => pavrin.getLeaveProfilePageCallback()?.();
    press('.profile-edit');
    // Opening the field alone loses nothing.
    expect(wouldLose()).toBe(false);
    write(' Socks :) ');
    // The smiley is replaced during typing, but the blanks stay until the text is saved.
    expect([wouldLose(), field().value]).toEqual([true, ' Socks 😃 ']);
    press('.profile-leave');
    expect(sent('landingpage.logout')).toBe(0);
    // Puts away the question that leaving has raised, so the test can go on with cancelling.
    OverlayController.get().closeAll();
    press('.profile-cancel');
    press('.profile-edit');
    // Cancelling has thrown the draft away; the field starts from the saved text again.
    expect(field().value).toBe('Kites');
    write(' Socks ');
    press('.profile-save');
    vi.advanceTimersByTime(1);
    expect(FakeSocket.last.packet('profile.save')).toMatchObject({ text: 'Socks', img0: 0 });
    expect([wouldLose(), $('.profile-text').text()]).toEqual([false, 'Socks']);
  });

  it('are emoji alone as soon as consent is taken back, and free again with the next yes', async () => {
    await show(1);
    const account = ClientContext.get().getAccount();
    // The account changes twice on the open page, with no reload between. The numbers in brackets
    // are the ids of the texts shown, lite first.
    const prompts = [true, false].map((isLite) => {
      account.setTeskuLite(isLite);
      return $('.profile-text').text();
    });
    expect(prompts).toEqual(['[2923]', '[2491]']);
  });
});

it('the help desk takes the place of the menu that leads to it', async () => {
  await show(1);
  const open = vi.fn();
  // Only `open` is watched. Any other method of the desk exists too and returns null, so the timer
  // that looks for its document finds none and does nothing.
  helpDesk.current = new Proxy({ open } as unknown as HelpDesk, {
    get: (desk, name) => (Reflect.get(desk, name) as unknown) ?? (() => null),
  });
  press('.profile-settings');
  vi.advanceTimersByTime(1000);
  press('.speech-entry:has(.icon-help)');
  helpDesk.current = undefined;
  vi.advanceTimersByTime(1000);
  expect([open.mock.calls.length, $('.profileMenu').length]).toEqual([1, 0]);
});

it('a bubble points at its button, closes with its page, and tells once that it has closed', async () => {
  await logIn();
  const anchor = $new('button').css({ position: 'absolute', left: 100, top: 280, width: 40, height: 40 });
  $('#pavrin_content')
    .css({ position: 'relative', height: 600 })
    .append(anchor)
    .append($new('style', '', '.speechbubble { position: absolute; width: 100px }'));
  const onClose = vi.fn();
  const bubble = new SpeechbubbleOverlayController();
  // Closing a bubble that was never opened must not count as a close; the listener is still
  // expected to be called just once.
  bubble.close();
  bubble.open(anchor, onClose, $new('button', 'choice'), { x: -90, y: 15, tapX: 59 });
  const frame = $('.speechbubble');
  // The button ends at 320, and y adds 15: 335. Its half width of 20 accounts for the rest: 100 +
  // 20 - 90 is 30, and 59 + 20 is 79.
  expect(['top', 'left', '--tap'].map((style) => frame.get()?.style.getPropertyValue(style))).toEqual([
    '335px',
    '30px',
    '79px',
  ]);
  anchor.css('left', 140);
  window.dispatchEvent(new Event('resize')); // the device was turned
  expect(frame.css('left')).toBe('70px');
  anchor.css({ left: 20, top: 590 }); // in the corner
  window.dispatchEvent(new Event('resize'));
  // By the sum above, left would be 20 + 20 - 90, which is -50. The bubble is held 4px inside
  // instead, at the bottom too: 596 of 600.
  expect([frame.css('left'), frame.get()?.getBoundingClientRect().bottom]).toEqual(['4px', 596]);
  press('.speechbubble .choice');
  expect(OverlayController.get().getLength()).toBe(1);
  press('.speechbubble');
  // The press has closed it already; this second close must not tell the listener again.
  bubble.close();
  vi.advanceTimersByTime(1000);
  expect([OverlayController.get().getLength(), onClose.mock.calls.length]).toEqual([0, 1]);
  new SpeechbubbleOverlayController().open(anchor, onClose, $new('button'), { x: 0, y: 0, tapX: 0 });
  // Unloading the page closes the open bubble, which brings the calls to two.
  pavrin.getPage().doUnload(); // the next profile is somebody else's
  vi.advanceTimersByTime(1000);
  expect([OverlayController.get().getLength(), onClose.mock.calls.length]).toEqual([0, 2]);
});

describe('the record', () => {
  // Makes a record from what the server sends, changes it, and gives back what would be saved. On
  // the way a null picture becomes 0 and `youtubeId` comes out as `videoKey`.
  const fill = (change: (profile: Profile) => void) => {
    const profile = Profile.createFromJso({ accountId: 4, img1: null, youtubeId: 'abc' });
    change(profile);
    return profile.getJso();
  };
  const NONE = { accountId: 4, img0: 0, img1: 0, img2: 0, img3: 0 };

  it.each<[string, (profile: Profile) => void, object]>([
    ['nothing changed', () => undefined, { ...NONE, videoKey: 'abc' }],
    [
      'a look before an uploaded picture',
      (one) => one.setLook(1, '{}', 812),
      { ...NONE, img1: 812, rid1: 0, content1: '{}', videoKey: 'abc' },
    ],
    [
      'a picture in the place of a look',
      (one) => {
        // The picture that follows must wipe the look out: no content for slot 3 may be left in
        // the result.
        one.setLook(3, '{}');
        one.setImage(3, 55);
      },
      { ...NONE, img3: 55, videoKey: 'abc' },
    ],
    ['no film any more', (one) => one.setVideo(), NONE],
  ])('%s', (_what, change, expected) => {
    // The round trip through JSON drops undefined keys, so what is compared is what would travel.
    expect(JSON.parse(JSON.stringify(fill(change)))).toEqual(expected);
  });

  it('tells a look from the picture behind it', () => {
    const profile = Profile.createFromJso({ accountId: 4 });
    // With a look in the slot, `getPicture` gives its content and not the number 7 of the picture.
    profile.setLook(1, '{"bgId":7}', 7);
    expect([profile.getPicture(1), profile.isEmptyAt(IMAGE_1), profile.isEmptyAt(VIDEO)]).toEqual([
      '{"bgId":7}',
      false,
      true,
    ]);
  });
});
