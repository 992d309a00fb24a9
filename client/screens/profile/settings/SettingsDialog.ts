import type { AccountSettings } from '../../../../contract/settings.ts';
import type { Elements } from '../../../framework/dom/ElementSet.ts';

/** The dialog with the account's settings, for its sections. */
export interface SettingsDialog {
  data: AccountSettings;
  /** Without a valid consent. */
  isTeskuLite: boolean;
  /** The same, or a consent that is none. */
  isRestricted(): boolean;
  openSettingsOverlay(): void;
  /** All sections, as the data are now. */
  showMain(): void;
  /** A page of one section; nothing happens when the dialog has closed. */
  showView($view: Elements, isClosable?: boolean): void;
}
