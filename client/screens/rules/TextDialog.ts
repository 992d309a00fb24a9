import { DimmingMode } from '../../../contract/codes/interface.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../framework/overlays/CenteredOverlay.ts';
import { DynamicHeightOverlay } from '../../framework/overlays/DynamicHeightOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { RoomForWords } from '../../framework/dialogs/RoomForWords.ts';
import { showHeader, showRichText } from './showRichText.ts';

export const getRulesOverlayTemplate$ = template('.rules-overlay-container');

interface TextDialogParameters {
  header: TextId;
  words: TextId;
  /** Leads to more; without it there is no such button. */
  onMore?: () => void;
  /** Takes all the height there is, for texts that are read from end to end. */
  isLong?: boolean;
  onClose?: () => void;
}

/** A text under a teal head, such as the rules. It opens at once. */
export class TextDialog {
  constructor({ header, words, onMore, isLong = false, onClose }: TextDialogParameters) {
    const $dialog = getRulesOverlayTemplate$();
    const $words = part($dialog, '.rules-content');
    showHeader(part($dialog, '.rules-header'), header);
    showRichText($words, words);
    const $more = part($dialog, '.rules-more');
    if (onMore) $more.on('click', onMore);
    else $more.remove();

    const room = new RoomForWords($words, LayoutTarget.w320.isActive() ? 115 : 290);
    const overlay = new (isLong ? DynamicHeightOverlay : CenteredOverlay)($dialog, DimmingMode.ALL, {
      onClose: () => {
        room.end();
        onClose?.();
      },
    });
    part($dialog, '.close').on('click', () => overlay.closeAllAboveIncludingThis());
    if (!onMore) room.fit();
    overlay.open();
  }
}
