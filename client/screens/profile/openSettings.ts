/*
 * Opens two dialogs whose controllers come by dynamic import, so their code needn't be part of
 * what loads with the page.
 */
import { late } from '../../framework/start/late.ts';

/** The account's settings, or their section on consent alone. */
export const openSettings = late(
  () => import('./settings/AccountSettingsController.ts'),
  ({ AccountSettingsController }, onlyConsent?: boolean) =>
    AccountSettingsController.get().openSettingsOverlay(onlyConsent),
);

export const openNameChange = late(
  () => import('./settings/ChangeNameController.ts'),
  ({ ChangeNameController }) => ChangeNameController.get().openOverlay(),
);
