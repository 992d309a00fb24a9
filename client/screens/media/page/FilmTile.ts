/*
 * Draws one film of a list and keeps its counters up to date. The constructor fills a copy of the
 * template from the film's record and connects the buttons; what a press on the picture or on the
 * settings does is left to the caller, while likes and reports are handled here. Likes are counted
 * in the record itself, and #showLikes then draws them from there together with the player's own
 * like.
 */
import type { UserVideo } from '../../../../contract/media.ts';
import { UserReportContentType } from '../../../../contract/codes/accounts.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { SimpleTextOverlay } from '../../../framework/dialogs/SimpleTextOverlay.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { checkAllowReport } from '../../reports/checkAllowReport.ts';
import { MediaUtils } from '../MediaUtils.ts';

const getTileTemplate$ = template('.video-list-item');

interface TileActions {
  play: () => void;
  /** Only for one's own films. */
  openSettings: () => void;
  /** Where likes are counted only, a press does nothing. */
  canLike: boolean;
}

/** A film in the list: its picture, how often it was watched and liked, and a button for its settings or a report. */
export class FilmTile {
  readonly $element = getTileTemplate$();
  readonly #video: UserVideo;

  constructor(video: UserVideo, { play, openSettings, canLike }: TileActions) {
    this.#video = video;
    const picture = cssAddress(MediaUtils.getVideoThumbnail(video.key, Number(video.thumb)));
    this.$element.attr('id', `v${video.id}`).css('background-image', picture);
    // With tags this reads "label: a, b". Without them the joined text is empty and filter drops
    // it, so no colon is left hanging.
    const name = [Lumt.get(1650), video.tags.join(', ')].filter(Boolean).join(': ');
    part(this.$element, '.video-list-play').attr('aria-label', name).on('click', play);
    // The handler is there in both cases; canLike decides on each press whether it does anything.
    const $likes = part(this.$element, '.video-likes').on('click', () => canLike && this.#like());
    if (!canLike) $likes.attr('disabled', '');
    this.#addMore(openSettings);
    this.setViews(video.v);
    this.#showLikes();
  }

  setViews(views: number): void {
    part(this.$element, '.video-views > span').text(views);
  }

  /** Its film is on its way. */
  wait(isWaiting: boolean): void {
    // Removed first in either case, so that waiting twice doesn't leave two signs.
    this.$element.find('.loading').remove();
    if (isWaiting) this.$element.append($new('span', 'loading').attr('aria-hidden', 'true'));
  }

  #addMore(openSettings: () => void): void {
    // The owner gets the gear and the settings, everybody else the flag and the report. This is
    // settled once, when the tile is built.
    const isOwn = ClientContext.get().isOwnAccount(this.#video.a);
    part(this.$element, '.video-more')
      .addClass(isOwn ? 'video-options' : 'video-report')
      .attr('aria-label', Lumt.get(isOwn ? 2842 : 1023))
      .append($new('i', `glyph glyph-${isOwn ? 'gear' : 'flag'}`))
      .on('click', () => {
        if (!isOwn) this.#report();
        else if (!EventUtil.clickSpam()) openSettings();
      });
  }

  /**
   * Class, pressed state, icon and number are set together from the same lookup, so they can't
   * disagree.
   */
  #showLikes(): void {
    const isLiked = MediaUtils.hasLikedVideo(this.#video.id);
    const $likes = part(this.$element, '.video-likes')
      .toggleClass('liked', isLiked)
      .attr('aria-pressed', String(isLiked));
    part($likes, '.icon').toggleClass('icon-heart', isLiked).toggleClass('icon-unliked', !isLiked);
    part($likes, 'span').text(this.#video.l);
  }

  #like(): void {
    if (EventUtil.clickSpam()) return;
    // Reads the like afresh on each run: with 7 likes, a run that finds the film liked gives 8,
    // and a later run that finds it not liked goes back to 7.
    const count = () => {
      this.#video.l += MediaUtils.hasLikedVideo(this.#video.id) ? 1 : -1;
      this.#showLikes();
    };
    // Has to come before count(), which relies on hasLikedVideo already telling the new state. The
    // same function is handed over so that it can be run again from there.
    MediaUtils.onVideoLike(this.#video.id, count);
    count();
  }

  /** Moderators decide at once. */
  #report(): void {
    const { id } = this.#video;
    if (!ClientContext.get().getAccount().hasModeratorPermissions()) {
      checkAllowReport(id, UserReportContentType.VIDEO, 0, 0);
      return;
    }
    // Gives back a handler, so the request goes out when the button is pressed and not when the
    // dialog is built. Success changes nothing on the tile; a refusal is told.
    const judge = (name: 'video.moderate.review' | 'video.moderate.quarantine') => () =>
      pavrin.getPage().pipeRequest(name, { id }, undefined, (_handle, error) => tellRefusal(error));
    const [again, hide] = [judge('video.moderate.review'), judge('video.moderate.quarantine')];
    SimpleTextOverlay.openOverlay({
      header: 3560,
      body: 3561,
      right: { label: 3562, onClick: again },
      left: { label: 3563, onClick: hide },
      disableNormalClose: true,
      closesOnBack: true,
    });
  }
}
