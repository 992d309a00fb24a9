/*
 * Plays the lists and the tag line against a fake socket: a test opens one, answers the request
 * that went out, then reads the page, the mocks and the packet that was sent. Rows exist only
 * after their answer, so `answer` has to come before `press`. What is ticked reaches the caller or
 * the server through `confirm`. Texts show up as their id in brackets, which ties an expected
 * header to the ids in the table of kinds.
 */
import { beforeEach, describe, expect, it, test, vi } from 'vitest';
import { SeeWhoContentType } from '../../../contract/codes/walls.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { chats, type Chats } from '../one2one/slot.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord } from '../../testing/records.ts';
import { AccountTagLineController } from './AccountTagLineController.ts';
import templates from './SeeWho.overlayTemplate.fjor?raw';
import { SeeWhoController } from './SeeWhoController.ts';

const list = (...ids: number[]) => ({ list: ids.map((id) => accountRecord(id)) });
/**
 * Leaves out the packet's `_`, so that a comparison with `toEqual` covers the fields of the
 * request alone.
 */
const asked = (name: string) => {
  const { _, ...fields } = FakeSocket.last.packet(name);
  return fields;
};
/**
 * The clock moves on both sides of the answer, so that timers due within 1 ms before it and 50 ms
 * after it have run when a test reads the page.
 */
const answer = (name: string, body: object) => {
  vi.advanceTimersByTime(1);
  FakeSocket.last.answer(name, body);
  vi.advanceTimersByTime(50);
};
const rows = (): ElementSet => $('.seeWho-row');
/**
 * Places count rows from 0 and pass over section headers.
 */
const press = (place: number) => rows().eq(place).find('.seeWho-choose').trigger('click');
const confirm = () => {
  $('.framed-ribbon .button').trigger('click');
  vi.advanceTimersByTime(1000);
};

// Logging in comes first, since lists and tag lines work with the player's account. The function
// handed back runs after each test: `chats.current` outlives a test, and a mock left in it would
// reach the next one.
beforeEach(async () => {
  await logIn();
  useTemplates(templates);
  $new('style', '', '.seeWho-list { overflow: auto; height: 500px; }').appendTo('#pavrin_content');
  return () => (chats.current = undefined);
});

describe('a list', () => {
  it('tells how many there are, asks for what it shows, and leads to a chat', () => {
    const openOneToOne = vi.fn<Chats['openOneToOne']>();
    chats.current = { openOneToOne } as unknown as typeof chats.current;
    SeeWhoController.openPollVotersList(7, null, 1);
    // The count of 1 comes from the opener and picks the first text of the pair, before the server
    // has answered.
    expect($('.seeWho-header').text()).toBe('1 [2585]');
    answer('voters.list.get', list(1, 8));
    expect(asked('voters.list.get')).toEqual({
      index: 0,
      amount: 15,
      contentId: 7,
      contentTypeId: null,
      contentId2: null,
    });
    press(0); // oneself
    expect(openOneToOne).not.toHaveBeenCalled();
    press(1);
    expect(openOneToOne.mock.calls[0]?.[0].getName()).toBe('Player 8');
    // Leading to a chat also closes the list.
    expect(OverlayController.get().getLength()).toBe(0);
  });

  it('of those who could join a group hands over whom one has ticked', () => {
    const onChosen = vi.fn();
    const picker = new SeeWhoController(0, SeeWhoContentType.GROUP_CHAT_ADD, 2);
    picker.setAccountList([8, 9], 'Save', onChosen, 'Nobody');
    // The answer has 9 before 8, yet the rows keep the order of the ids given: 8 at place 0, 9 at
    // place 1.
    answer('account.get', { accounts: [accountRecord(9), accountRecord(8)] });
    expect($('.framed-ribbon .button').length).toBe(0);
    // Ticks 9, ticks 8, then unticks 9, which leaves 8 alone. The button was absent before the
    // first tick.
    for (const place of [1, 0, 1]) press(place);
    confirm();
    expect(onChosen).toHaveBeenCalledExactlyOnceWith([8]);
  });

  it('without anybody says so', () => {
    new SeeWhoController(0, SeeWhoContentType.GROUP_CHAT_ADD, 0).setAccountList([], 'Save', vi.fn(), 'Nobody <b>');
    // The tag has to come out as plain characters; read as markup it would be missing from the
    // text.
    expect($('.seeWho').text()).toBe('Nobody <b>');
  });

  it('of a room chat has who is there, who was, and the way in', () => {
    const roomChat = { getPrivacyType: () => 2 as const, hasUserChatted: () => true, tryJoin: vi.fn() };
    const guests = new SeeWhoController(0, SeeWhoContentType.ROOM_CHAT, 0);
    // Account 8 is in both groups, and is expected once, among those who are here.
    guests.setRoomChatLists([1, 8], [8, 9], 5, true, roomChat);
    answer('account.get', { accounts: [8, 9, 1].map((id) => accountRecord(id)) });
    expect($('.seeWho-header').text()).toBe('[2783]');
    // Rows hold more text than the name, so each is cut to the eight characters of "Player 1".
    expect($('.seeWho-section, .seeWho-row').elements.map((row) => row.textContent.trim().slice(0, 8))).toEqual([
      '[2778]',
      'Player 1',
      'Player 8',
      '[2779]',
      'Player 9',
    ]);
    // Three rows but two ways to report: one does not report oneself.
    expect(rows().find('.seeWho-report').length).toBe(2);
  });
});

