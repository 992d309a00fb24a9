/*
 * Shows films in a dialog and hands the one that is chosen to a callback. Opening a section throws
 * the old list away and builds a new one; pressing a tile marks it and brings up the button that
 * confirms. Confirming checks the film first, and only one that passes closes the dialog and
 * reaches the callback. The chosen film and the button belong together: both go when another
 * section loads.
 */
import type { UserVideo } from '../../../../contract/media.ts';
import { MediaPageSection } from '../../../../contract/codes/walls.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { FixedSizeOverlay } from '../../../framework/overlays/FixedSizeOverlay.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { MediaUtils } from '../MediaUtils.ts';
import { FilmList } from './FilmList.ts';
import { FilmSections, mayHaveFilms } from './FilmSections.ts';
import { newFilters } from './filters.ts';

/** Filters outlive the dialog. */
const filters = newFilters();

/**
 * Both ends belong to it: 5 and 9 are accepted, 4 and 10 are not.
 */
const isAccepted = ({ st }: UserVideo) => st >= 5 && st <= 9;

/** Lets the player choose a film, of their own or of somebody else, for a post, a message or the profile. */
export class FilmPicker {
  readonly #onChosen: (video: UserVideo) => void;
  readonly #sections: FilmSections;
  readonly #overlay: FixedSizeOverlay;
  readonly #$tick = $new('i', 'tick');
  #list: FilmList | undefined;
  #chosen: UserVideo | undefined;

  static open(onChosen: (video: UserVideo) => void): void {
    if (!EventUtil.clickSpam()) new FilmPicker(onChosen);
  }

  private constructor(onChosen: (video: UserVideo) => void) {
    this.#onChosen = onChosen;
    // `load` uses the overlay, which doesn't exist yet at this point, so no section may be opened
    // before the overlay has been.
    this.#sections = new FilmSections({ filters, load: (section) => this.#load(section) });
    this.#sections.$element.addClass('mediapage-picker');
    this.#overlay = new FixedSizeOverlay(this.#sections.$element, {
      closesOnBack: true,
      // The list is looked up on closing, since each section that was opened has put another one
      // in its place.
      onClose: () => this.#list?.destroy(),
    });
    this.#overlay.open();
    // Players without films of their own start among everybody's, not in front of an empty list.
    this.#sections.open(mayHaveFilms() ? MediaPageSection.MyPage : MediaPageSection.BrowseVideos);
  }

  #load(section: MediaPageSection): void {
    this.#chosen = undefined; // nobody could see what it was
    // Without arguments this takes the button away; the next press on a film finds nothing chosen
    // and puts a new one there.
    this.#overlay.getHdl()?.setButtons();
    this.#list?.destroy();
    this.#list = new FilmList(this.#sections.getContent$(), {
      section,
      filters,
      rowSize: 2,
      noOwnFilms: 3572,
      decorate: (video) => this.#decorate(video),
    });
  }

  #decorate(video: UserVideo): ElementSet {
    const picture = cssAddress(MediaUtils.getVideoThumbnail(video.key, Number(video.thumb)));
    const $film = $new('button', 'video-list-item picture-frame').css('background-image', picture);
    return $film.attr('aria-label', video.tags.join(', ') || Lumt.get(3302)).on('click', () => {
      this.#sections.$element.find('.video-list-item').removeClass('selected').attr('aria-pressed', 'false');
      // There is a single tick for the whole dialog, and appending it moves it here from the film
      // that had it before.
      $film.addClass('selected').attr('aria-pressed', 'true').append(this.#$tick);
      // The button is made for the first choice only. It reads `#chosen` when it is pressed, so
      // changing to another film needs no new one. The check has to come before the assignment
      // below, or the button would not appear.
      if (!this.#chosen) {
        const $choose = $new('button', 'button button-main', Lumt.get(1096)).on('click', () => this.#choose());
        this.#overlay.getHdl()?.setButtons($choose);
      }
      this.#chosen = video;
    });
  }

  #choose(): void {
    const video = this.#chosen;
    if (!video || EventUtil.clickSpam()) return;
    // The state is judged first: a film with `st` 4 gets text 3541 whatever its `pr`, one with
    // `st` 5 and `pr` 1 gets 3542. The dialog stays open, so another film can be taken.
    if (!isAccepted(video) || Number(video.pr) === 1) {
      showAlertUsingSimpleTextOverlay(isAccepted(video) ? 3542 : 3541, 2056);
      return;
    }
    // The dialog is gone before the callback runs, so whatever that opens doesn't meet it.
    this.#overlay.closeOnlyThis();
    this.#onChosen(video);
  }
}
