/*
 * Answers the requests about look books: leafing, wearing, deleting, buying a page and saving.
 * Each handler lets its fields be checked by `takes` and then hands over to the looks, the pages
 * or the store; what is not allowed ends as a thrown refusal. Saving has a slow part, the picture
 * of a room, which is finished before anything is kept. The feature's steps list both tables ahead
 * of fillFirstBooks, which writes looks and reads pages.
 */
import { POSE_IDS } from '../../contract/avatarString.ts';
import type { LookBookMessages } from '../../contract/lookbook.ts';
import { ROOM_BACKGROUND, ROOM_DETAIL } from '../../contract/lookBackgrounds.ts';
import { accountOf, keepsOrder } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { flag, listOf, oneOf, optional, string, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { pageFields } from '../framework/page.ts';
import { refusal } from '../framework/Refusal.ts';
import { HttpError } from '../framework/web/Exchange.ts';
import { makeSizes, type Sizes } from '../image/pictures.ts';
import { readPainted } from '../image/takePicture.ts';
import { fillFirstBooks } from './firstLooks.ts';
import { leafThrough } from './leafThrough.ts';
import { findLook, lookTable } from './looks.ts';
import { boughtPageTable } from './pages.ts';
import { buyPage, canPayPage, saveLook } from './saveLook.ts';
import { wearLook } from './wearLook.ts';

/**
 * The length is the last id, so the row ends at that id only as long as the first one is 1.
 */
const POSES = Array.from({ length: POSE_IDS.last }, (_, place) => POSE_IDS.first + place);

async function readRoom({ store, player }: Call, dataUrl = ''): Promise<Sizes> {
  try {
    // Without the await a rejected promise would leave the function past the catch below.
    return await makeSizes(readPainted(dataUrl), accountOf(store, player).lite ? ROOM_DETAIL : undefined);
  } catch (error) {
    // Only errors meant for the web become a refusal that the client understands; anything else
    // goes on as it is.
    if (!(error instanceof HttpError)) throw error;
    throw refusal<'lookbook.save.look'>({ save_invalid_items: true });
  }
}

const handlers: Handlers<LookBookMessages> = {
  'lookbook.list.get': {
    takes: { ...pageFields, account_id: whole, nobackpage: flag },
    // Index 0 binds the book anew; later pages come from the list that the session holds.
    answer: (request, call) => ({ list: leafThrough(call, request) }),
  },
  'lookbook.wear.look': {
    takes: { lookId: whole },
    answer: ({ lookId }, call) => wearLook(call, lookId),
  },
  'lookbook.delete.look': {
    takes: { lookId: whole },
    answer({ lookId }, { store, player }) {
      const look = findLook(store, lookId);
      if (!look) throw refusal<'lookbook.delete.look'>({ look_not_found: true });
      // Owners may delete their looks, and so may those who keep order. Existence is checked
      // first, so a look that is gone gives look_not_found to everybody.
      if (look.player !== player && !keepsOrder(store, player)) throw refusal();
      store.run('delete from looks where id = ?', lookId);
    },
  },
  'lookbook.buy.slots': {
    takes: {},
    answer(_request, { store, player }) {
      if (!canPayPage(store, player)) throw refusal<'lookbook.buy.slots'>({ buyslots_cant_afford: true });
      buyPage(store, player);
    },
  },
  'lookbook.save.look': {
    takes: { uiids: listOf(whole), poseId: oneOf(POSES), bgId: whole, forcebuy: flag, imageDataUrl: optional(string) },
    async answer(request, call) {
      const room = request.bgId === ROOM_BACKGROUND ? await readRoom(call, request.imageDataUrl) : undefined;
      // saveLook runs only when this function is called, with the picture ready by then.
      return () => saveLook(call, request, room);
    },
  },
};

/** What players have worn and are proud of. */
export const lookbook = {
  name: 'lookbook',
  steps: [(store) => store.exec(lookTable), (store) => store.exec(boughtPageTable), fillFirstBooks],
  handlers,
} satisfies Feature;
