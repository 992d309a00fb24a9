/*
 * Ties the page name createaccount to a start function that makes its controller.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { CreateAccountController } from './CreateAccountController.ts';

export const createaccount: Feature = {
  pages: {
    createaccount: {
      start() {
        new CreateAccountController();
      },
    },
  },
};
