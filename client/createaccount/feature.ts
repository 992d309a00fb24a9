/*
 * Registers the page for creating an account; constructing the controller is all that its `start`
 * does.
 */
import type { Feature } from '../framework/start/Feature.ts';
import { CreateAccountController } from './CreateAccountController.ts';
import { PageHistory } from './PageHistory.ts';

export const createaccount: Feature = {
  beforeLogin: { PageHistory },
  pages: {
    createaccount: {
      start() {
        new CreateAccountController();
      },
    },
  },
};
