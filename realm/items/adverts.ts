/*
 * Gives collections of the current week a greeting: a picture, words and what the buttons do.
 * GREETINGS is keyed by theme, and a theme may have no entry. Both exported functions look there
 * and get the picture's number through staffPicture, which adds the picture for GUIDES.marel if it
 * isn't there yet. As this can write to the store, a Turn is passed along.
 */
import type { PhotoName } from '../../art/photos/photos.ts';
import type { Advert } from '../../contract/items.ts';
import { GUIDES } from '../accounts/guides.ts';
import { counter } from '../ads/counters.ts';
import { museumOf } from '../ads/museumOf.ts';
import type { Turn } from '../framework/Turn.ts';
import { staffPicture } from '../image/pictures.ts';
import { collectionsOf, type Hung, type ThemeName, weekOf } from './collections.ts';

type Words = Omit<Advert, 'id' | 'backgroundImage'>;

interface Greeting {
  picture: PhotoName;
  words: (collection: number, turn: Turn) => Words;
}

const GREETINGS: Partial<Record<ThemeName, Greeting>> = {
  rain: {
    picture: 'puddles',
    words: () => ({
      title: 'Hello, puddles!',
      mainText: 'Raincoats, wellies and a hat with a brim.\nNew in the shop.',
      b1text: "Let's see",
      b2text: 'My wardrobe',
      b2action: { cmd: 'to_wardrobe' },
    }),
  },
  /** The picture alone: whoever presses it gets there. */
  circus: { picture: 'circus', words: (col) => ({ b1action: { cmd: 'to_shop', col } }) },
  seaside: {
    picture: 'seaside',
    words: () => ({
      title: 'By the sea',
      mainText: 'Stripes for everybody who has sand in their shoes.',
      b1text: "Let's see",
    }),
  },
  museum: {
    picture: 'wayToMuseum',
    // Where museumOf finds nothing, the button's text and its action are left out together, so
    // that there is no button without a target.
    words(trcId, { store }) {
      const id = museumOf(store);
      return {
        title: 'Ten thousand buttons',
        mainText: 'And one of them is missing.\nCome and look for it in the Button Museum.',
        ...(id !== undefined && { b1text: 'To the museum', b1action: { cmd: 'to_profile', id } }),
        trcId,
        overlayExternalTrackUrl: counter('collection', 'impression'),
      };
    },
  },
  night: {
    picture: 'bedtime',
    words: () => ({ title: 'Good night!', mainText: 'Beds, lamps and sofas for whoever sleeps among the stars.' }),
  },
};

/**
 * A picture is found again by its name, so a greeting shown twice doesn't add it twice. Only the
 * name is kept at first; findPicture draws it when somebody looks.
 */
const pictureOf = ({ store, now }: Turn, name: PhotoName): number => staffPicture(store, GUIDES.marel, now, name);

/** How a collection greets, if it does. */
export function advertOf(turn: Turn, id: number): Advert {
  const collection = collectionsOf(weekOf(turn.now)).find((hung) => hung.id === id);
  const greeting = collection && GREETINGS[collection.name];
  // An id that isn't among this week's collections and a theme without a greeting both give a bare
  // id, not an error.
  if (!greeting) return { id };
  return { id, backgroundImage: pictureOf(turn, greeting.picture), ...greeting.words(id, turn) };
}

/** The collections that can be shown outside the shops, each with its picture. */
export const greetingCollections = (turn: Turn): (Hung & { picture: number })[] =>
  collectionsOf(weekOf(turn.now)).flatMap((hung) => {
    const greeting = GREETINGS[hung.name];
    // flatMap drops the empty list, so a collection without a greeting is missing from the result.
    return greeting ? { ...hung, picture: pictureOf(turn, greeting.picture) } : [];
  });
