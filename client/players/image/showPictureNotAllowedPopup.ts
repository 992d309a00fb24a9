import { SimpleTextOverlay } from '../../framework/dialogs/SimpleTextOverlay.ts';

/** Tells that a filter has stopped a picture or a text. Both are words of the server's own. */
export function showPictureNotAllowedPopup(errorText: string, errorHeader?: string): void {
  SimpleTextOverlay.openOverlay({ header: errorHeader, body: errorText });
}
