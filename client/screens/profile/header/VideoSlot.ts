import { ProfileMediaFlowPlacement } from '../../../../contract/codes/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { MediaUtils } from '../../media/MediaUtils.ts';
import type { ProfileVideo } from '../Profile.ts';
import type { ChosenMedium, ProfileMediaFlowController } from '../ProfileMediaFlowController.ts';
import type { ProfileView } from '../ProfileView.ts';
import { addRemoveButton } from './addRemoveButton.ts';
import { bubblePlaces } from './places.ts';

/** Keys of embedded clips, which old profiles have, are no longer than this. */
const LONGEST_CLIP_KEY = 12;

/** The film of a profile, or on the own one an invitation to choose one. */
export class VideoSlot {
  readonly #view: ProfileView;
  readonly #media: ProfileMediaFlowController;
  readonly #$slot: ElementSet;

  constructor(view: ProfileView, media: ProfileMediaFlowController) {
    this.#view = view;
    this.#media = media;
    this.#$slot = part(view.$header, '.profile-video');
    this.#draw();
  }

  take({ content }: ChosenMedium): void {
    if (typeof content !== 'object') return;
    const { id, key, thumb } = content;
    this.#view.profile.setVideo({ id, key, thumb: Number(thumb) });
    this.#draw();
  }

  #draw(): void {
    const video = this.#view.profile.getVideo();
    this.#$slot.empty();
    if (video) this.#show(video);
    else if (this.#view.isOwn && RealmUtil.get().teskuVideoEnabled()) this.#invite();
    else this.#$slot.remove();
  }

  #show({ id, key, thumb }: ProfileVideo): void {
    const $film = $new('div', 'profile-film');
    const $card = $new('div', 'card card-plain').append($film).appendTo(this.#$slot);
    const playable = key.length > LONGEST_CLIP_KEY ? key : undefined;
    MediaUtils.createVideoElement($film, id ?? 0, playable, thumb ?? 0);
    addRemoveButton(this.#view, $card, () => {
      this.#view.profile.setVideo();
      this.#draw();
    });
  }

  #invite(): void {
    const { VIDEO } = ProfileMediaFlowPlacement;
    const $add = $new('button', 'picture-place').append($new('i', 'icon icon-media'));
    $add.attr('aria-label', Lumt.get(6224)).on('click', () => {
      if (!this.#view.profile.isEmptyAt(VIDEO)) return;
      this.#view.openBubble($add, bubblePlaces().video, () => this.#media.getHtml$(VIDEO));
    });
    this.#$slot.append($add);
  }
}
