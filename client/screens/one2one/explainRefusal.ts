import { handleError } from '../../framework/util/ErrorUtils.ts';
import { showPictureNotAllowedPopup } from '../../players/image/showPictureNotAllowedPopup.ts';
import { chats } from './slot.ts';

interface Refused {
  errorText?: string;
  errorHeader?: string;
  errorType?: unknown;
  aiblocked2?: unknown;
}

/** Says why a message was not sent. Whoever was blocked has no chat there any more. */
export function explainRefusal({ errorText = '', errorHeader, errorType, aiblocked2 }: Refused): void {
  if (aiblocked2) {
    showPictureNotAllowedPopup(errorText, errorHeader);
    return;
  }
  if (errorType === 'blocked') chats.current?.closeCurrentChatOverlay();
  if (errorText) handleError(errorText);
}
