/*
 * Drives the landing page through its states: the loading bar, the choice between sign-up and
 * log-in, the list of communities and the notice for closed hours. `initLandingPage` loads the
 * markup and creates the instance, which is also put into `startScreen.current`; `get` throws
 * until then. The states share elements that the constructor looks up, and showing one puts others
 * away through `#hideChoice` and `hideLoadingBar`. Sign-up and log-in load their page into
 * `#frame`, and the landing page hides once that page has arrived.
 */
import { UserTrackingType } from '../../../contract/codes/startUp.ts';
import type { HostElement } from '../../../contract/landingpage.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { GAEvent } from '../../framework/analytics/GAEvent.ts';
import { GameAnalytics } from '../../framework/analytics/GameAnalytics.ts';
import { showAlert, showNetworkErrorAlert } from '../../framework/dialogs/showAlert.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { reSelectHost } from '../../framework/start/Boot.ts';
import { build } from '../../framework/start/build.ts';
import { loadRest } from '../../framework/start/features.ts';
import { reload } from '../../framework/start/reload.ts';
import { settings } from '../../framework/start/settings.ts';
import { type StartScreen, startScreen } from '../../framework/start/startScreen.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { getOfflineLumt } from '../../framework/texts/offlineTexts.ts';
import { UserTrackingUtil } from '../../framework/util/UserTrackingUtil.ts';
import { addScenery, type Greeter } from './addScenery.ts';
import { flagAddress } from './flagAddress.ts';
import { HostPicker } from './HostPicker.ts';
import { afterLogin, tellWhatIsMissing } from './login.ts';
import { versionLabel } from './versionLabel.ts';

/** Delay before the clouds slide in, in ms. */
const SLIDE_DELAY = 50;

/** From the back to the front. */
const GREETERS: Greeter[] = ['marel', 'toben', 'boy_in_cap', 'girl_in_dots', 'fox', 'bird'];

type Cloud = [label: string, action: () => void];

/** Link commands reach into all features, so they are no part of the first script. */
function clickLink(action: string): void {
  // `reload` is the second argument of `then`, so it runs when the script cannot be loaded. An
  // error thrown by `click` itself does not lead there.
  import('../../players/links/LinkButtonUtil.ts').then(({ LinkButtonUtil }) => LinkButtonUtil.click(action), reload);
}

/** The first screen: shows how start-up and every log-in go on, and offers sign-up and log-in in between. */
export class LandingPageController implements StartScreen {
  static #instance: LandingPageController | undefined;

  readonly #$container: ElementSet;
  readonly #$root: ElementSet;
  readonly #$bar: ElementSet;
  readonly #$fill: ElementSet;
  readonly #$bigCloud: ElementSet;
  readonly #$smallCloud: ElementSet;
  readonly #$bottomRow: ElementSet;
  readonly #$hostButton: ElementSet;
  readonly #$parentsButton: ElementSet;

  /** Unknown until the server has answered. */
  #allowSignup: boolean | undefined;
  /** A page is on its way into the frame. */
  #isOpening = false;
  #allowSignupErrorText = '';
  #tip: string | undefined;
  #picker: HostPicker | undefined;

  static initLandingPage(onLoaded: () => void, onError: () => void): void {
    const loaded = () => {
      // The constructor searches the container, so the instance can be made only after the markup
      // is in. `startScreen.current` is set before `onLoaded`, which can therefore use the page at
      // once.
      LandingPageController.#instance = new LandingPageController($('#landingpage-container'));
      startScreen.current = LandingPageController.#instance;
      onLoaded();
    };
    pavrin.loadHTML('/landingpage/landingpage.fjor', '#landingpage-container', loaded, onError);
  }

  static get(): LandingPageController {
    const instance = LandingPageController.#instance;
    if (!instance) throw new Error('Landing page not loaded, did you call initLandingPage() ?');
    return instance;
  }

