/*
 * Loads a profile, builds its header and sends changes back to the server. `#refresh` clears the
 * place and asks for the data; `#show` builds a new `ProfileHeader` from the answer and hands it a
 * `ProfileView` with callbacks for saving, reloading and bubbles. `#save` sends the profile as a
 * whole, and a refusal leads back to `#refresh`. `#header` is undefined while loading, which is
 * why the listeners and `#take` ask for it first. The media controller lives as long as the page,
 * across reloads.
 */
import type { ProfileMediaFlowPlacement } from '../../../contract/codes/walls.ts';
import type { Refusal } from '../../../contract/messages.ts';
import type { ProfileAnswer } from '../../../contract/profile.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { $, $new, type Elements, type ElementSet } from '../../framework/dom/ElementSet.ts';
import type { Page } from '../../framework/pages/Page.ts';
import { template } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { attempt } from '../../framework/util/attempt.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { showPictureNotAllowedPopup } from '../../players/image/showPictureNotAllowedPopup.ts';
import { logout } from '../landingpage/login.ts';
import { ProfileHeader } from './header/ProfileHeader.ts';
import { Profile } from './Profile.ts';
import { type ChosenMedium, ProfileMediaFlowController } from './ProfileMediaFlowController.ts';
import type { ProfileView } from './ProfileView.ts';
import {
  type BubblePlace,
  SpeechbubbleOverlayController,
} from '../../framework/overlays/SpeechbubbleOverlayController.ts';

export const getProfileTemplate$ = template('.profile-header');

/** In px. */
const ROOM_FOR_BUBBLE = 200;

const OWN_WALL = '/walls/wallm.fjor';

/**
 * Shows a profile above the posts of a wall, in the page's `.profile-container`, and lets its owner change it. It ends with
 * the page:
 *
 *     new ProfileController(accountId);
 */
