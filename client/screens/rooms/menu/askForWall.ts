import { SimpleTextOverlay } from '../../../framework/dialogs/SimpleTextOverlay.ts';

/** Asks on which wall a paper goes. Neither is the better one. */
export function askForWall(onAnswer: (isLeft: boolean) => void): void {
  const extraClass = 'room-menu-wall';
  SimpleTextOverlay.openOverlay({
    header: 2723,
    body: 2717,
    right: { label: 2719, extraClass, onClick: () => onAnswer(false) },
    left: { label: 2718, extraClass, onClick: () => onAnswer(true) },
    disableNormalClose: true,
    closesOnBack: true,
  });
}
