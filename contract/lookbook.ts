import type { Ignored, Nothing } from './message.ts';

/** One page of a look book. Free pages have ids of their own below these. */
export const LookPage = { COVER: -1, FOR_SALE: -2 } as const;

export interface LookBookEntry {
  /** Above 0: a saved look. */
  lookId: number;
  /** The look as JSON text: a figure, its pet and what is behind it. */
  avatar?: string;
}

export interface LookBookMessages {
  /** The book of any player. With `nobackpage` it ends without the page that is for sale. */
  'lookbook.list.get': {
    request: { index: number; amount: number; account_id: number; nobackpage: boolean };
    answer: { list: LookBookEntry[] };
  };
  /** Puts a look on, as far as its things are still there: what is worn then, and the figure as JSON text. */
  'lookbook.wear.look': { request: { lookId: number }; answer: { uiids: number[]; avatar: string } };
  'lookbook.delete.look': { request: { lookId: number }; answer: Ignored; refusal: { look_not_found: boolean } };
  'lookbook.buy.slots': { request: Nothing; answer: Ignored; refusal: { buyslots_cant_afford: boolean } };
  /**
   * The things in wearing order. `bgId` is below 0 for one of our backgrounds, above 0 for an uploaded picture, and
   * `ROOM_BACKGROUND` for the room, which comes as a JPEG. With `forcebuy` a full book gets a new page for it,
   * which is paid. `isFree`: the book had a free page after all, and nothing was paid.
   */
  'lookbook.save.look': {
    request: { uiids: number[]; poseId: number; bgId: number; forcebuy: boolean; imageDataUrl?: string };
    answer: { isFree?: boolean };
    refusal: {
      /** A filter has stopped the picture, and header and text tell so. */
      aiblocked: boolean;
      errorHeader: string;
      save_invalid_items: boolean;
      save_lookbook_full: boolean;
      not_enough_diamonds: boolean;
    };
  };
}
