/*
 * Draws one picture frame of a profile and keeps it in step with the profile's data. Drawing reads
 * the picture back from the profile, so a change is written there first and #draw then rebuilds
 * the slot from nothing. A string is taken for a look, a number for an image id. A chosen medium
 * comes in through take, a removal through the button on the card, and both end in #draw.
 */
import { ProfileMediaFlowPlacement } from '../../../../contract/codes/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { part } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { AdTrackingUtil } from '../../../framework/util/AdTrackingUtil.ts';
import { ImageOverlayController } from '../../../players/image/ImageOverlayController.ts';
import { getThumbnailUrl } from '../../../players/image/imageUrls.ts';
import { roomButton } from '../../../players/links/roomButton.ts';
import { LookBookController } from '../../lookbook/LookBookController.ts';
import type { PicturePlace } from '../Profile.ts';
import type { ChosenMedium, ProfileMediaFlowController } from '../ProfileMediaFlowController.ts';
import type { ProfileView } from '../ProfileView.ts';
import { addRemoveButton } from './addRemoveButton.ts';
import { largeFigure } from './initFigure.ts';
import { bubblePlaces } from './places.ts';

/** One of the four frames: a picture, a look, or on the own profile an invitation to put one there. */
export class PictureSlot {
  readonly #view: ProfileView;
  readonly #place: PicturePlace;
  readonly #media: ProfileMediaFlowController;
  readonly #$slot: ElementSet;

  constructor(view: ProfileView, place: PicturePlace, media: ProfileMediaFlowController) {
    this.#view = view;
    this.#place = place;
    this.#media = media;
    this.#$slot = part(view.$header, `.profile-slot-${place}`);
    this.#draw();
  }

  /** Shows what the player has chosen, and writes it into the profile. */
  take({ content, roomId }: ChosenMedium): void {
    const { profile } = this.#view;
    // The type of the content tells an image from a look. Other content changes nothing, though
    // the slot is still drawn again. Nothing is saved at this point.
    if (typeof content === 'number') profile.setImage(this.#place, content, roomId);
    else if (typeof content === 'string') profile.setLook(this.#place, content, uploadedBackground(content));
    this.#draw();
  }

  #draw(): void {
    const { profile, isOwn } = this.#view;
    const picture = profile.getPicture(this.#place);
    this.#$slot.empty();
    if (picture) this.#show(typeof picture === 'string' ? this.#look$(picture) : this.#picture$(picture));
    else if (isOwn) this.#invite();
    else this.#$slot.remove();
  }

  #show($picture: ElementSet): void {
    const $card = $new('div', 'card card-plain').append($picture.attr('aria-label', Lumt.get(6050)));
    this.#$slot.append($card);
    const roomId = this.#view.profile.getRoomId(this.#place);
    if (roomId > 0) $card.append(roomButton(roomId));
    addRemoveButton(this.#view, $card, () => {
      // Image 0 stands for no picture, and room 0 for no room, as #show adds a room button from 1
      // upwards.
      this.#view.profile.setImage(this.#place, 0, 0);
      this.#draw();
    });
  }

  #picture$(imageId: number): ElementSet {
    return $new('button', 'profile-picture picture-frame')
      .css('background-image', cssAddress(getThumbnailUrl(imageId)))
      .on('click', () => ImageOverlayController.openImageFullscreenOverlay(imageId, () => this.#track()));
  }

  #look$(look: string): ElementSet {
    const isLite = this.#view.account.isTeskuLite();
    const $look = $new('button', 'profile-picture picture-frame').on('click', () => {
      LookBookController.get().displayFullScreen(look, false, isLite);
      this.#track();
    });
    LookBookController.get().getLookContent($look, look, largeFigure(), null, isLite);
    return $look;
  }

  #invite(): void {
    const $add = $new('button', 'picture-place').append($new('i', 'icon icon-addpicture'));
    // Relies on the picture placements having consecutive numbers: place 2 becomes IMAGE_0 + 2.
    const placement = (ProfileMediaFlowPlacement.IMAGE_0 + this.#place) as ProfileMediaFlowPlacement;
    $add.attr('aria-label', Lumt.get(6223)).on('click', () => {
      // Asked at the click, as the place may have been filled since the button was drawn.
      if (!this.#view.profile.isEmptyAt(placement)) return;
      this.#view.openBubble($add, bubblePlaces().pictures[this.#place], () => this.#media.getHtml$(placement));
    });
    this.#$slot.append($add);
  }

  #track(): void {
    const { account } = this.#view;
    // Full views are reported for brands alone; for other accounts this does nothing.
    if (!account.isCommercialCharacter()) return;
    AdTrackingUtil.doTrack('ACCOUNT_PROFILE_IMAGE_FULLVIEW', account.getAccountId());
  }
}

/** The picture behind a look that a player has uploaded; ours have numbers up to 0. */
function uploadedBackground(look: string): number {
  // The look has to be valid JSON, or JSON.parse throws. A bgId of 812 stays 812, while -3 or a
  // missing one gives 0.
  const { bgId = 0 } = JSON.parse(look) as { bgId?: number };
  return Math.max(0, bgId);
}
