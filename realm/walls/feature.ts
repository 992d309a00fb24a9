import type { WallMessages } from '../../contract/walls.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';

const handlers: Handlers<WallMessages> = {};

export const walls = { name: 'walls', handlers } satisfies Feature;
