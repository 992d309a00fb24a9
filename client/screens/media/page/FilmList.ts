/*
 * Fills a place on the page with rows of films that are fetched piece by piece. The streaming list
 * asks for rows by index and amount, the request goes to one of two addresses depending on the
 * section, and the rows that come back are turned into strips whose tiles the caller builds. Each
 * film that gets a tile is also kept in `films`, so a tile's place and its index there are the
 * same.
 */
import type { UserVideo, VideoRow } from '../../../../contract/media.ts';
import { MediaPageSection } from '../../../../contract/codes/walls.ts';
import type { ErrorBody } from '../../../../contract/packets.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { StreamingList } from '../../../framework/lists/StreamingList.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { browseFields, type VideoFilters } from './filters.ts';

export interface FilmListOptions {
  section: MediaPageSection;
  filters: VideoFilters;
  rowSize: 2 | 3;
  /** What an empty list of one's own films says. */
  noOwnFilms: TextId;
  /** Builds the tile of a film, each once; `place` is where it stands in `films`. */
  decorate: (video: UserVideo, place: number) => ElementSet;
}

/**
 * Counted in films, while the list loads rows: 12 makes 6 rows of two or 4 rows of three.
 */
const PAGE = 12;

/** Strips of film that go on and on. */
export class FilmList {
  /** All that have been built, in order. */
  readonly films: UserVideo[] = [];
  readonly #options: FilmListOptions;
  readonly #$place: ElementSet;
  readonly #list: StreamingList<VideoRow>;

  constructor($place: ElementSet, options: FilmListOptions) {
    this.#$place = $place;
    this.#options = options;
    this.#list = new StreamingList<VideoRow>($new('div', 'slist mediapage-list').appendTo($place.empty()), {
      loadCount: PAGE / options.rowSize,
      produce: (index, amount, onSuccess) =>
        this.#ask(index, amount, (videos) => {
          // A refusal ends the list with no rows, and returns before the text for an empty list
          // could claim that there are no films.
          if (!videos) {
            onSuccess([], true);
            return;
          }
          const items = videos.map((row) => StreamingList.makeListItem<VideoRow, unknown>(row.id, row));
          // Fewer rows than were asked for mean the end: 3 of 4 finish the list, 4 of 4 let it ask
          // once more. Only an empty first answer says that there is nothing.
          onSuccess(items, videos.length < amount);
          if (index === 0 && videos.length === 0) this.#sayEmpty();
        }),
      decorate: (row) => this.#decorate(row),
    });
  }

  destroy(): void {
    this.#list.destroy();
    this.#$place.empty();
  }

  /** Without rows the request was refused: nobody knows whether there are any. */
  #ask(index: number, amount: number, onRows: (rows?: VideoRow[]) => void): void {
    const { section, filters, rowSize } = this.#options;
    const page = { rowSize, index, amount };
    // `onRows` has to run after a refusal too, or the list would wait for its rows without end.
    const fail = (_handle: string, error: Partial<ErrorBody>) => {
      tellRefusal(error);
      onRows();
    };
    if (section === MediaPageSection.BrowseVideos) {
      const asked = { ...page, ...browseFields(filters) };
      pavrin.getPage().pipeRequest('media.browse.videos', asked, (_handle, { videos }) => onRows(videos), fail);
      return;
    }
    const { pending, blocked } = filters;
    // `blocked` is left out of the request altogether while it is undefined; false is still sent.
    const asked = { ...page, pending, ...(blocked !== undefined && { blocked }) };
    pavrin.getPage().pipeRequest('media.get.own.videos', asked, (_handle, { videos }) => onRows(videos), fail);
  }

  #decorate({ v1, v2, v3 }: VideoRow): ElementSet {
    const $row = $new('div', 'video-row film-strip');
    // In rows of two `v3` is ignored. A missing film leaves a gap, so that the others keep their
    // columns, but it takes no place in `films`.
    for (const video of [v1, v2, v3].slice(0, this.#options.rowSize)) {
      if (!video) {
        $row.append($new('span', 'video-gap'));
        continue;
      }
      // The length before the push is the index that the film is about to get, so these two lines
      // can't change places.
      $row.append(this.#options.decorate(video, this.films.length));
      this.films.push(video);
    }
    return $row;
  }

  #sayEmpty(): void {
    const { section, noOwnFilms } = this.#options;
    const text = Lumt.get(section === MediaPageSection.BrowseVideos ? 1010 : noOwnFilms);
    this.#$place.append($new('p', 'mediapage-empty boldText', text));
  }
}
