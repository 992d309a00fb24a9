/*
 * Ties the levels to the realm: steps that prepare the store, and one message by which a logged-in
 * player asks `levelUp` for their level.
 */
import type { LevelMessages } from '../../contract/levels.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { catchUp, levelUp, ownedRewardTable } from './levelUp.ts';

const handlers: Handlers<LevelMessages> = {
  'account.levelup.request': {
    takes: {},
    answer: (_request, call) => levelUp(call, call.player),
  },
};

/**
 * The step that creates the table stands before `catchUp`; keep that order.
 */
export const levels = {
  name: 'levels',
  steps: [(store) => store.exec(ownedRewardTable), catchUp],
  handlers,
} satisfies Feature;
