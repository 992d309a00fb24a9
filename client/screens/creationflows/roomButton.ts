import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import type { ImageFlowSide } from './Attempt.ts';
import { choiceButton } from './choiceButton.ts';
import { roomPictures } from './roomPictures.ts';
import { uploadForm } from './uploadForm.ts';

/** Sends a picture of the player's own room, which knows no rules and no limit. */
export function roomButton(flow: ImageFlowSide): ElementSet {
  const $button = choiceButton('imageFlow-selectRoom', 'room', 2731);
  const rooms = roomPictures.current;
  if (!rooms) return $button.hide();
  return $button.on('click', () => {
    if (EventUtil.clickSpam()) return;
    const roomId = rooms.getRoomId();
    if (roomId === 0) {
      showAlertUsingSimpleTextOverlay(2732);
      return;
    }
    flow.select();
    const attempt = flow.begin(roomId);
    rooms.paint((dataUrl) => uploadForm(attempt, paintedForm(flow, dataUrl)));
  });
}

export function paintedForm(flow: ImageFlowSide, dataUrl: string): FormData {
  const form = new FormData();
  form.append('imageDataUrl', dataUrl);
  form.append('referrerType', String(flow.getCreateContext()));
  return form;
}