  /**
   * The elements are looked up once and kept. Markup that replaced them later would need a new
   * instance, as this one would go on changing the old elements.
   */
  private constructor(container: ElementSet) {
    this.#$container = container;
    this.#$root = container.find('.landingpage');
    this.#$bar = container.find('.loadingscreen-loadingbar');
    this.#$fill = container.find('.loadingscreen-loadingbar-bar');
    this.#$bigCloud = container.find('.landingpage-bigCloud');
    this.#$smallCloud = container.find('.landingpage-smallCloud');
    this.#$bottomRow = container.find('.landingpage-bottom-button-container');
    this.#$hostButton = container.find('.landingpage-host-select-btn');
    this.#$parentsButton = container.find('.landingpage-parents-btn');
    versionLabel(container.find('.version_info'), build.isDebugTarget);
    addScenery(this.#$root, GREETERS);
  }

  showPage(): void {
    this.#$container.show();
    $('#frame').attr('inert', ''); // nobody should come by key to what lies under this page
  }

  hidePage(): void {
    this.#$container.hide();
    // Undoes what `showPage` did. A frame that stayed inert would take neither clicks nor the
    // focus, though it could be seen.
    $('#frame').attr('inert', null);
  }

  // Loading

  showLoadingBar(): void {
    this.#hideChoice();
    this.#$bar.addClass('show');
  }

  hideLoadingBar(): void {
    this.#$bar.removeClass('show');
  }

  /** One tip, drawn once for the whole run. */
  initLoadingBarText(): void {
    // Tests for undefined, so that an empty tip also counts as drawn.
    if (this.#tip === undefined) {
      const tips = Lumt.get(1203).trim().split('\n');
      // The text holds one tip per line. With 3 tips, a random 0.5 gives floor(1.5) = 1, the
      // second one; since the random number stays below 1, the index cannot go past the end.
      this.#tip = tips[Math.floor(Math.random() * tips.length)]?.trim() ?? '';
    }
    const tag = this.#$container.find('.loadingscreen-tip').addClass('show');
    tag.find('span').html(this.#tip);
  }

  updateLoadingScreen(percent: number): void {
    this.#$fill.css('width', `${percent}%`);
    // Tells screen readers the same figure that the width shows.
    this.#$bar.attr('aria-valuenow', percent);
  }

  /** Back to the start without sliding there. */
  resetLoadingScreenBar(): void {
    // The class carries the name by which the constructor found the element; the kept reference
    // still works without it. Both flushes are needed: they make the browser apply the removal and
    // the zero width one by one. Without them it could see just the final state, with the class in
    // place, and let the bar slide back.
    this.#$fill.removeClass('loadingscreen-loadingbar-bar');
    this.#flush();
    this.updateLoadingScreen(0);
    this.#flush();
    this.#$fill.addClass('loadingscreen-loadingbar-bar');
  }

  /** After an automatic log-in the full bar drains toward its other end. */
  reverseLoadingScreenBar(): void {
    this.#$fill.addClass('phase2');
  }

  updateLoadingScreenError(errorMsg: string, title?: string, btnText?: string, buttonAction?: string): void {
    console.log(`Loading screen error: ${errorMsg}`);
    this.hideLoadingBar();
    // What follows is settled when the alert's button is pressed: a link command wins, and
    // otherwise the page reloads unless `window.stopReloads` is set by then.
    showAlert(errorMsg, title, btnText, () => {
      if (buttonAction) clickLink(buttonAction);
      else if (window.stopReloads) {
        console.log(`LandingPageController.updateLoadingScreenError(${errorMsg}) reload suppressed`);
      } else reload();
    });
  }

  /** A label for testers, in the corner. */
  showGocode(gocode: string): void {
    this.#$root.prepend($new('div', 'landingpage-gocode', gocode));
  }

  // The choice between sign-up and log-in

  initSignupButtons(allowSignup = false, allowSignupErrorText = '', host?: HostElement): void {
    // Any value but undefined tells `showSignupAndLoginField` that the buttons are set up, so it
    // does not call this method with its own default.
    this.#allowSignup = allowSignup;
    this.#allowSignupErrorText = allowSignupErrorText;
    GameAnalytics.get().track(GAEvent.NU_APP_STARTED);
    const signUp: Cloud = [Lumt.get(1257), () => this.#signUp()];
    const logIn: Cloud = [Lumt.get(1002), () => this.openLogIn()];
    // What most people come for stands in the big cloud.
    const [big, small] = allowSignup ? [signUp, logIn] : [logIn, signUp];
    this.#bindCloud(this.#$bigCloud, big, 'landingpage-btnBig button-main button-large');
    this.#bindCloud(this.#$smallCloud, small, 'landingpage-btnSmall');
    this.#$parentsButton
      .text(Lumt.get(1334))
      .off()
      .on('click', () => this.#openParentsPage());
    this.#$hostButton
      .attr('aria-label', getOfflineLumt(1476))
      .off()
      .on('click', () => reSelectHost());
    if (host) this.setSelectHostButton(host);
  }

  #bindCloud(cloud: ElementSet, [label, action]: Cloud, classes: string): void {
    // Calling `off` first lets the buttons be set up again, say with another answer from the
    // server. Otherwise the old action would stay, and one press would run both.
    cloud.find('.landingpage-btn').text(label).off().on('click', action).addClass(classes);
  }

  showSignupAndLoginField(): void {
    // With no answer so far, sign-up is offered and takes the big cloud.
    if (this.#allowSignup === undefined) this.initSignupButtons(true);
    this.hideLoadingBar();
    // Puts both clouds at their starting places, even if they are on show already. They are then
    // made visible there, and the timeout takes the hiding classes off, which starts the slide.
    this.#hideChoice();
    this.#$bigCloud.css('visibility', 'visible');
    this.#$smallCloud.css('visibility', 'visible');
    this.#flush(); // so that the slide begins off screen
    startTimeout(
      () => {
        this.#$bigCloud.removeClass('landingpage-hideLeft');
        this.#$smallCloud.removeClass('landingpage-hideRight');
        for (const part of [this.#$bottomRow, this.#$hostButton, this.#$parentsButton]) part.removeClass('hide');
        UserTrackingUtil.doTrackOnce(UserTrackingType.LANDINGPAGE);
      },
      SLIDE_DELAY,
      true,
    );
  }

  /**
   * Besides moving the clouds out, this makes them invisible: a button that is merely off screen
   * could still be reached with the Tab key.
   */
  #hideChoice(): void {
    this.#$bigCloud.addClass('landingpage-hideLeft').css('visibility', 'hidden');
    this.#$smallCloud.addClass('landingpage-hideRight').css('visibility', 'hidden');
    for (const part of [this.#$bottomRow, this.#$hostButton, this.#$parentsButton]) part.addClass('hide');
  }

  /**
   * Sign-up is refused both when it is forbidden and while that is unknown, with the server's
   * reason if there is one and a general text if not. When it is allowed, the rest of the scripts
   * has to load before the page opens. A failure there goes to `tellWhatIsMissing`, with the
   * network alert as its fallback.
   */
  #signUp(): void {
    if (!this.#allowSignup) {
      window.alert(this.#allowSignupErrorText || Lumt.get(1189));
      return;
    }
    // It stands in the script that arrives while this page is read.
    loadRest().then(
      () => this.#openInFrame('/createaccount/createaccount.fjor'),
      (error: unknown) => tellWhatIsMissing(error, () => showNetworkErrorAlert(() => undefined)),
    );
  }

  openLogIn(): void {
    this.#openInFrame('/landingpage/loginpage.fjor');
  }

  /**
   * Both outcomes reset `#isOpening`; if the failure did not, the buttons would stay dead after
   * one lost connection. The landing page remains on show until the new page is there, and also
   * when loading fails, so that somebody can try again.
   */
  #openInFrame(page: string): void {
    if (this.#isOpening) return; // a second press
    this.#isOpening = true;
    $('#frame').attr('inert', null); // the page may take the focus as it comes in
    const opened = () => {
      this.#isOpening = false;
      this.hidePage();
    };
    const failed = () => {
      this.#isOpening = false;
      showNetworkErrorAlert(() => undefined);
    };
    pavrin.loadHTML(page, '#frame', opened, failed);
  }

  #openParentsPage(): void {
    const target = BrowserSupport.get().isDeviceApp() ? '_system' : '_blank';
    // Resolved in two steps, because the prefix may be relative: first against the address of the
    // window, then the parents' page against the result. If the setting is a full address, it
    // replaces the host altogether.
    const host = new URL(pavrin.getHostUrlPrefix(), window.location.href);
    const address = new URL(settings.parentsPage, host);
    window.open(address.href, target, 'noopener');
  }

  // Communities

  showHostSelectPage(
    _onSelected: (host: HostElement) => void,
    onNetworkError: (reason: number) => void,
    hostList?: HostElement[],
  ): void {
    // The old picker is kept after it was closed, which is fine here, as closing it again does
    // nothing.
    this.#picker?.closeOverlay(); // somebody has pressed twice
    this.#picker = new HostPicker(onNetworkError, hostList);
  }

  /** The flag is all that the button shows. */
  setSelectHostButton(host: HostElement): void {
    if (host.class) this.#$hostButton.addClass(host.class);
    this.#$hostButton.find('.landingpage-host-select-btn-flag').css('background-image', cssAddress(flagAddress(host)));
  }

  // Closed hours

  showSleepingPage(sleepPageMessage?: string): void {
    this.hideLoadingBar();
    this.#hideChoice();
    this.#$root.addClass('sleeping');
    const message = this.#$container.find('.landingpage-sleep-hours');
    // Without a message of its own, the text that is already in the markup is shown.
    if (sleepPageMessage) insertInertMarkup(message, sleepPageMessage);
    // Takes the first child node, or undefined when the element is missing or empty. Plain text in
    // front is a text node and fails the `instanceof` test, so only a message that begins with
    // bold type gets a headline.
    const [first] = message.get()?.childNodes ?? [];
    if (first instanceof HTMLElement && first.matches('b, strong')) first.classList.add('headline');
    message.show();
    const account = ClientContext.get().getClientData()?.getAccount();
    // Goes on only for employees and moderators. Without client data or an account both calls give
    // undefined, so the method ends here and no button is added.
    if (!account?.isEmployee() && !account?.isModerator()) return;
    const skip = $new('button', 'link', 'Skip').on('click', () => {
      skip.remove(); // a second press would log in twice
      this.#$root.removeClass('sleeping');
      // Takes up the log-in where the closed hours had stopped it.
      afterLogin(({ postlogin }) => postlogin());
    });
    message.append(skip);
  }

  #flush(): void {
    // Asking for the measurements forces the browser to work out the layout, and so to apply the
    // style changes made so far. A later change then has a state to slide from.
    this.#$root.get()?.getBoundingClientRect();
  }
}
