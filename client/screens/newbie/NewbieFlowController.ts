import { NewbieWelcomePage } from '../../../contract/codes/accounts.ts';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { AvatarGender } from '../../../contract/codes/items.ts';
import { UserTrackingType } from '../../../contract/codes/startUp.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { AvatarPaintController } from '../../players/avatars/AvatarPaintController.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { part } from '../../framework/pages/template.ts';
import { startTimeout, stopTimer } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { UserTrackingUtil } from '../../framework/util/UserTrackingUtil.ts';
import { SpecialCharOverlay } from '../../players/guides/SpecialCharOverlay.ts';
import { friendFinder } from '../friendfinder/slot.ts';
import { FirstPageIntro } from './FirstPageIntro.ts';
import { welcomeText } from './pageTexts.ts';
import { newbieGuide, type NewbieGuide } from './slot.ts';
import { guideTarget, WelcomeCloth } from './WelcomeCloth.ts';

const { NOT_APPLICABLE, GET_STARTED, WALLM, WALLM2 } = NewbieWelcomePage;

/** Nobody waits longer for the guide's picture, in ms. */
const PATIENCE = 5000;
/** How often the guide looks whether the player is free, in ms. */
const LOOK_AGAIN = 300;

/** Shows new players around: says hello, and greets once on each page, whatever device they use. */
export class NewbieFlowController implements NewbieGuide {
  static #instance: NewbieFlowController | undefined;

  #pagesSeen: number;
  /** A new school year has begun: are the player's details still right? Each page asks until there is an answer. */
  #asksForSchool: boolean;
  readonly #isForBoys = ClientContext.get().getClientData()?.getGender() === AvatarGender.BOY;
  #guide: Account | undefined;
  #intro: FirstPageIntro | undefined;
  /** Somebody greets, or waits until the player is free. */
  #isGreeting = false;
  /** Where the player is, whatever lies above it. */
  #page: NewbieWelcomePage | undefined;

  static init(onSuccess: () => void, onError: (text?: string) => void): void {
    pavrin.getGlobalPage().pipeRequest(
      'newbie.get.pagesseen',
      {},
      (_handle, { pageSeenFlags, showFriendFinderValidationPopUp }) => {
        const controller = new NewbieFlowController(pageSeenFlags, showFriendFinderValidationPopUp);
        NewbieFlowController.#instance = newbieGuide.current = controller;
        if (pageSeenFlags === NOT_APPLICABLE) onSuccess();
        else controller.#paintGuide(onSuccess);
      },
      () => onError(),
    );
  }

  static get(): NewbieFlowController {
    const instance = NewbieFlowController.#instance;
    if (!instance) throw new Error('Tried to get NewbieFlowController before intializing it.');
    return instance;
  }

  private constructor(pagesSeen: number, asksForSchool: boolean) {
    this.#pagesSeen = pagesSeen;
    this.#asksForSchool = asksForSchool;
  }

  checkPage(page: NewbieWelcomePage): void {
    this.#page = page;
    this.#greet(page);
    // One question after the other: what a guide says now would be gone.
    if (this.#asksForSchool && !this.isSpeaking()) friendFinder.current?.open({ promptForSchoolUpdate: true });
  }

  #greet(page: NewbieWelcomePage): void {
    // Who reaches a page beneath a greeting or the dark first scene, by going back in the browser, is greeted there the next time.
    if (this.#pagesSeen === NOT_APPLICABLE || this.isSpeaking()) return;
    if (!this.#hasSeen(GET_STARTED)) {
      this.#add(GET_STARTED);
      this.#isGreeting = true;
      SpecialCharOverlay.openOverlay(this.#guideId(), this.#isForBoys ? 1642 : 1643, {
        onClose: () => this.#greetWhenFree(),
      });
      UserTrackingUtil.doTrackOnce(UserTrackingType.NEW_USER_SIGNUP_FLOW_COMPLETE);
      return;
    }
    const next = page === WALLM && this.#hasSeen(WALLM) ? WALLM2 : page;
    if (this.#hasSeen(next)) return;
    if (OverlayController.get().isDimmingAll()) this.#greetWhenFree();
    else this.#welcome(next);
  }

  /** A chat, say, or a bag with new things covers the page. */
  #greetWhenFree(): void {
    this.#isGreeting = true;
    const look = () => {
      if (OverlayController.get().isDimmingAll()) {
        this.#greetWhenFree();
        return;
      }
      this.#isGreeting = false;
      if (this.#page !== undefined) this.checkPage(this.#page);
    };
    startTimeout(look, LOOK_AGAIN, pavrin.getGlobalPage());
  }

  isSpeaking(): boolean {
    return this.#isGreeting || this.#intro !== undefined;
  }

  getPageSeenFlags(): number {
    return this.#pagesSeen;
  }

  setFriendFinderValidationPopUpFalse(): void {
    this.#asksForSchool = false;
  }

  removeFirstPage(): void {
    this.#intro?.close();
    this.#intro = undefined;
  }

  #hasSeen(page: NewbieWelcomePage): boolean {
    return (this.#pagesSeen & page) !== 0;
  }

  /** In this run the page counts as seen, whether or not the server hears of it. */
  #add(page: NewbieWelcomePage): void {
    this.#pagesSeen |= page;
    pavrin.getPage().pipeRequest(
      'newbie.set.pagesseen',
      { pageSeenFlag: this.#pagesSeen },
      () => undefined,
      () => this.removeFirstPage(),
    );
  }

  #welcome(page: NewbieWelcomePage): void {
    const cloth = new WelcomeCloth(this.#guide, this.#isForBoys);
    const $close = part(cloth.$element, '.welcome-close');
    if (page === WALLM) {
      cloth.say(1644);
      $close.remove();
      this.#intro = new FirstPageIntro(cloth);
      this.#intro.open();
    } else {
      cloth.say(welcomeText(page));
      const overlay = new CenteredOverlay(cloth.$element, DimmingMode.ALL, {
        closesOnBack: true,
        onClose: () => {
          this.#isGreeting = false;
          cloth.close();
        },
      });
      $close.on('click', () => overlay.closeOnlyThis());
      this.#isGreeting = true;
      overlay.open();
    }
    this.#add(page);
  }

  #guideId(): number {
    const realm = RealmUtil.get();
    return this.#isForBoys ? realm.getTobenAccountId() : realm.getMarelAccountId();
  }

  /** Ahead of time, so that the guide is there when the first page is. */
  #paintGuide(onDone: () => void): void {
    const id = this.#guideId();
    let isDone = false;
    const done = () => {
      if (isDone) return;
      isDone = true;
      stopTimer(latest);
      onDone();
    };
    const latest = startTimeout(done, PATIENCE, true);
    if (id <= 0) {
      done();
      return;
    }
    AccountDataStore.get().getAccount(id, (account) => {
      this.#guide = account ?? undefined;
      if (account)
        AvatarPaintController.get().paintAvatar(guideTarget(), account.getAvatar(), done, { important: true }, done);
      else done();
    });
  }
}
