import type { ImageMessages } from '../../contract/image.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<ImageMessages> = {};

export const image = { name: 'image', handlers } satisfies Feature;
