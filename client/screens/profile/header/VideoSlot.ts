/*
 * Puts the film of a profile into its slot, or an invitation to choose one if the profile is the
 * player's own and films are enabled; otherwise the slot is removed. A change is written to the
 * profile first, and #draw then rebuilds the slot from there. Short keys go to the player for
 * embedded clips, other films to MediaUtils. The clip on show is kept in #clip so that the next
 * draw can stop it.
 */
import { ProfileMediaFlowPlacement, VideoViewLocation } from '../../../../contract/codes/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { AdTrackingUtil } from '../../../framework/util/AdTrackingUtil.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { MediaUtils } from '../../media/MediaUtils.ts';
import { type Clip, videoPlayer } from '../../videoplayer/slot.ts';
import type { ProfileVideo } from '../Profile.ts';
import type { ChosenMedium, ProfileMediaFlowController } from '../ProfileMediaFlowController.ts';
import type { ProfileView } from '../ProfileView.ts';
import { addRemoveButton } from './addRemoveButton.ts';
import { bubblePlaces } from './places.ts';

/** Keys of embedded clips, which old profiles have, are no longer than this. */
const LONGEST_CLIP_KEY = 12;
/** In px. */
const CLIP = { width: 520, height: 292 };
const SMALL_CLIP = { width: 274, height: 154 };

/** The film of a profile, or on the own one an invitation to choose one. */
export class VideoSlot {
  readonly #view: ProfileView;
  readonly #media: ProfileMediaFlowController;
  readonly #$slot: ElementSet;
  #clip: Clip | undefined;

  constructor(view: ProfileView, media: ProfileMediaFlowController) {
    this.#view = view;
    this.#media = media;
    this.#$slot = part(view.$header, '.profile-video');
    this.#draw();
  }

  take({ content }: ChosenMedium): void {
    // Numbers and strings are images and looks, which have no place here.
    if (typeof content !== 'object') return;
    const { id, key, thumb } = content;
    this.#view.profile.setVideo({ id, key, thumb: Number(thumb) });
    this.#draw();
  }

  #draw(): void {
    const video = this.#view.profile.getVideo();
    // Stopped while its element is still in the slot; emptying first would take the element away
    // from under the player.
    this.#clip?.stop();
    this.#clip = undefined;
    this.#$slot.empty();
    if (video) this.#show(video);
    else if (this.#view.isOwn && RealmUtil.get().teskuVideoEnabled()) this.#invite();
    else this.#$slot.remove();
  }

  #show({ id, key, thumb }: ProfileVideo): void {
    const $film = $new('div', 'profile-film');
    const $card = $new('div', 'card card-plain').append($film).appendTo(this.#$slot);
    // A key of 11 characters, as YouTube ids have, counts as an embedded clip; one of 20 does not.
    const isClip = key.length <= LONGEST_CLIP_KEY;
    if (isClip && videoPlayer.current) this.#clip = this.#showClip($film, key);
    else MediaUtils.createVideoElement($film, id ?? 0, isClip ? undefined : key, thumb ?? 0);
    addRemoveButton(this.#view, $card, () => {
      this.#view.profile.setVideo();
      this.#draw();
    });
  }

  /** Views of a brand's film are counted by the brand. */
  #showClip(element: ElementSet, youtubeId: string): Clip | undefined {
    const { account } = this.#view;
    const isBrand = account.isCommercialCharacter();
    // A brand's clip is marked as not to be tracked and reports its start as an ad event instead.
    // For other accounts isBrand is false, and spreading false adds no onStart.
    return videoPlayer.current?.showClip({
      youtubeId,
      location: isBrand ? VideoViewLocation.DO_NOT_TRACK : VideoViewLocation.PROFILE,
      element,
      ...(LayoutTarget.w320.isActive() ? SMALL_CLIP : CLIP),
      loadsAtOnce: false,
      playsAtOnce: false,
      ...(isBrand && { onStart: () => AdTrackingUtil.doTrack('ACCOUNT_PROFILE_VIDEO_VIEW', account.getAccountId()) }),
    });
  }

  #invite(): void {
    const { VIDEO } = ProfileMediaFlowPlacement;
    const $add = $new('button', 'picture-place').append($new('i', 'icon icon-media'));
    $add.attr('aria-label', Lumt.get(6224)).on('click', () => {
      // Asked at the click, since a film may have been set after this button was drawn.
      if (!this.#view.profile.isEmptyAt(VIDEO)) return;
      this.#view.openBubble($add, bubblePlaces().video, () => this.#media.getHtml$(VIDEO));
    });
    this.#$slot.append($add);
  }
}
