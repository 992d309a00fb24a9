import type { AccountMessages } from '../../contract/accounts.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { levelUp, ownedRewardTable } from './levelUp.ts';

const handlers: Handlers<Pick<AccountMessages, 'account.levelup.request'>> = {
  'account.levelup.request': {
    takes: {},
    answer: (_request, call) => levelUp(call, call.player),
  },
};

export const levels: Feature = {
  name: 'levels',
  steps: [(store) => store.exec(ownedRewardTable)],
  handlers,
};
