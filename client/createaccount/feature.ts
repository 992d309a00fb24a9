import { ConsentGate } from '../consent/ConsentGate.ts';
import type { Feature } from '../framework/start/Feature.ts';
import { RulesOverlayController } from '../rules/RulesOverlayController.ts';
import { CreateAccountController } from './CreateAccountController.ts';

export const createaccount: Feature = {
  beforeLogin: { RulesOverlayController, ConsentGate },
  pages: {
    createaccount: {
      start() {
        new CreateAccountController();
      },
    },
  },
};