describe('the tag line', () => {
  const line = () => $('.walls-tagLine');
  const place = () => $new('div').appendTo('#pavrin_content');

  test('of a new post names who was ticked last and is still tagged', () => {
    const onChange = vi.fn();
    const tags = new AccountTagLineController(place(), true, true, 0, -1, onChange, 42);
    line().trigger('click');
    answer('walls.tag.accounts', { list: [8, 9, 10].map((id) => accountRecord(id, { name: `<i>${id}` })) });
    expect(asked('walls.tag.accounts')).toMatchObject({ amount: 40, postId: 0, commentId: -1, profileId: 42 });
    // Ticks 8, 9 and 10 and takes 10 back, so 9 is the last one still ticked and gives the line
    // its name. The name holds a tag to show that it is written as text.
    for (const row of [0, 1, 2, 2]) press(row);
    confirm();
    expect(line().text()).toBe('<i>9 [2397]');
    expect(onChange).toHaveBeenCalledExactlyOnceWith([8, 9], '<i>9 [2397]');

    line().trigger('click');
    answer('walls.tag.accounts', list(8, 9));
    // Both are still ticked from the first round, so one press each unticks them and the line
    // becomes empty.
    press(0);
    press(1);
    confirm();
    expect([line().text(), tags.hasTags()]).toEqual(['', false]);
  });

  test('searches while somebody types', () => {
    new AccountTagLineController(place(), true, true, 0, -1).openTagEditor();
    answer('walls.tag.accounts', list(8));
    $('.seeWho-search input').val('Ow').trigger('input');
    // Lets the pause after typing run out; the search then begins again at index 0.
    vi.advanceTimersByTime(401);
    expect(asked('walls.tag.accounts')).toMatchObject({ index: 0, searchParam: 'Ow' });
    answer('walls.tag.accounts', list());
    expect($('.seeWho-nobody').hasClass('isShown')).toBe(true);
  });

  test('of a post that stands begins with what the server knows, and saves at once', () => {
    new AccountTagLineController(place(), true, false, 7, null).updateTagLine('Noah', 1);
    line().trigger('click');
    // Who is tagged already is answered before the list, so that 9 counts as ticked when its row
    // appears. Pressing 8 then adds it behind 9, and the whole list is saved.
    answer('walls.tagged.accountids', { accountIds: [9] });
    answer('walls.tag.accounts', list(8, 9));
    press(0);
    confirm();
    expect(asked('walls.tag.save')).toEqual({ postId: 7, commentId: null, taggedAccounts: [9, 8] });
    answer('walls.tag.save', { tagLine: 'Alva and 1 more', tagCount: 2 });
    // The wording comes from the server's answer here, not from the names in the rows.
    expect(line().text()).toBe('Alva and 1 more');
  });

  test('of somebody else opens the list, or hides when there is none', () => {
    const $place = place();
    const tags = new AccountTagLineController($place, false, false, 7, 3);
    expect($place.hasClass('notDisplayed')).toBe(true);
    tags.updateTagLine('Noah', 1);
    line().trigger('click');
    answer('walls.tagged.accounts', list(9));
    expect(asked('walls.tagged.accounts')).toMatchObject({ contentId: 7, contentId2: 3 });
  });
});
