/*
 * Builds the header of a loaded profile and cuts the page template down to what suits the account:
 * guide, brand or player, own or someone else's. The constructor does this once and hands areas of
 * the page to smaller classes and functions. Afterwards relation and words stay open to callers,
 * while takeMedium passes a chosen picture or film on to its slot. What the header registers with
 * the account is undone through view.onClose.
 */
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { ProfileMediaFlowPlacement } from '../../../../contract/codes/walls.ts';
import type { ProfileAnswer } from '../../../../contract/profile.ts';
import { AvatarGender } from '../../../../contract/codes/items.ts';
import { followPattern } from '../../../players/accounts/followPattern.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { part } from '../../../framework/pages/template.ts';
import { friendFinder } from '../../friendfinder/slot.ts';
import { logout } from '../../landingpage/login.ts';
import { openTradeOverview } from '../../../players/market/openTradeOverview.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { LookBookController } from '../../lookbook/LookBookController.ts';
import { rules } from '../../rules/slot.ts';
import { pictureAt } from '../Profile.ts';
import { ProfileColorOverlayController } from '../ProfileColorOverlayController.ts';
import type { ChosenMedium, ProfileMediaFlowController } from '../ProfileMediaFlowController.ts';
import { ProfileSettingsMenuController } from '../ProfileSettingsMenuController.ts';
import type { ProfileView } from '../ProfileView.ts';
import { initBadges } from './initBadges.ts';
import { initFigure } from './initFigure.ts';
import { openHelpDesk } from './openHelpDesk.ts';
import { PictureSlot } from './PictureSlot.ts';
import { bubblePlaces } from './places.ts';
import { ProfileRelation } from './ProfileRelation.ts';
import { ProfileWords } from './ProfileWords.ts';
import { initBrand } from './initBrand.ts';
import { showRoom } from './showRoom.ts';
import { VideoSlot } from './VideoSlot.ts';

const { VIDEO, IMAGE_0 } = ProfileMediaFlowPlacement;

/** One loaded profile: name, buttons, figure, pictures, words, badges and film, as they are for this kind of account. */
export class ProfileHeader {
  readonly relation: ProfileRelation;
  readonly words: ProfileWords;
  readonly #view: ProfileView;
  readonly #pictures: PictureSlot[] = [];
  readonly #video: VideoSlot;

  constructor(view: ProfileView, answer: ProfileAnswer, media: ProfileMediaFlowController) {
    this.#view = view;
    const { $header, account, isOwn } = view;
    const isGuide = account.isNonInteractable();
    const isBrand = account.isCommercialCharacter();
    // Made before the settings and report buttons, whose handlers use it.
    this.relation = new ProfileRelation(view, answer);
    this.#showTitle();
    this.#initButtons(isGuide, isBrand);

    // For a brand the call does its work whatever it returns. When it gives true, it has emptied
    // the large area and removed the small one, so figure and frames are not built and #pictures
    // stays empty.
    const hasOwnPicture = isBrand && initBrand(view);
    if (!hasOwnPicture) {
      initFigure(view);
      this.#pictures = ([0, 1, 2, 3] as const).map((place) => new PictureSlot(view, place, media));
    }
    this.#video = new VideoSlot(view, media);
    this.words = new ProfileWords(view);
    if (isGuide || isBrand) part($header, '.profile-badges').remove();
    else initBadges(view, answer);
    if (isBrand) part($header, '.profile-room').remove();
    else showRoom(view, answer);
    const $report = part($header, '.profile-report').on('click', () => this.relation.report());
    if (isOwn || isGuide || isBrand) $report.remove();
  }

  /** The place of a picture or film on the page. */
  findSlot$(placement: ProfileMediaFlowPlacement): ElementSet {
    // Undoes the sum made in PictureSlot: placement IMAGE_0 + 2 leads to .profile-slot-2.
    return this.#view.$header.find(placement === VIDEO ? '.profile-video' : `.profile-slot-${placement - IMAGE_0}`);
  }

