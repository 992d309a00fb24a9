/*
 * Plays through the sign-up page from the choice of a figure to the refusal of a finished account,
 * with a fake socket in the server's place. Before each test the page is built from its real
 * markup, the girl is chosen and the dress-up page opened; after each one the page is left by its
 * "Back" button, which also ends the draft. The small helpers press, pick and write as a player
 * would and then read the result from the DOM.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AvatarPaintCanvas } from '../../players/avatars/AvatarPaintCanvas.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { parseFJOR } from '../../framework/pages/fjorTagFactory.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { LandingPageController } from '../landingpage/LandingPageController.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import consent from '../consent/Consent.overlayTemplate.fjor?raw';
import { logIn } from '../../testing/logIn.ts';
import { AvatarItemFactory } from '../../players/avatars/AvatarItemFactory.ts';
import pageFile from './createaccount.fjor?raw';
import { CreateAccountController } from './CreateAccountController.ts';

const [EYES, BODY, OTHER_BODY, HAIR, TOP, OTHER_TOP, JEANS] = [3, 1, 6, 15, 39, 40, 48];
/**
 * Pairs of aiid and category. The two bodies share category 19 and the two tops category 2, so
 * each pair can be used to swap one for the other.
 */
const nItems = [
  [EYES, 20],
  [BODY, 19],
  [OTHER_BODY, 19],
  [HAIR, 18],
  [TOP, 2],
  [OTHER_TOP, 2],
  [JEANS, 1],
].map(([aiid, category]) => ({ aiid, category, gender: 1 }));

const landingPage = { showPage: vi.fn(), showSignupAndLoginField: vi.fn() };

/**
 * Looked up at each call, so that the helpers talk to the newest socket and not to one of an
 * earlier test.
 */
const server = () => FakeSocket.last;
/**
 * The clock moves on by 50 ms, so that timers due by then have run before the test looks at the
 * page.
 */
const press = (selector: string) => {
  $(selector).trigger('click');
  vi.advanceTimersByTime(50);
};
const pick = (tile: number) => {
  $('.createaccount-item').eq(tile).trigger('click');
  vi.advanceTimersByTime(50);
};
/**
 * Setting a value by script fires no event, and the form checks its fields on "input", so that is
 * triggered by hand.
 */
const write = (field: 'name' | 'password', words: string) => $(`.createaccount-${field}`).val(words).trigger('input');
const error = (field: 'name' | 'password') => $(`.createaccount-${field}-error`).text();
const hasDone = () => $('.createaccount-done').css('visibility') === 'visible';
/**
 * Counts tiles in the document only. Shelves of other tabs are detached, so eyes, body and hair
 * don't count while the tops are shown.
 */
const worn = () => $('.createaccount-item.selected').length;

function openPage(): void {
  // Takes what lies between the body tag and the next script tag; without a match the markup is
  // empty.
  const [, markup = ''] = /<body>([\s\S]*?)<script>/.exec(pageFile) ?? [];
  $('#frame').append($new('div').html(parseFJOR(markup)));
  new CreateAccountController();
  server().answer('newbie.items.get', { nItems });
}

beforeEach(async () => {
  await logIn();
  useTemplates(consent);
  vi.spyOn(AvatarPaintCanvas.prototype, 'setAvatar').mockReturnThis();
  vi.spyOn(AvatarPaintCanvas.prototype, 'paint').mockReturnValue(true);
  vi.spyOn(AvatarItemFactory, 'get').mockReturnValue({
    getAiidsForCreation: () => [EYES, BODY, HAIR],
  } as unknown as AvatarItemFactory);
  // Forbids all but letters, digits and spaces. The form ignores case in its test, so "Mira Moon"
  // passes and "Mira_" doesn't.
  vi.spyOn(RealmUtil.get(), 'getLegalCharactersRegExpString').mockReturnValue('[^a-z0-9 ]');
  vi.spyOn(LandingPageController, 'get').mockReturnValue(landingPage as unknown as LandingPageController);
  vi.spyOn(window.history, 'go').mockReturnValue();
  $('#contentarea').remove(); // pages have no place before the log-in
  openPage();
  $('.createaccount-girl input').trigger('click');
  press('.createaccount-gender .createaccount-next');
});

// The draft lies in sessionStorage and would outlast the test; leaving from the first page drops
// it, so the next test begins with nothing made.
afterEach(() => press('.createaccount-gender .createaccount-back'));

test('a second tap takes a top off; a body can only be swapped', () => {
  press('.tab[data-layer="TOPS"]');
  pick(0);
  expect(worn()).toBe(1);
  // The second top takes the place of the first, so the count stays at 1.
  pick(1);
  expect(worn()).toBe(1);
  press('.createaccount-item.selected');
  expect(worn()).toBe(0);
  press('.tab[data-layer="BODIES"]');
  // The same tap that took the top off leaves the body on.
  press('.createaccount-item.selected');
  expect(worn()).toBe(1);
});

