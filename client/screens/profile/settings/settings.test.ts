/*
 * Tests the settings dialog and the change of name through their markup, with a fake socket in
 * place of the server. A test opens an overlay, presses its buttons by selector, and plays the
 * server with `answer` or `refuse`. Time is faked as well, so pauses and delayed work pass only
 * when a test moves the clock. Texts appear as their number in brackets, which lets the
 * expectations name them without any wording.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ConsentType } from '../../../../contract/codes/accounts.ts';
import type { AccountSettings } from '../../../../contract/settings.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import dialogMarkup from '../../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { reload } from '../../../framework/start/reload.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { logIn } from '../../../testing/logIn.ts';
import { friendFinder } from '../../friendfinder/slot.ts';
import settingsMarkup from './AccountSettings.overlayTemplate.fjor?raw';
import { AccountSettingsController } from './AccountSettingsController.ts';
import nameMarkup from './ChangeName.overlayTemplate.fjor?raw';
import { ChangeNameController } from './ChangeNameController.ts';

// With `spy` the module keeps its real code, but its exports can be replaced and counted.
vi.mock('../../../framework/start/reload.ts', { spy: true });

/**
 * The clock moves on first, so that timers due by then run before the answer arrives.
 */
const answer = (name: string, body: object) => {
  vi.advanceTimersByTime(1);
  FakeSocket.last.answer(name, body);
};
/**
 * Marked as custom because handlers such as those for addresses show no other refusals. `more` can
 * add fields, like the name that was refused.
 */
const refuse = (name: string, more = {}) => answer(name, { isCustom: true, errorType: 5, errorText: 'No', ...more });
const press = (selector: string) => $(selector).trigger('click');
/**
 * In these tests the last button is the one that agrees.
 */
const answerQuestion = (place: 'first' | 'last') => {
  press(`#overlayContainer .simpleText-button-container button:${place}-child`);
  vi.advanceTimersByTime(1000);
};
/**
 * What was sent is a list of lists, so it is flattened before counting the requests by the name in
 * their header.
 */
const sent = (name: string) => FakeSocket.last.sent.flat().filter(({ _ }) => _.h === name).length;
const alerts: string[] = [];

beforeEach(async () => {
  // The test of a paid name counts on this sum.
  await logIn({ currency: 40_000 });
  useTemplates(settingsMarkup + nameMarkup + dialogMarkup);
  alerts.length = 0;
  // Keeps the tests from really reloading the page.
  vi.mocked(reload).mockReturnValue();
  vi.spyOn(window, 'alert').mockImplementation((words) => void alerts.push(String(words)));
});
afterEach(() => {
  OverlayController.get().closeAll();
  // Gives the closing a second to finish, so no overlay is left for the next test.
  vi.advanceTimersByTime(1000);
});

