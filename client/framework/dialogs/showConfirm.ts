import type { TextId } from '../texts/TextId.ts';
import { SimpleTextOverlay } from './SimpleTextOverlay.ts';

/**
 * Asks for a yes or a no. Only the two buttons close the dialog, or "Back", which means no. Text and title are markup: words of
 * players go in through `filterHTML`. Where both answers do something, open a `SimpleTextOverlay`.
 */
export function showConfirm(
  text: string,
  title: string,
  confirm: string,
  cancel?: string,
  onConfirm?: () => void,
  onCancel?: () => void,
): void {
  let onDismissed = onCancel;
  const answer = (action?: () => void) => () => {
    onDismissed = undefined;
    action?.();
  };
  SimpleTextOverlay.openOverlay({
    header: title,
    body: text,
    right: { label: confirm, onClick: answer(onConfirm) },
    left: { label: cancel, onClick: answer(onCancel) },
    onClose: () => onDismissed?.(),
    disableNormalClose: true,
    closesOnBack: true,
  });
}

/** Tells something in our own dialog, with a title and a button of its own where none are given. Message and title are markup, as above. */
export function showAlertUsingSimpleTextOverlay(
  message: TextId | string,
  title?: TextId | string,
  button?: TextId | string,
  onClose?: () => void,
): void {
  SimpleTextOverlay.openOverlay({
    header: title || 1059,
    body: message,
    right: { label: button || 1056, onClick: () => undefined },
    onClose,
  });
}