test('"Back" in the browser leads back by one page, and the clothes stay on', async () => {
  press('.tab[data-layer="TOPS"]');
  pick(0);
  press('.createaccount-dressup .createaccount-next');
  const turn = async (way: 'back' | 'forward') => {
    // popstate comes some time after the call, so the listener has to be there first, and the page
    // is read only once it has fired.
    const turned = new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }));
    window.history[way]();
    await turned;
    return $('.createaccount').attr('data-page');
  };
  // The turns run one after the other, starting from the form: back to dressup, back to gender,
  // forward to dressup.
  expect([await turn('back'), await turn('back'), await turn('forward')]).toEqual(['dressup', 'gender', 'dressup']);
  press('.tab[data-layer="TOPS"]');
  expect(worn()).toBe(1);
});

test('what somebody has made is there again after a reload, and gone once they have left', () => {
  press('.tab[data-layer="TOPS"]');
  pick(0);
  write('name', 'Mira Moon');
  // Builds the page again while sessionStorage stays, as it does when a browser reloads a tab.
  const reload = () => {
    $('.createaccount').remove();
    openPage();
    return [$('.createaccount-gender .choice').eq(0).is(':checked'), $('.createaccount-name').val()];
  };
  expect(reload()).toEqual([true, 'Mira Moon']);
  press('.createaccount-gender .createaccount-next');
  press('.tab[data-layer="TOPS"]');
  expect(worn()).toBe(1);
  press('.createaccount-gender .createaccount-back');
  expect(reload()).toEqual([false, '']);
});

test('a name is judged once it was written; an answer for an older one changes nothing', () => {
  press('.createaccount-dressup .createaccount-next');
  write('password', 'paperkite7');
  // The underscore is refused at once, though the field was never left.
  write('name', 'Mira_');
  expect(error('name')).toBe('[1170]');
  write('name', 'Mira Moon');
  expect([error('name'), server().names().includes('account.create.name.validate')]).toEqual(['', false]);
  // Leaving the field lets the server be asked. From here on, every name without a fault of its
  // own is sent as it is written.
  $('.createaccount-name').trigger('blur');
  const refusal = { errorType: 3, isCustom: true, nameValidationReasonLumt: 5720, name: 'Mira Moon' };
  // The field has moved on before the refusal of "Mira Moon" arrives, so no error may appear.
  write('name', 'Mira Sun');
  server().answer('account.create.name.validate', refusal);
  expect(error('name')).toBe('');
  write('name', 'Mira Star');
  server().answer('account.create.name.validate', { name: 'Mira Star' });
  expect(hasDone()).toBe(true);
  // The password now contains the name, which is refused and hides the button again.
  write('password', 'Mira Star 7');
  expect([error('password'), hasDone()]).toEqual(['[2918]', false]);
});

test('a refusal at the end brings the form back as it was, a no to the terms the landing page', () => {
  vi.spyOn(ClientContext.get(), 'getClientData').mockReturnValue(undefined);
  vi.spyOn(RealmUtil.get(), 'getInterestsActive').mockReturnValue(false);
  press('.createaccount-dressup .createaccount-next');
  write('password', 'paperkite7');
  write('name', 'Mira Moon');
  $('.createaccount-name').trigger('blur');
  // The submit below goes on only if name and password are both valid, so the name must have its
  // answer first.
  server().answer('account.create.name.validate', { name: 'Mira Moon' });
  $('.createaccount-form').trigger('submit');
  press('.consent-terms .consent-yes');
  $('#overlayContainer .consent-ages').val(40).trigger('change');
  press('#overlayContainer .consent-done');
  press('#overlayContainer .consent-family .consent-yes');
  press('#overlayContainer .consent-own .consent-yes');
  vi.advanceTimersByTime(1000);
  // No clothes were picked, so the aiids are the three that the factory gives, and 3 is the girl's
  // pose in Outfit.
  expect(server().packet('account.create.submit')).toMatchObject({
    name: 'Mira Moon',
    aiids: [EYES, BODY, HAIR],
    poseId: 3,
    consentResult: { isParent: true, consentType: 3 },
  });
  server().answer('account.create.submit', { errorType: 3, isCustom: true, nameValidationReasonLumt: 5720 });
  expect([error('name'), $('.createaccount-password').val()]).toEqual(['[5720]', 'paperkite7']);
  // Forgets earlier calls, so that the one counted below comes from this press.
  landingPage.showPage.mockClear();
  press('.createaccount-gender .createaccount-back');
  expect(landingPage.showPage).toHaveBeenCalledTimes(1);
});
