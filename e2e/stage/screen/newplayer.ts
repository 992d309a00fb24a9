/*
 * Shows what a new player meets, from consent and the first guided pages to passwords, interests
 * and rules, each as a scene of its own. The server's answers are set first, then the scenes are
 * handed over to be opened in turn. The guided pages depend on a shared number, which a scene sets
 * before it starts the flow.
 */
import { ConsentOverlay } from '../../../client/screens/consent/ConsentOverlay.ts';
import { showLiteNotice } from '../../../client/screens/consent/openTeskuLiteOverlay.ts';
import { $, $new } from '../../../client/framework/dom/ElementSet.ts';
import { loadPurifier } from '../../../client/framework/dom/insertInertMarkup.ts';
import { InterestsController } from '../../../client/screens/interests/InterestsController.ts';
import { NewbieFlowController } from '../../../client/screens/newbie/NewbieFlowController.ts';
import { AccountDeleteRestoreController } from '../../../client/screens/password/AccountDeleteRestoreController.ts';
import { ChangePasswordOverlay } from '../../../client/screens/password/ChangePasswordOverlay.ts';
import { RulesOverlayController } from '../../../client/screens/rules/RulesOverlayController.ts';
import { NewbieWelcomePage } from '../../../contract/codes/accounts.ts';
import { GUIDES } from '../../../realm/accounts/guides.ts';
import { openInTurn } from './openInTurn.ts';
import { pause } from './prepare.ts';
import { setStage } from './standIns.ts';

await loadPurifier();
/**
 * Read anew at each request, so the answer follows what the latest wall scene put here.
 */
let seen = 0;
await setStage({
  'newbie.get.pagesseen': () => ({ pageSeenFlags: seen }),
  'realmData.get': () => ({ ...GUIDES, serverTime: Date.now(), selfConsentAge: 16 }),
  'interests.get.all': () => ({
    interests: ['Dragons', 'Drama', 'Drawing', 'Judo'],
    accountinterests: ['Kites', 'Baking', 'Comics', 'Football'],
  }),
});

$('#pavrin_content').append($new('div').attr('id', 'flyingStuff')).append($new('div').attr('id', 'aniventContainer'));

/** Consent, gone through as far as the presses lead. */
const consent =
  (isSignUp: boolean, age: number, ...presses: string[]) =>
  async () => {
    new ConsentOverlay(() => undefined, isSignUp);
    for (const press of presses) {
      // The age is filled in just before the press that confirms it. A scene without .consent-done
      // never uses its age, which is why terms and age can pass 0.
      if (press === '.consent-done') $('.consent-ages').val(age).trigger('change');
      // Only the page shown now is pressed, since .consent-yes is used on more than one: own
      // presses it twice, on two different pages.
      $(`.consent-overlay > .isShown ${press}`).trigger('click');
      await pause(600);
    }
  };

const rules = RulesOverlayController.get();
const wall = (pagesSeen: number) => async () => {
  // Must be set before init, whose flow may ask for it. checkPage waits until init has called
  // back.
  seen = pagesSeen;
  $('#frame')
    .empty()
    .append($new('nav').attr('id', 'mainmenu').append($new('button', 'mainmenu-wallm')));
  await new Promise<void>((resolve) => NewbieFlowController.init(resolve, () => undefined));
  NewbieFlowController.get().checkPage(NewbieWelcomePage.WALLM);
};

const scenes: Record<string, () => unknown> = {
  guide: wall(0),
  intro: async () => {
    // wall returns a function, hence the second pair of brackets.
    await wall(512)();
    await pause(5000);
  },
  welcome: async () => {
    // Counts on an earlier wall scene, as init is called nowhere else here. 513 is 512 + 1, so the
    // lowest bit is set besides the one from intro.
    NewbieFlowController.get().removeFirstPage();
    await wall(513)();
  },
  delete: () => AccountDeleteRestoreController.openDeleteOverlay(),
  changePassword: () => new ChangePasswordOverlay().openOverlay(),
  terms: consent(true, 0),
  age: consent(true, 0, '.consent-yes'),
  family: consent(true, 30, '.consent-yes', '.consent-done'),
  own: consent(true, 30, '.consent-yes', '.consent-done', '.consent-yes'),
  refused: consent(true, 30, '.consent-yes', '.consent-done', '.consent-no'),
  parent: async () => {
    await consent(false, 0)();
    // Without presses consent returns at once, so the overlay gets its time here before the field
    // is filled.
    await pause(500);
    // A value set from code fires no event by itself, so the input event is sent by hand.
    $('.consent-address').val('papa.moon@post').trigger('input');
  },
  lite: () => showLiteNotice(2940),
  interests: async () => {
    InterestsController.get().openInterestsOverlay();
    await pause(400);
    // Three of the four interests begin with these letters; Judo does not.
    $('.interests input').val('dra').trigger('input');
  },
  rules: () => rules.openShort(),
  fullRules: () => rules.openFull(),
  support: () => rules.openSupport(),
  quiz: () => rules.openUploadQuiz('one by one', false, () => undefined),
  quizForAll: () => rules.openUploadQuiz('all at once', true, () => undefined),
};
openInTurn(scenes);
