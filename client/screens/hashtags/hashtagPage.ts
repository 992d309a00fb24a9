import { RealmUtil } from '../../framework/util/RealmUtil.ts';

/** Address of the search for a hashtag, given without its "#". */
export const hashtagPage = (tag: string): string =>
  `/walls/${RealmUtil.get().isDiscoEnabled() ? 'walld' : 'wallg'}.fjor&hashtag=${tag}`;
