/*
 * Plays the friend finder from the opening request to the last answer, with a fake socket in place
 * of the server and faked timers in place of waiting. A test opens the dialog, answers the
 * requests by name, presses or types in the overlay container, and then compares what is shown
 * with what was sent. Socket, overlays and clock are shared, so each test starts with a login and
 * ends with the overlays closed. Texts appear as their number in brackets, which is how a test
 * tells one page from another.
 */
import { afterEach, beforeEach, describe, expect, it, test, vi } from 'vitest';
import type { PupilRecord } from '../../../../contract/friendfinder.ts';
import dialogMarkup from '../../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $, $new } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import interestsMarkup from '../../interests/Interests.overlayTemplate.fjor?raw';
import { newbieGuide } from '../../newbie/slot.ts';
import { logIn } from '../../../testing/logIn.ts';
import { accountRecord } from '../../../testing/records.ts';
import markup from './Finder.overlayTemplate.fjor?raw';
import { FriendFinderControllerV2 } from './FriendFinderControllerV2.ts';

/**
 * The angle brackets are there on purpose: a name written into the page as markup would lose them,
 * and the comparisons of text would fail.
 */
const details = { schoolName: 'Hill <b>', schoolId: 7, schoolGrade: 5, schoolClass: 2, firstName: '<i>Signe' };
const place = { schoolId: 7, schoolGrade: 5, schoolClass: 2 };

/**
 * The clock moves on by 1 ms first, so that a request made just now has gone out before it is
 * answered. The 50 ms afterwards let the page react.
 */
const answer = (name: string, body: object) => {
  vi.advanceTimersByTime(1);
  FakeSocket.last.answer(name, body);
  vi.advanceTimersByTime(50);
};
/**
 * Returns the fields of the latest packet of that name without `_`, which belongs to the transport
 * and is needed only for addressing an answer.
 */
const asked = (name: string) => {
  vi.advanceTimersByTime(1);
  const { _, ...fields } = FakeSocket.last.packet(name);
  return fields;
};
/** Answers what was asked last, when others have been asked since. */
const later = (name: string) => {
  // `_` is read now, not when the answer is given. The returned function therefore still answers
  // this very request after a newer one of the same name has gone out.
  vi.advanceTimersByTime(1);
  const { _ } = FakeSocket.last.packet(name);
  return (body: object) => FakeSocket.last.receive({ ...body, _: { h: name, r: _.s, p: _.p, c: _.c } });
};
/**
 * Kept apart from the faked timers, because the browser measures elements in real time, which
 * advancing the fake clock does not bring about.
 */
const realTimeout = window.setTimeout.bind(window);
/** A list that has come into the document fills up when the browser has told its size. */
const measured = async () => {
  // Real time has to pass first, for the measuring; then the fake clock runs the timers that the
  // list has started with that size.
  await new Promise((resolve) => realTimeout(resolve, 60));
  vi.advanceTimersByTime(500);
};
const countOf = (name: string) => FakeSocket.last.names().filter((sent) => sent === name).length;
const press = (selector: string, index = 0) => $(`#overlayContainer ${selector}`).eq(index).trigger('click');
/**
 * Looks at the `hidden` attribute of the element itself, not at its parents. An element that isn't
 * there counts as not shown.
 */
const isShown = (selector: string) => $(`#overlayContainer ${selector}:not([hidden])`).length > 0;
const words = () => $('#overlayContainer .finder-words').text();
const canClose = () => $('#overlayContainer .fixedSizeOverlayCloseBtn').get()?.style.display !== 'none';
/**
 * Moves the clock on by a second before it counts, so an overlay that is still closing is not
 * taken for an open one. Calling it therefore also runs other timers that are due.
 */
const isOpen = () => {
  vi.advanceTimersByTime(1000);
  return OverlayController.get().getLength() > 0;
};
const type = (text: string) => {
  $('#overlayContainer .finder-school').val(text).trigger('input');
};

/**
 * The options are passed on in their order: the question of a new year, changing what was saved,
 * coming from the reminder. `answered` is spread last, so a test can override `showIncentivize`.
 */