  /** Shows what the player has chosen for a place. */
  takeMedium(placement: ProfileMediaFlowPlacement, chosen: ChosenMedium): void {
    const place = pictureAt(placement);
    if (place === undefined) this.#video.take(chosen);
    else this.#pictures[place]?.take(chosen);
  }

  /** Name, star and cloth can change while somebody looks at them. */
  #showTitle(): void {
    const { $header, $cloth, account } = this.#view;
    // Set once, unlike name, level and star, which updateView writes again.
    part($header, '.profile-title').toggleClass('boy', account.getGender() === AvatarGender.BOY);
    const [$name, $level, $star] = [
      part($header, '.profile-name'),
      part($header, '.profile-level'),
      part($header, '.profile-star'),
    ];
    const updateView = () => {
      $name.text(account.getName());
      account.setLevelStarClassAndContent($level, $star);
    };
    updateView();
    // Tells the account whether this view is still on the page: null while it is, the header
    // itself once it is gone.
    const title = { updateView, $getInactiveView: () => ($header.isInDom() ? null : $header) };
    account.addView(title);
    const stopFollowing = followPattern($cloth, account);
    // Following stops before the class is taken off, so that a later change of pattern can't put
    // one on the cloth again.
    this.#view.onClose(() => {
      account.removeView(title);
      stopFollowing();
      $cloth.removeClass(account.getPatternClass());
    });
  }

  /**
   * Another player's page keeps settings, trades and looks; the player's own keeps settings,
   * trades, colours, leave and, if available, the finder. A visited guide has rules, help and
   * looks, a visited brand settings and trades.
   */
  #initButtons(isGuide: boolean, isBrand: boolean): void {
    const { account, isOwn } = this.#view;
    const isPlayer = !isGuide && !isBrand;
    this.#offer('rules', isGuide, () => rules.current?.openShort());
    this.#offer('help', isGuide, openHelpDesk);
    this.#offer('settings', !isGuide, ($button) => {
      this.#view.openBubble($button, bubblePlaces().settings, () =>
        new ProfileSettingsMenuController(account, this.relation).getInnerHtml(),
      );
    });
    this.#offer('trades', !isGuide, () => openTradeOverview(account.getAccountId()));
    this.#offer('looks', !isOwn && !isBrand, () => LookBookController.openOtherLookBook(account.getAccountId()));
    this.#initColours(isOwn && isPlayer);
    // The slot is read twice: at building time it decides whether the button stays, and at the
    // press whatever it holds then is opened.
    this.#offer('finder', isOwn && isPlayer && friendFinder.current !== undefined, () => friendFinder.current?.open());
    this.#offer('leave', isOwn, () => pavrin.leavePage(logout));
  }

  #initColours(isOffered: boolean): void {
    const { REWARD_SELECT_ACCOUNT_COLOR } = LevelRewardId;
    const $button = this.#offer('colours', isOffered, () => {
      // The reward controller sees the click first, and if it takes it the overlay stays shut.
      // $button is assigned by then, since this runs at a press and not while #offer is still
      // working.
      if (LevelRewardController.get().eatsClick($button, REWARD_SELECT_ACCOUNT_COLOR)) return;
      new ProfileColorOverlayController().open();
    });
    // The button has been removed in this case, so there is no lock to draw or to close later.
    if (!isOffered) return;
    const lock = LevelRewardController.get().decorateElementView($button, REWARD_SELECT_ACCOUNT_COLOR);
    this.#view.onClose(() => lock.closeView());
  }

  /** What doesn't belong to this profile is taken out of the page. */
  #offer(name: string, isOffered: boolean, onPress: ($button: ElementSet) => void): ElementSet {
    const $button = part(this.#view.$header, `.profile-${name}`);
    if (isOffered) $button.on('click', () => onPress($button));
    else $button.remove();
    // A removed button is returned as well, so a caller that goes on working with it has to check
    // isOffered itself, as #initColours does.
    return $button;
  }
}
