import { readAvatarString } from '../../contract/avatarString.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Store } from '../store.ts';
import { Audience, findFilm, isAccepted, mayWatch } from './films.ts';

interface Attached {
  /** JSON text of a figure and what is behind it. */
  look?: string | null | undefined;
  picture?: number | null | undefined;
  film?: number | null | undefined;
  filmKey?: string | null | undefined;
}

/** The uploaded picture behind a look, 0 where it is one of ours; nothing where no client could paint the look. */
function backgroundOf(look: string): number | undefined {
  try {
    const { avatarString, bgId } = JSON.parse(look) as { avatarString: string; bgId?: number | null };
    if (avatarString !== '') readAvatarString(avatarString);
    return Math.max(0, Number(bgId ?? 0));
  } catch {
    return undefined;
  }
}

/**
 * Whether a player may put this into a post, a comment, a message or the profile: pictures that they have uploaded
 * themselves, films that the film picker hands over, and looks that can be painted. What isn't there is allowed.
 * Where it is kept, others see the picture once that place is among the `addPicturePlaces`.
 */
export function mayAttach(store: Store, player: number, { look, picture, film, filmKey }: Attached): boolean {
  if (look) {
    const background = backgroundOf(look);
    if (background === undefined || !mayAttach(store, player, { picture: background })) return false;
  }
  if (picture && !store.row('select 1 from pictures where id = ? and player = ?', picture, player)) return false;
  if (!film) return !filmKey;
  const found = findFilm(store, film);
  if (!found || !isAccepted(found) || found.audience === Audience.NOBODY) return false;
  return mayWatch(store, player, found) && (!filmKey || filmKey === found.key);
}

/** Refuses what may not be there, and says which part it is: a film may have been deleted since it was chosen. */
export function checkAttached(store: Store, player: number, { film, filmKey, ...pictures }: Attached): void {
  if (!mayAttach(store, player, { film, filmKey })) throw refusal({ errorText: text(2621) });
  if (!mayAttach(store, player, pictures)) throw refusal({ errorText: text(6903) });
}