function open(answered: object, ...options: boolean[]): void {
  FriendFinderControllerV2.openFriendFinder(...options);
  answer('friendfinder.load', { showIncentivize: false, ...answered });
}

// Login comes first, since the realm is changed after it. The mocked grades and classes contain 5
// and 2, the values in `details`, and also grade 10, to which a test changes. The fixed height
// gives the list a size to fill.
beforeEach(async () => {
  await logIn();
  useTemplates(markup + dialogMarkup + interestsMarkup);
  const realm = RealmUtil.get();
  vi.spyOn(realm, 'getSchoolGrades').mockReturnValue({ 5: '5', 10: '10' });
  vi.spyOn(realm, 'getSchoolClasses').mockReturnValue({ 1: 'A', 2: 'B' });
  $new('style', '', '.finder-list { overflow: auto; height: 500px; }').appendTo('#pavrin_content');
});
// The extra second lets closing overlays finish, so that their timers don't reach into the next
// test.
afterEach(() => {
  OverlayController.get().closeAll();
  vi.advanceTimersByTime(1000);
});

describe('by school', () => {
  // Text 1749, the question of a new year, is the one page here without a close button. Without
  // saved details that question makes no sense, so the first page, 1396, comes instead.
  it.each<[what: string, answered: object, options: boolean[], text: string]>([
    ['who has saved nothing', {}, [], '[1396]'],
    ['who has saved something', { data: details }, [], '[3055]'],
    ['who wants to change that', { data: details }, [false, true], '[3056]'],
    ['who is asked in a new year', { data: details }, [true], '[1749]'],
    ['who is asked about nothing', {}, [true], '[1396]'],
    ['who comes from the reminder', { showIncentivize: true }, [false, false, true], '[1396]'],
  ])('%s sees the page for that', (_who, answered, options, text) => {
    open(answered, ...options);
    expect([words(), canClose()]).toEqual([text, text !== '[1749]']);
  });

  // The second request is answered first and opens the dialog; the late answer to the first must
  // not lay another one over it.
  it('two quick presses open one dialog', () => {
    FriendFinderControllerV2.openFriendFinder();
    const answerFirst = later('friendfinder.load');
    open({});
    answerFirst({ showIncentivize: false });
    expect(OverlayController.get().getLength()).toBe(1);
  });

  it('finds schools for what was typed last, and only one that was picked counts', () => {
    open({ data: { ...details, schoolId: 0, schoolName: '' } }, false, true);
    // Both letters come within the pause of 300 ms, so the timer starts again and there is one
    // search, for "hi". With "hil" afterwards that makes two requests, not three.
    for (const text of ['h', 'hi']) type(text);
    vi.advanceTimersByTime(301);
    const answerFirst = later('friendfinder.find.schools');
    type('hil');
    vi.advanceTimersByTime(301);
    expect([asked('friendfinder.find.schools'), countOf('friendfinder.find.schools')]).toEqual([
      { searchString: 'hil' },
      2,
    ]);
    // This answer is for "hi" while "hil" was searched last. It comes too late and must not open
    // the list.
    answerFirst({ searchString: 'hi', schools: [{ id: 9, name: 'Hi' }] });
    expect(isShown('.finder-schools')).toBe(false);
    const schools = [
      { id: 7, name: 'The <i>Hill' },
      { id: 0, name: 'Hilltop' },
    ];
    answer('friendfinder.find.schools', { searchString: 'hil', schools });
    // The match ignores case and bolds the letters as the school spells them: "Hil" from each of
    // the two names, hence "HilHil".
    expect($('#overlayContainer .finder-match b').text()).toBe('HilHil');
    // A school with id 0 is a plain line that can't be picked, so pressing it leaves the form
    // incomplete and the right button hidden.
    press('.finder-match', 1);
    expect(isShown('.finder-button2')).toBe(false);
    press('.finder-match');
    expect([$('#overlayContainer .finder-school').val(), isShown('.finder-button2')]).toEqual(['The <i>Hill', true]);
    // Picking fills the field with a new text, which must not start a search of its own: the count
    // stays at 2 after the pause.
    vi.advanceTimersByTime(400);
    expect(countOf('friendfinder.find.schools')).toBe(2);
    // The text is the same as before, yet a key in the field gives up the picked school, and the
    // form is incomplete again.
    $('#overlayContainer .finder-school').trigger('keyup'); // an arrow key
    expect(isShown('.finder-button2')).toBe(false);
  });

  it('a save leads to the class, and comes back to the form after a refusal', () => {
    open({ data: details }, false, true);
    press('.finder-button2');
    // The school goes out as its id; its name is not sent.
    expect(asked('friendfinder.save')).toEqual({ ...place, firstName: '<i>Signe' });
    answer('friendfinder.save', { isCustom: true, errorType: 5, errorText: 'No' });
    // Pressing save hides the button, and a refusal doesn't bring it back. The next change of a
    // field does, here the new first name.
    expect([window.alert, isShown('.finder-button2')]).toEqual([expect.anything(), false]);
    expect(window.alert).toHaveBeenCalledWith('No');
    $('#overlayContainer .finder-name').val('Ida').trigger('input');
    press('.finder-button2');
    answer('friendfinder.save', {});
    expect(asked('friendfinder.search2')).toEqual({ ...place, index: 0, amount: 15 });
  });

  it('who searches saves nothing, also when a school is missing', () => {
    open({ data: details });
    press('.finder-button2');
    press('.finder-missing');
    // With no name typed, the form shows an error and sends nothing.
    press('.finder-send');
    expect([$('#overlayContainer .errorwrapper').text(), countOf('friendfinder.feedback')]).toEqual(['[3109]', 0]);
    $('#overlayContainer .finder-missingName').val('Moon');
    press('.finder-send');
    answer('friendfinder.feedback', { isCustom: true, errorType: 5, exists: true });
    press('.simpleText-button-container button');
    vi.advanceTimersByTime(1000);
    // The way back leads to the search page, not to the page for changing, and the fields keep
    // their values: the search below still asks for school 7, grade 5, class 2.
    expect(words()).toBe('[3095]');
    press('.finder-button2');
    expect([asked('friendfinder.search2'), countOf('friendfinder.save')]).toEqual([
      { ...place, index: 0, amount: 15 },
      0,
    ]);
  });

  // `isSettled` says whether the newbie guide is told that the question is done. A refused yes
  // closes the dialog all the same but doesn't tell the guide, so its calls are 0 instead of 1.
  it.each<[what: string, change: boolean, refused: boolean, message: string, isSettled: boolean]>([
    ['a yes', false, false, 'friendfinder.set.validated', true],
    ['a yes that is refused', false, true, 'friendfinder.set.validated', false],
    ['a yes to what was changed right there', true, false, 'friendfinder.save', true],
  ])('the question of a new year ends with %s', (_what, change, refused, message, isSettled) => {
    const setFriendFinderValidationPopUpFalse = vi.fn();
    newbieGuide.current = { setFriendFinderValidationPopUpFalse } as unknown as typeof newbieGuide.current;
    open({ data: details }, true);
    // Grade 10 differs from the saved 5, so the yes goes out as a save instead of a mere
    // confirmation.
    if (change) $('#overlayContainer .finder-grade').val('10').trigger('change');
    press('.finder-button2');
    answer(message, refused ? { isCustom: true, errorType: 5 } : {});
    expect([isOpen(), setFriendFinderValidationPopUpFalse.mock.calls.length]).toEqual([false, Number(isSettled)]);
    // The slot is shared by all tests, so the stub is taken out again.
    newbieGuide.current = undefined;
  });
});

