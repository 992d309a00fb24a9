/*
 * Puts the menu's controller among what belongs to the time after login.
 */
import type { Feature } from '../../framework/start/Feature.ts';
import { MainMenuController } from './MainMenuController.ts';

export const mainmenu: Feature = { afterLogin: { MainMenuController } };
