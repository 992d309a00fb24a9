/*
 * Plays a player's way through the consent overlay by pressing its buttons, and checks the record
 * that comes out at the end. XMLHttpRequest and the socket are replaced by fakes, so each test
 * decides when the age service and the game server answer, and with what. Timers run only when a
 * test advances them, which is why presses and endings move the clock. Most tests begin with open
 * and read the shared result; those about Tesku Lite go in through openTeskuLiteOverlay and look
 * at the packet, the account or the profile slot instead.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { ConsentRecord } from '../../../contract/consent.ts';
import simpleText from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $ } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { FakeRequests } from '../../framework/testing/FakeRequests.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { InterestsController } from '../interests/InterestsController.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { profile } from '../profile/slot.ts';
import { logIn } from '../../testing/logIn.ts';
import { ConsentOverlay } from './ConsentOverlay.ts';
import markup from './Consent.overlayTemplate.fjor?raw';
import { openTeskuLiteOverlay } from './openTeskuLiteOverlay.ts';

/**
 * Undefined until the overlay has reported, null once it has ended without consent. The difference
 * shows whether a test has waited long enough.
 */
let result: ConsentRecord | null | undefined;

/**
 * Looks only within the shown page, because several steps have a button of the same name, such as
 * yes. The 600 ms let the timers of the press run before the next step.
 */
const press = (button: string) => {
  $(`.consent-overlay > .isShown .consent-${button}`).trigger('click');
  vi.advanceTimersByTime(600);
};
/**
 * Setting a value by script fires no event, so change is triggered by hand. After done the request
 * to the age service is open.
 */
const choose = (age: number) => {
  $('.consent-ages').val(age).trigger('change');
  press('done');
};
/**
 * Takes the word after the first match in the class, so "consent-own isShown" gives "own". With no
 * page shown the result is undefined.
 */
const page = () => /consent-(\w+)/.exec($('.consent-overlay > .isShown').attr('class') ?? '')?.[1];
/**
 * Looks the request up at each call. To answer an older one later, keep it in a variable before
 * the next age is chosen.
 */
const service = () => FakeRequests.to('/v1/countries/child-age');

function open(isSignUp: boolean): void {
  new ConsentOverlay((given) => {
    result = given;
  }, isSignUp);
}

beforeEach(async () => {
  await logIn({ a: 0, bts: 0 });
  result = undefined;
  // The list is shared by all tests, and one of them counts its entries.
  FakeRequests.open.length = 0;
  vi.stubGlobal('XMLHttpRequest', FakeRequests);
  vi.spyOn(RealmUtil.get(), 'getInterestsActive').mockReturnValue(false);
  // Matters only where no country is known: 15 would then count as a minor, 16 would not.
  vi.spyOn(RealmUtil.get(), 'getSelfConsentAge').mockReturnValue(16);
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false); // its clock stands still
  useTemplates(markup + simpleText);
});

// The presses are those after the age has been chosen. An empty country stands for adults, who get
// to their next page without an answer from the age service.
test.each<[what: string, age: number, country: string, isMinor: boolean, presses: string[], ConsentRecord | null]>([
  [
    'a child in Britain starts at once',
    11,
    'GB',
    true,
    [],
    { countryCode: 'GB', age: 11, consentType: 1, underage: true },
  ],
  ['a player of 16 says yes', 16, 'GB', false, ['yes'], { countryCode: 'GB', age: 16, consentType: 3 }],
  ['a player of 14 in the US says no', 14, 'US', false, ['no'], { countryCode: 'US', age: 14, consentType: 1 }],
  ['a parent says yes', 40, '', false, ['yes', 'yes'], { isParent: true, consentType: 3 }],
  ['other adults stay outside', 40, '', false, ['no', 'close'], null],
])('sign-up: %s', (_what, age, country, isMinor, presses, expected) => {
  open(true);
  press('yes');
  choose(age);
  if (country) service().answer({ country, isMinor });
  for (const button of presses) press(button);
  vi.advanceTimersByTime(1000);
  expect(result).toEqual(expected);
});