describe('those who were found', () => {
  const pupil = (id: number, more: Partial<PupilRecord> = {}): PupilRecord => ({
    account: accountRecord(id),
    firstName: `<b>${id}`,
    details: '5 B',
    classHit: false,
    isFriend: false,
    ...more,
  });
  // Headings and people come in the order of the document, so one comparison covers both the
  // grouping and the sequence.
  const rows = () =>
    $('#overlayContainer .finder-band, #overlayContainer .finder-about').elements.map((row) => row.textContent);
  const search = async (results: PupilRecord[], total = 0) => {
    open({ data: details });
    // The first press leads from the player's own details to the search form, the second one sends
    // the search.
    press('.finder-button2');
    press('.finder-button2');
    answer('friendfinder.search2', { results, total });
    await measured();
  };

  it('stand under their class and their school, and are asked once', async () => {
    await search([pupil(9, { classHit: true }), pupil(5, { classHit: true, isFriend: true }), pupil(7)], 30);
    expect(rows()).toEqual(['[1449]', '<b>9, 5 B', '<b>5, 5 B', '[1446]', '<b>7, 5 B']);
    press('.finder-choose', 1); // a friend
    expect(isShown('.framed-ribbon .button')).toBe(false);
    // Row 2 is ticked once and row 0 three times: on, off, on. Both are chosen in the end, 7
    // before 9.
    for (const row of [2, 0, 0, 0]) press('.finder-choose', row);
    press('.framed-ribbon .button');
    // The second press must not send the requests again, which the count of 1 checks.
    press('.framed-ribbon .button');
    expect([asked('friendfinder.send.friend_requests2'), countOf('friendfinder.send.friend_requests2')]).toEqual([
      { accountIds: [-7, 9] },
      1,
    ]);
    answer('friendfinder.send.friend_requests2', {});
    expect(isOpen()).toBe(false);
  });

  it('come page by page, each once', async () => {
    $('#pavrin_content style').text('.finder-list { height: 9000px; }'); // one page doesn't fill it
    // All at a school of others.
    await search(Array.from({ length: 15 }, (_, i) => pupil(20 + i, { firstName: '', details: '' })));
    expect(rows().slice(0, 2)).toEqual(['Hill <b>', '']);
    vi.advanceTimersByTime(1300);
    // The first page brought 15 people, numbers 0 to 14, so the next one has to begin at 15 for
    // nobody to come twice.
    expect(asked('friendfinder.search2')).toMatchObject({ index: 15 });
  });

  it('can be nobody', async () => {
    await search([]);
    expect([$('#overlayContainer .finder-summary').text(), rows()]).toEqual(['[3058]', []]);
  });
});

