import type { Feature } from '../../framework/start/Feature.ts';
import { PageHistory } from '../../framework/pages/PageHistory.ts';
import { LoginPageController } from './LoginPageController.ts';

export const landingpage: Feature = {
  beforeLogin: { PageHistory },
  pages: {
    login: {
      start() {
        new LoginPageController();
      },
    },
  },
};