// Here the country asks for a parent, unlike the child in Britain above, whose sign-up ends
// without another press.
test('a child in the US gives the address of a parent, twice and without blanks', () => {
  open(true);
  press('yes');
  choose(11);
  service().answer({ country: 'US', isMinor: true });
  // The domain has no dot, so the field is marked as invalid while typing.
  $('.consent-address').val(' papa@post ').trigger('input');
  expect($('.consent-address').attr('aria-invalid')).toBe('true');
  $('.consent-address').val(' papa@post.example ').trigger('input');
  $('.consent-repeat').val('papa@post.example').trigger('input');
  press('send');
  // The second press falls into the time before the answer and must not send another request.
  press('send');
  expect(FakeSocket.last.names().filter((name) => name === 'account.email.isItBlocked')).toHaveLength(1);
  // A blocked address brings up an alert and no result. Texts show as their id in brackets here.
  // Once the alert is closed, the same address can be sent again.
  FakeSocket.last.answer('account.email.isItBlocked', { blocked: 2 });
  expect($('.simpleText-content').text()).toBe('[2957]');
  OverlayController.get().closeTop();
  vi.advanceTimersByTime(1000);
  press('send');
  // An answer without blocked lets the address through, and the record holds it trimmed.
  FakeSocket.last.answer('account.email.isItBlocked', {});
  vi.advanceTimersByTime(1000);
  expect(result).toEqual({
    countryCode: 'US',
    age: 11,
    consentType: 5,
    underage: true,
    parentEmail: 'papa@post.example',
  });
});

test('only the newest age counts, whenever the answers come; without the service the own age of the realm does', () => {
  open(true);
  press('yes');
  choose(11);
  const late = service();
  choose(17);
  press('done'); // waiting is no reason to begin anew
  expect(FakeRequests.open.length).toBe(2);
  // The realm's own age decides now: 17 is not below 16, so the player answers alone, and the
  // record has no country.
  service().fail();
  expect(page()).toBe('own');
  // This answer belongs to the age of 11. Were it heard, the page would change and the yes would
  // miss its button.
  late.answer({ country: 'GB', isMinor: true });
  press('yes');
  vi.advanceTimersByTime(1000);
  expect(result).toEqual({ age: 17, consentType: 3 });
});

// The right button of the question leads back to the terms, the left one confirms the no and ends
// with null.
test('a no to the terms is asked once more', () => {
  open(true);
  press('no');
  $('.simpleText-button-right').trigger('click');
  vi.advanceTimersByTime(1000);
  expect(page()).toBe('terms');
  press('no');
  $('.simpleText-button-left').trigger('click');
  vi.advanceTimersByTime(1000);
  expect(result).toBeNull();
});

test('newcomers take their interests along', () => {
  vi.spyOn(RealmUtil.get(), 'getInterestsActive').mockReturnValue(true);
  // The common setup has logged somebody in, but the picker for newcomers is meant for those
  // without a login.
  vi.spyOn(ClientContext.get(), 'isLoggedIn').mockReturnValue(false);
  const picker = vi.spyOn(InterestsController.get(), 'openForNewcomer').mockImplementation((given, onClose) => {
    // The picker writes into the record it is given, so the overlay has to report that same object
    // after onClose.
    given.interests = ['Kites'];
    onClose();
  });
  open(true);
  press('yes');
  choose(40);
  press('yes');
  press('no');
  vi.advanceTimersByTime(1000);
  expect(result).toEqual({ isParent: true, consentType: 1, interests: ['Kites'] });
  expect(picker).toHaveBeenCalledTimes(1);
});

test('somebody in Tesku Lite who says yes is out of it', () => {
  const { account } = { account: ClientContext.get().getAccount() };
  account.setTeskuLite(1);
  openTeskuLiteOverlay(2926, true);
  choose(17);
  service().answer({ country: 'GB', isMinor: false });
  press('yes');
  vi.advanceTimersByTime(1000);
  expect(FakeSocket.last.packet('account.change.consent')).toMatchObject({ nct: 3, a: 17, c: 'GB' });
  // The account changes only with this answer, not when the packet is sent.
  FakeSocket.last.answer('account.change.consent', {});
  expect([account.isTeskuLite(), ClientContext.get().getUserAge()]).toEqual([false, 17]);
});

test('a child who waits for a parent sees the address, also where nobody knows the country', () => {
  // Both address and age must be there, or the overlay would ask anew without a look at the age
  // service.
  ClientContext.get().getClientData()?.updateConsentData('papa@post.example', 11);
  const openSettings = vi.fn();
  const others = { openNameChange: vi.fn(), expectBadges: vi.fn(), unlockBadges: vi.fn() };
  profile.current = { ...others, openSettings };
  openTeskuLiteOverlay(2926, true);
  service().fail();
  // With no country known, 11 is below the realm's 16, so the settings open and no consent page
  // does.
  expect([openSettings.mock.calls, page()]).toEqual([[[true]], undefined]);
  // The slot outlives the test, so it is emptied for those that follow.
  profile.current = undefined;
});
