import type { Request } from '../../../../contract/messages.ts';

/** What a list of films shows. One record for each page and picker; its dialogs change it in place. */
export interface VideoFilters {
  /** One's own films that wait for the check, and those that were refused. */
  pending: boolean;
  blocked?: boolean;
  friends?: boolean;
  onlyshort?: boolean;
  sortbynewest?: boolean;
  searchterm: string | null;
  searchtermtype: 'tag' | 'tags' | 'user';
}

export const newFilters = (): VideoFilters => ({ pending: true, searchterm: null, searchtermtype: 'tag' });

type Browse = Omit<Request<'media.browse.videos'>, 'rowSize' | 'index' | 'amount'>;

export const browseFields = (filters: VideoFilters): Browse => ({
  ...(filters.searchterm && { search: filters.searchterm, stype: filters.searchtermtype }),
  ...(filters.friends && { friends: true }),
  ...(filters.onlyshort && { onlyshort: true }),
  ...(filters.sortbynewest && { newest: true }),
});
