import type { ErrorBody } from '../../../contract/packets.ts';
import { showAlert } from './showAlert.ts';

/** Says why the server has refused something. All but its own words are shown by the pipe already. */
export function tellRefusal({ isCustom, errorText }: Partial<ErrorBody>): void {
  if (isCustom && errorText) showAlert(errorText);
}
