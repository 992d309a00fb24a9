import type { WallMessages } from '../../contract/walls.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { listHandlers } from './listHandlers.ts';
import { wallTables } from './tables.ts';

const handlers: Handlers<WallMessages> = { ...listHandlers };

export const walls = { name: 'walls', steps: [(store) => store.exec(wallTables)], handlers } satisfies Feature;