describe('settings', () => {
  const open = (data: AccountSettings, onlyConsent = false) => {
    // Opening asks for the data, so the answer has to follow it.
    AccountSettingsController.get().openSettingsOverlay(onlyConsent);
    answer('account.settings.get.data', data);
  };
  // Names come in the order of this list, not of the page, so the tests tell which sections exist
  // and not how they are arranged.
  const sections = () =>
    ['consent', 'age', 'emails', 'school', 'cookies', 'delete']
      .filter((name) => $(`.accountSettings-${name}`).length > 0)
      .join(' ');
  const textOf = (name: string) =>
    $(`.accountSettings-${name} p`)
      .elements.map((line) => line.textContent)
      .join('|');
  const { USER_CONSENT, PARENT_CONSENT_EMAIL, KWS_USER, NO_CONSENT } = ConsentType;

  // The two rows with `KWS_USER` belong together: the consent section is left out of the full
  // settings, yet shown when the dialog is opened for consent alone.
  it.each<[string, AccountSettings, boolean, string]>([
    ['of a player', { c: USER_CONSENT, b: 12 }, false, 'consent age emails school cookies delete'],
    ['without a yes', { c: NO_CONSENT, b: 0 }, false, 'consent emails school cookies delete'],
    ['whose parent is asked elsewhere', { c: KWS_USER, b: 12 }, false, 'age emails school cookies delete'],
    ['about consent alone', { c: KWS_USER, b: 12 }, true, 'consent'],
  ])('%s', (_who, data, onlyConsent, expected) => {
    open(data, onlyConsent);
    expect(sections()).toBe(expected);
  });

  // A small number is shown as a range of ages, while -86,400 seconds, one day before 1 January
  // 1970, is shown as the date 31 December 1969, here with an empty month.
  it.each([
    [0, '[2868]'],
    [12, '12-13'],
    [-86_400, '311969'], // the names of the months are a text
  ])('a birth of %i shows as %s', (b, expected) => {
    open({ c: USER_CONSENT, b });
    expect(textOf('age')).toBe(expected);
  });

  it('the school is text, and its pencil leads to the friend finder', () => {
    const openFinder = vi.fn();
    friendFinder.current = { open: openFinder };
    // Only the grades are given; the class has no name here, so its line ends after the colon. The
    // `<b>` in the school's name must appear as typed.
    vi.spyOn(RealmUtil.get(), 'getSchoolGrades').mockReturnValue({ 5: '5' });
    const f = { schoolName: '<b>Hill', schoolId: 1, schoolGrade: 5, schoolClass: 2, firstName: 'Ida' };
    open({ c: USER_CONSENT, b: 12, f });
    expect(textOf('school')).toBe('[1441]: <b>Hill|[1443]: 5|[1442]: |[1403]: Ida');
    press('.accountSettings-school .accountSettings-edit');
    expect(openFinder).toHaveBeenCalledExactlyOnceWith({ startInEditMode: true });
    friendFinder.current = undefined;
  });

  it('a consent that is taken back takes the addresses with it', () => {
    open({ c: PARENT_CONSENT_EMAIL, b: 12, p: 'mum@post.example', m: ['<b>me</b>@post.example'] });
    expect(textOf('emails')).toBe('<b>me</b>@post.example|mum@post.example');
    press('.accountSettings-consent .accountSettings-edit');
    press('.accountSettings-view > .button');
    answerQuestion('last');
    answer('account.change.consent', {});
    // Texts 2858 and 2859 are the ones for a missing parent's address, which shows that `p` went
    // too.
    expect([sections(), textOf('consent')]).toEqual(['consent cookies delete', '[2858]|[2859]']);
    expect(ClientContext.get().getAccount().isTeskuLite()).toBe(true);
  });

  it('the age goes by a new date of birth at once', () => {
    open({ c: USER_CONSENT, b: 17 });
    press('.accountSettings-age .accountSettings-edit');
    // The first of January has passed on any day of the year, so the age is exactly 6 whenever the
    // test runs.
    const year = new Date().getUTCFullYear() - 6;
    $('.accountSettings-view input').val(`${year}-01-01`);
    press('.accountSettings-view > .button');
    answer('account.save.birthdate', { lite: true });
    expect([ClientContext.get().getUserAge(), ClientContext.get().getUserBTS()]).toEqual([
      6,
      Date.UTC(year, 0, 1) / 1000,
    ]);
  });

  it('a refused date of birth is forgotten', () => {
    open({ c: USER_CONSENT, b: 12 });
    press('.accountSettings-age .accountSettings-edit');
    const save = (day: string) => {
      // Waits just over two seconds before saving, so the bare press further down is the one that
      // comes too soon.
      vi.advanceTimersByTime(2001);
      $('.accountSettings-view input').val(day);
      press('.accountSettings-view > .button');
    };
    // An empty date brings an alert and no request, hence one alert and one request in the end.
    save('');
    save('2012-02-03');
    press('.accountSettings-view > .button'); // too soon
    vi.advanceTimersByTime(1);
    expect([alerts, sent('account.save.birthdate')]).toEqual([['[2869]'], 1]);
    refuse('account.save.birthdate');
    press('.back-disc');
    expect(textOf('age')).toBe('12-13');
  });
});

describe('a new name', () => {
  const write = (name: string, repeat = name) => {
    $('.changeName-name').val(name).trigger('input');
    $('.changeName-repeat').val(repeat).trigger('input');
  };
  const error = () => $('#overlayContainer .errorwrapper').text();
  // Sends the event itself, cancelable so that a handler can prevent the default.
  const submit = () =>
    $('.changeName-form')
      .get()
      ?.dispatchEvent(new Event('submit', { cancelable: true }));
  beforeEach(() => {
    // Makes `<` and `>` the forbidden characters, which is what the case `<b>` runs into.
    vi.spyOn(RealmUtil.get(), 'getLegalCharactersRegExpString').mockReturnValue('[<>]');
    ChangeNameController.get().openOverlay();
    press('.changeName-yes');
  });

  // `Te  al ` has both a double space and one at the end; the message for the double space wins.
  it.each([
    [' Fox', '[1185]'],
    ['Fox ', '[1185]'],
    ['Te  al ', '[1186]'],
    ['<b>', '[1170]'],
  ])('"%s" is told at once', (name, expected) => {
    write(name);
    vi.advanceTimersByTime(1);
    expect([error(), sent('account.create.name.validate')]).toEqual([expected, 0]);
  });

  it('a late refusal of an older text stays silent', () => {
    write('Fox');
    vi.advanceTimersByTime(2);
    // Changed without an input event, so the refusal of `Fox` meets a field that already says
    // `Foxy`.
    $('.changeName-name').val('Foxy');
    refuse('account.create.name.validate', { name: 'Fox' });
    expect(error()).toBe('');
    write('Fox', 'Fux');
    submit();
    expect(error()).toBe('[3154]');
  });

  it('is paid once, and counts although the page was left', () => {
    write('Foxy');
    vi.advanceTimersByTime(2);
    // Submitted before the name has been validated, and again afterwards; the two together must
    // open a single question.
    submit();
    answer('account.create.name.validate', { name: 'Foxy' });
    submit();
    expect($('#overlayContainer .simpleText-overlay-container').length).toBe(1);
    answerQuestion('last');
    // The page is unloaded while the request is out, and the answer must still take effect: 40,000
    // less the 30,000 paid leaves 10,000.
    pavrin.getPage().doUnload();
    answer('account.name.change', {});
    expect([ClientContext.get().getClientData()?.getCurrency(), ClientContext.get().getAccountName()]).toEqual([
      10_000,
      'Foxy',
    ]);
    expect(sent('account.name.change')).toBe(1);
    // The reload is expected once the overlays are closed and the second has passed.
    OverlayController.get().closeAll();
    vi.advanceTimersByTime(1000);
    expect(reload).toHaveBeenCalledOnce();
  });
});
