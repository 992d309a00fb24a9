/*
 * Runs the media page: it joins tabs, list, tiles and player, and holds the one filters record
 * they share. Opening a tab or changing a filter leads to #load, which throws the old list away
 * and builds a new one whose films become tiles. A press on a tile leads to #play, and the player
 * reports back so that the waiting sign goes and the views are updated. Closing the page closes
 * the player and destroys the list.
 */
import { NewbieWelcomePage } from '../../../../contract/codes/accounts.ts';
import { MainMenuPage } from '../../../../contract/codes/chat.ts';
import { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import { MediaPageSection } from '../../../../contract/codes/walls.ts';
import type { UserVideo } from '../../../../contract/media.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import { $, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import { Utils } from '../../../framework/util/Utils.ts';
import { mainMenu } from '../../mainmenu/slot.ts';
import { newbieGuide } from '../../newbie/slot.ts';
import { topbar } from '../../topbar/slot.ts';
import { MediaUtils } from '../MediaUtils.ts';
import { uploadTools } from '../send/uploadTools.ts';
import { FilmList } from './FilmList.ts';
import { FilmPlayer } from './FilmPlayer.ts';
import { FilmSections, mayHaveFilms } from './FilmSections.ts';
import { FilmTile } from './FilmTile.ts';
import { newFilters } from './filters.ts';
import { openVideoSettings } from './openVideoSettings.ts';

const { MyPage, BrowseVideos } = MediaPageSection;

export const start = (): unknown => new MediaPageController();

/** The page of films: those of all players, and one's own. */
class MediaPageController {
  readonly #$page = $('#mediapage');
  readonly #filters = newFilters();
  /**
   * Stands after #filters because fields are set in order and this one reads it at once. The
   * callbacks touch later fields, which works because open is first called in the constructor's
   * body.
   */
  readonly #sections = new FilmSections({
    filters: this.#filters,
    // Goes straight to #load, so new films appear without the tools being rebuilt or a playing
    // film being closed.
    $ownTools: () => uploadTools(() => this.#load(MyPage)),
    load: (section) => {
      this.#player?.close(); // it would lie over what was searched for
      this.#load(section);
    },
  });
  /**
   * From a film's id to its tile in the current list; emptied with each load.
   */
  readonly #tiles = new Map<number, FilmTile>();
  #section: MediaPageSection = BrowseVideos;
  #list: FilmList | undefined;
  #player: FilmPlayer | undefined;

  constructor() {
    mainMenu.current?.setPage(MainMenuPage.MEDIA);
    newbieGuide.current?.checkPage(NewbieWelcomePage.MEDIA);
    if (LayoutTarget.w320.isActive()) topbar.current?.closeFloatingTopbar();
    FeatureUsageTracker.get().startTracking(TrackableFeature.MEDIA);
    this.#$page.append(this.#sections.$element);
    // An address that asks for one's own films counts only for those who may have some; others
    // land on the films of all.
    const isOwnWanted = Boolean(Utils.getQueryObject()?.['mypage']) && mayHaveFilms();
    this.#sections.open(isOwnWanted ? MyPage : BrowseVideos);
    $('#contentarea').each((area) => area.scrollTo(0, area.scrollHeight)); // only where the screen is low
    pavrin.getPage().addPipeListener('video.processing.complete', (_handle, { error }) => {
      // Whoever has reloaded the page meanwhile has no dialog that tells.
      if ($('.video-upload-overlay').length > 0) return;
      // An error is told in either tab, while a finished film reloads the list only where it would
      // be seen.
      if (error) showAlertUsingSimpleTextOverlay(error);
      else if (this.#section === MyPage) this.#load(MyPage);
    });
    pavrin.getPage().addOnCloseFunction(() => {
      this.#player?.close();
      this.#list?.destroy();
    });
  }

  #load(section: MediaPageSection): void {
    this.#section = section;
    // The old list goes before the new one is built, as both fill the same content element.
    this.#list?.destroy();
    this.#tiles.clear();
    const list: FilmList = new FilmList(this.#sections.getContent$(), {
      section,
      filters: this.#filters,
      rowSize: LayoutTarget.w320.isActive() ? 2 : 3,
      noOwnFilms: 3571,
      // The inner function reads list when a tile is pressed. By then it is assigned, even if
      // tiles were made while FilmList was being constructed.
      decorate: (video, place) => this.#decorate(video, section, () => this.#play(list, place)),
    });
    this.#list = list;
  }

  #decorate(video: UserVideo, section: MediaPageSection, play: () => void): ElementSet {
    // Settings reload the section the tile was made for.
    const openSettings = () => openVideoSettings(video, () => this.#load(section));
    const tile = new FilmTile(video, { play, openSettings, canLike: section === BrowseVideos });
    this.#tiles.set(video.id, tile);
    return tile.$element;
  }

  #play(list: FilmList, place: number): void {
    if (EventUtil.clickSpam()) return;
    // At most one player is open, so the former one goes before the next is built.
    this.#player?.close();
    // Clears every tile, since the film that starts may not be the one that was pressed.
    const stopWaiting = () => {
      for (const tile of this.#tiles.values()) tile.wait(false);
    };
    stopWaiting();
    // Id 0 stands in when there is no film at this place; the lookup then normally finds no tile
    // and nothing waits.
    this.#tiles.get(list.films[place]?.id ?? 0)?.wait(true);
    this.#player = new FilmPlayer(this.#$page, list.films, place, {
      onPlay: ({ id }) => {
        stopWaiting();
        // The tile is looked up when the number arrives. After a reload it may be gone, and the
        // number is then dropped.
        MediaUtils.onVideoView(id, (_id, views) => this.#tiles.get(id)?.setViews(views));
      },
      onFailure: () => {
        stopWaiting();
        showAlertUsingSimpleTextOverlay(2621);
      },
    });
  }
}