test('by interests: three are named, the others counted, and what changes in the picker shows at once', () => {
  vi.spyOn(RealmUtil.get(), 'getInterestsActive').mockReturnValue(true);
  FriendFinderControllerV2.openFriendFinder();
  const tags = (selector: string) =>
    $(`#overlayContainer ${selector} .finder-tag`).elements.map((tag) => tag.textContent);
  answer('interests.get.account', { accountinterests: ['Kites', 'Art', '<b>', 'Yoga', 'Chess'] });
  // Account 9 has no entry in the map, which must be read as no interests.
  answer('interests.friend.suggestions', {
    friendsuggestions: [accountRecord(8), accountRecord(9)],
    accountinterestmap: { 8: ['Yoga', 'Kites', 'Art', 'Chess', 'Judo'] },
  });
  // Sorted, the five are "<b>", Art, Chess, Kites and Yoga: three get a tag, and the other two
  // become the count.
  expect(tags('.finder-own')).toEqual(['<b>', 'Art', 'Chess', '[6870]']);
  const shared = tags('.finder-tags');
  // Four of the five interests are shared, which gives three tags and a count. They are shuffled,
  // so the test checks their number and that Judo, which the player hasn't chosen, is missing.
  expect([shared.length, shared.includes('Judo')]).toEqual([4, false]);

  press('.finder-edit');
  answer('interests.get.all', { interests: ['Judo'], accountinterests: ['Art'] });
  press('.chip button');
  $('#overlayContainer .interests input').val('judo').trigger('input');
  press('.interests-match');
  // Art loses its tag, and Judo is added at the end, behind the count.
  expect(tags('.finder-own')).toEqual(['<b>', 'Chess', '[6870]', 'Judo']);
});
