/*
 * Creates a new `LoginPageController` each time the `login` page starts.
 */
import type { Feature } from '../framework/start/Feature.ts';
import { LoginPageController } from './LoginPageController.ts';

export const landingpage: Feature = {
  pages: {
    login: {
      start() {
        new LoginPageController();
      },
    },
  },
};