export class ProfileController {
  readonly #accountId: number;
  readonly #page: Page = pavrin.getPage();
  readonly #$place = $('.profile-container');
  /**
   * Made once and kept over reloads, so both callbacks look up the present header when they are
   * called; without one there is no slot to find.
   */
  readonly #media = new ProfileMediaFlowController({
    find$: (placement) => this.#header?.findSlot$(placement) ?? $(null),
    take: (placement, chosen) => this.#take(placement, chosen),
  });
  #header: ProfileHeader | undefined;
  #profile: Profile | undefined;
  /** Words that were being written when the profile was loaded anew. */
  #draft: string | undefined;
  #bubble: SpeechbubbleOverlayController | undefined;
  /**
   * What the parts of the header want done when it goes; `#closeParts` runs it.
   */
  #closing: (() => void)[] = [];

  constructor(accountId: number) {
    this.#accountId = accountId;
    this.#page.addOnCloseFunction(() => {
      this.#closeParts();
      this.#media.destroy();
    });
    this.#page.addPipeListener('friendship.friendcount.push', (_handle, change) => {
      this.#header?.relation.takeFriendCount(change);
    });
    this.#page.addPipeListener('friendbar.friends.relationChange', (_handle, change) => {
      AccountDataStore.get().createAccount(change.account);
      this.#header?.relation.takeRelation(change);
    });
    this.#refresh();
  }

  /** Loads everything anew, and builds it in the place of what stood there. */
  #refresh(): void {
    // If a second reload starts before the first answer, there is no header to ask, and the words
    // already kept must not be lost.
    this.#draft = this.#header?.words.getDraft() ?? this.#draft;
    this.#closeParts();
    // The posts below stay where they are meanwhile.
    this.#$place.css('min-height', this.#$place.get()?.offsetHeight ?? 0).empty();
    $new('div', 'wall-loading').append($new('span', 'loading loading-large')).appendTo(this.#$place);
    this.#page.pipeRequest(
      'profile.get',
      { accountId: this.#accountId },
      (_handle, answer) => this.#show(answer),
      (_handle, { errorText }) => {
        if (errorText === 'accountDeleted') this.#leave();
      },
    );
  }

  #show(answer: ProfileAnswer): void {
    // Two requests can be out; the later answer then finds a header standing and has to end it
    // first.
    this.#closeParts();
    const account = AccountDataStore.get().createAccount(answer.wallAccount);
    const own = ClientContext.get().getAccount();
    const isOwn = own.getAccountId() === this.#accountId;
    // Such accounts are not moderated, not even by somebody with the permissions.
    const isOfRealm = account.isNonInteractable() || account.isCommercialCharacter();
    this.#profile = Profile.createFromJso(answer.profile);
    const view: ProfileView = {
      $header: getProfileTemplate$(),
      $cloth: this.#$place.closest('.cloth'),
      account,
      profile: this.#profile,
      isOwn,
      isModerated: !isOwn && own.hasModeratorPermissions() && !isOfRealm,
      save: () => this.#save(),
      refresh: () => this.#refresh(),
      openBubble: ($anchor, place, fill) => this.#openBubble($anchor, place, fill),
      closeBubble: () => this.#bubble?.close(),
      onClose: (action) => this.#closing.push(action),
    };
    this.#header = new ProfileHeader(view, answer, this.#media);
    this.#$place.empty().append(view.$header).css('min-height', '');
    // An empty draft counts as well: somebody may have deleted all the words.
    if (this.#draft !== undefined) this.#header.words.takeDraft(this.#draft);
    this.#draft = undefined;
  }

  /** There is nobody any more. */
  #leave(): void {
    if (ClientContext.get().isOwnAccount(this.#accountId)) logout();
    else pavrin.navigateTo(OWN_WALL);
  }

  #openBubble(
    $anchor: ElementSet,
    place: BubblePlace,
    fill: (bubble: SpeechbubbleOverlayController) => Elements,
  ): void {
    // One bubble at a time; a request for another is dropped until this one is closed.
    if (this.#bubble) return;
    const bubble = new SpeechbubbleOverlayController();
    this.#bubble = bubble;
    $anchor.attr('aria-expanded', 'true');
    // Scrolled before the bubble opens, and without animation, so that the anchor already stands
    // at its final place.
    this.#makeRoomBelow($anchor);
    const forget = () => {
      this.#bubble = undefined;
      $anchor.attr('aria-expanded', null);
    };
    bubble.open($anchor, forget, fill(bubble), place);
  }

  /** What stands at the foot of the screen comes up, so that its bubble can be seen. */
  #makeRoomBelow($anchor: ElementSet): void {
    const { bottom = 0 } = $anchor.get()?.getBoundingClientRect() ?? {};
    // With the anchor's foot at 700 in a window of 800, 700 + 200 - 800 = 100 px are missing. At
    // 500 it is -100, and nothing moves.
    const missing = bottom + ROOM_FOR_BUBBLE - window.innerHeight;
    if (missing > 0) this.#$place.closest('.wall').get()?.scrollBy({ top: missing, behavior: 'instant' });
  }

  #take(placement: ProfileMediaFlowPlacement, chosen: ChosenMedium): void {
    if (!this.#header) return;
    this.#header.takeMedium(placement, chosen);
    if (chosen.isAwaited) this.#bubble?.close();
    this.#save();
  }

  #save(): void {
    // Held here, so that the answer marks the profile that was sent, even if a reload has replaced
    // `#profile` by then.
    const profile = this.#profile;
    if (!profile?.isDirty()) return;
    // Whoever has gone on hears of a refusal, too.
    pavrin.getGlobalPage().pipeRequest(
      'profile.save',
      profile.getJso(),
      () => profile.setClean(),
      (_handle, refusal) => this.#tellRefusal(refusal),
    );
  }

  /** What was refused is not shown any longer: the server has the truth. */
  #tellRefusal({ aiblocked, errorText = '', errorHeader, reason = '' }: Refusal<'profile.save'>): void {
    if (aiblocked) showPictureNotAllowedPopup(errorText, errorHeader);
    else handleError(errorText || reason);
    // On another page the refusal is still told, but there is nothing here to reload.
    if (this.#page === pavrin.getPage()) this.#refresh();
  }

  #closeParts(): void {
    // Gone first, so that nothing reaches a header whose parts are closing. The action registered
    // last runs first, and the emptied list leaves a second call nothing to run.
    this.#header = undefined;
    for (const close of this.#closing.splice(0).toReversed()) attempt(close);
  }
}
