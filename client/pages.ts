import type { PageStart } from './framework/ports.ts';
import { LoginPageController } from './landingpage/LoginPageController.ts';

/** What the script of each page file starts: its background and its controllers. */
export const pages: Record<string, PageStart> = {
  login: {
    start: () => {
      new LoginPageController();
    },
  },
};
