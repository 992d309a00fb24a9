import type { ImageMessages } from '../../contract/image.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { pictureTable } from './pictures.ts';
import { sendPicture } from './sendPicture.ts';

const handlers: Handlers<ImageMessages> = {};

const sent = { get: sendPicture };

/** Pictures that players and staff have uploaded. */
export const image = {
  name: 'image',
  steps: [(store) => store.exec(pictureTable)],
  handlers,
  addresses: { '/i0/': sent, '/i1/': sent, '/i2/': sent, '/aa/': sent },
} satisfies Feature;
