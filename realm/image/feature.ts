/*
 * Takes uploads, serves pictures by address, answers for the quiz overlay and clears pictures on
 * the realm's beat. The order of the steps matters: renumberPictures reads the pictures table,
 * which the first step sets up.
 */
import type { ImageMessages } from '../../contract/image.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { renumberPictures } from './numbers.ts';
import { pictureTable } from './pictures.ts';
import { lastUploadTable, quizFor } from './quiz.ts';
import { sendPicture } from './sendPicture.ts';
import { clearPicturesSometimes, shownColumn } from './shownPictures.ts';
import { takePicture } from './takePicture.ts';

const handlers: Handlers<ImageMessages> = {
  'image.get.overlay': {
    takes: {},
    answer: (_asked, { store, now, player }) => ({ overlay: quizFor(store, now, player, false) }),
  },
};

/**
 * The same handler stands behind four prefixes, so it has to tell them apart by the address.
 */
const sent = { get: sendPicture };

/** Pictures that players and staff have uploaded. */
export const image = {
  name: 'image',
  steps: [
    (store) => store.exec(pictureTable),
    (store) => store.exec(lastUploadTable),
    (store) => store.exec(shownColumn),
    renumberPictures,
  ],
  handlers,
  beat: clearPicturesSometimes,
  addresses: { '/upload': { post: takePicture }, '/i0/': sent, '/i1/': sent, '/i2/': sent, '/aa/': sent },
} satisfies Feature;
