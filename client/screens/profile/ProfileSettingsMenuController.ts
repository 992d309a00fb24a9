/*
 * Builds the buttons of a profile menu and sorts them into one or two columns. The constructor
 * decides from the two accounts, the browser and the realm which entries exist, and collects them
 * in a list that getInnerHtml later lays out, so a permission that changes afterwards shows up
 * only in a new controller. What a press does is looked up at that moment: the slots of other
 * features are read again, and an empty slot makes the press do nothing.
 */
import type { Account } from '../../players/accounts/Account.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { APNOverlayController } from '../../players/guides/APNOverlayController.ts';
import { InterestsController } from '../interests/InterestsController.ts';
import { moderation } from '../moderation/slot.ts';
import { LinkButtonUtil } from '../../players/links/LinkButtonUtil.ts';
import { passwords } from '../password/slot.ts';
import { rules } from '../rules/slot.ts';
import { openHelpDesk } from './header/openHelpDesk.ts';
import type { ProfileRelation } from './header/ProfileRelation.ts';
import { openAccountTypes } from './openAccountTypes.ts';
import { openNameChange, openSettings } from './openSettings.ts';
import { VideoTestTool } from './VideoTestTool.ts';

const MODERATORS_PAGE = '/admin/mod/';
/** With more entries the menu has two columns. */
const ONE_COLUMN = 4;

/**
 * A button with its wish for a column. The wish counts only when the menu is wide enough for two.
 */
interface Entry {
  $button: ElementSet;
  isRight: boolean;
}

/** What the gear on a profile opens: settings on the own one, help against somebody on the others. */
export class ProfileSettingsMenuController {
  readonly #account: Account;
  readonly #relation: ProfileRelation;
  /**
   * In the order of adding, which is also the order from top to bottom within a column.
   */
  readonly #entries: Entry[] = [];

  constructor(account: Account, relation: ProfileRelation) {
    this.#account = account;
    this.#relation = relation;
    if (ClientContext.get().isOwnAccount(account.getAccountId())) this.#addOwn();
    else this.#addForOthers();
  }

  /**
   * An own profile has at least seven entries and so gets two columns. Somebody else's has four at
   * most and stays with one.
   */
  getInnerHtml(): ElementSet {
    const isWide = this.#entries.length > ONE_COLUMN;
    // In a narrow menu the condition is false for every entry, so column(false) takes them all and
    // column(true) stays empty.
    const column = (isRight: boolean) => this.#entries.filter((entry) => (isWide && entry.isRight) === isRight);
    const $menu = $new('div', 'profileMenu');
    for (const entries of [column(false), column(true)]) {
      // Without this a narrow menu would get a second, empty column element.
      if (entries.length === 0) continue;
      const $column = $new('div', 'profileMenu-column').appendTo($menu);
      for (const { $button } of entries) $column.append($button);
    }
    return $menu;
  }

  #addOwn(): void {
    // The permissions below are those of the player's own account as the client holds it now, not
    // of the object passed to the constructor.
    const own = ClientContext.get().getAccount();
    this.#add(2842, 'gear', () => openSettings());
    this.#add(1348, 'lock', () => passwords.current?.openRecovery(() => undefined, ''));
    this.#addMute();
    if (own.hasModeratorPermissions()) this.#add(1492, 'police', openModeratorsPage);
    else this.#add(1491, 'help', openHelpDesk);
    if (own.isEmployee()) this.#add('Vid. test', 'media', () => VideoTestTool.get().openVideoTestTool());
    this.#add(2912, 'star', openAccountTypes, true);
    this.#add(3145, 'pencil', () => openNameChange(), true);
    const browser = BrowserSupport.get();
    if (browser.isDeviceApp() && browser.isIos()) this.#add(1416, 'bell', openNotices, true);
    this.#add(1266, 'rules', () => rules.current?.openShort(), true);
    if (RealmUtil.get().getInterestsActive()) this.#add(3638, 'heart', openInterests, true);
  }

  /**
   * A commercial character gets at most the entry for blocking. An account for which isModerator
   * holds never gets that one, so its menu can be shorter or even empty.
   */
  #addForOthers(): void {
    const account = this.#account;
    if (!account.isCommercialCharacter()) {
      // The slot decides here whether the entry appears, and is read once more on the press, as it
      // may have changed by then.
      if (moderation.current && !account.isNonInteractable()) {
        this.#add(1380, 'police', () => moderation.current?.openOverlay(account.getAccountId()));
      }
      if (account.hasModeratorPermissions()) {
        this.#add(1266, 'rules', () => rules.current?.openShort());
        this.#add(1491, 'help', openHelpDesk);
      } else {
        this.#add(1023, 'report', () => this.#relation.report());
      }
    }
    if (account.isModerator()) return;
    if (this.#relation.hasBlocked()) this.#add(1116, 'agreed', () => this.#relation.askToUnblock());
    else this.#add(1115, 'block', () => this.#relation.askToBlock());
  }

  /**
   * One button for both states: a press flips the status, and the same function that drew the
   * first state redraws it.
   */
  #addMute(): void {
    const $entry = this.#add(1457, 'sound', () => {
      AudioClip.setMuteStatus(!AudioClip.getMuteStatus());
      show();
    });
    // Declared after the handler that calls it, which works because the handler runs on a press at
    // the earliest, when this is already set.
    const show = () => {
      const isMuted = AudioClip.getMuteStatus();
      // The find relies on the span and the i that #add puts into each button.
      $entry.find('span').text(Lumt.get(isMuted ? 1458 : 1457));
      $entry.find('i').toggleClass('icon-silent', isMuted).toggleClass('icon-sound', !isMuted);
    };
    show();
  }

  /**
   * A string is shown as it stands, while a number is looked up among the texts. Returns the
   * button, so that the caller can go on changing it.
   */
  #add(label: TextId | string, icon: string, onPress: () => void, isRight = false): ElementSet {
    const words = typeof label === 'string' ? label : Lumt.get(label);
    const $icon = $new('i', icon === 'gear' ? 'glyph glyph-gear' : `icon icon-${icon}`);
    const $button = $new('button', 'speech-entry')
      .append($icon)
      .append($new('span', '', words));
    // Counted before the entry is pushed, over both columns together: the first entry has index 0
    // and doesn't lean, the second has index 1 and does.
    $button.toggleClass('leansLeft', this.#entries.length % 2 === 1).on('click', onPress);
    this.#entries.push({ $button, isRight });
    return $button;
  }
}

const openModeratorsPage = () => LinkButtonUtil.openUrl(`${pavrin.getHostUrlPrefix()}${MODERATORS_PAGE}`);

function openNotices(): void {
  // Missing client data gives undefined here, which leads to the confirm overlay just like a plain
  // no.
  const hasBeenAsked = ClientContext.get().getClientData()?.hasDeviceShownAPNConfirm();
  if (hasBeenAsked) APNOverlayController.get().openDescriptionOverlay();
  else APNOverlayController.get().openConfirmOverlay();
}

/** The realm may have closed them while the menu was open. */
function openInterests(): void {
  if (RealmUtil.get().getInterestsActive()) InterestsController.get().openInterestsOverlay();
}
