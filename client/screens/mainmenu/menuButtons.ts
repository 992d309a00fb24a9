import { MainMenuPage } from '../../../contract/codes/chat.ts';
import { hasPage } from '../../framework/start/features.ts';

export type MenuKey = 'wallm' | 'wallf' | 'room' | 'shop' | 'wardrobe' | 'media';

const always = (): boolean => true;

interface MenuButton {
  /** The page that it is lit for. */
  page: MainMenuPage;
  /** A place that nobody has built yet can't be pressed. */
  isOpen: () => boolean;
}

export const menuButtons: Record<MenuKey, MenuButton> = {
  wallm: { page: MainMenuPage.WALLM, isOpen: always },
  wallf: { page: MainMenuPage.WALLFG, isOpen: always },
  room: { page: MainMenuPage.ROOM, isOpen: () => hasPage('room') },
  shop: { page: MainMenuPage.SHOP, isOpen: () => hasPage('shop') },
  wardrobe: { page: MainMenuPage.WARDROBE, isOpen: () => hasPage('wardrobe') },
  media: { page: MainMenuPage.MEDIA, isOpen: always },
};

export const menuKeys = Object.keys(menuButtons) as MenuKey[];

/** Pages without a button of their own light none. */
export const keyOf = (page: MainMenuPage | null): MenuKey | undefined =>
  menuKeys.find((key) => menuButtons[key].page === (page === MainMenuPage.PETGARDEN ? MainMenuPage.ROOM : page));
