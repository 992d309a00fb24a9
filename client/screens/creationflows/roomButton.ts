/*
 * Builds the button for a picture of the room and sends what was painted. One attempt is begun at
 * the press and handed through painting and upload, so both report to the same place.
 * uploadPainted takes a finished picture and an attempt, and can therefore be used without the
 * button.
 */
import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import type { Attempt, ImageFlowSide } from './Attempt.ts';
import { choiceButton } from './choiceButton.ts';
import { type RoomPicture, roomPictures } from './roomPictures.ts';
import { uploadForm } from './uploadForm.ts';

/** Sends a picture of the player's own room, which knows no rules and no limit. */
export function roomButton(flow: ImageFlowSide): ElementSet {
  const $button = choiceButton('imageFlow-selectRoom', 'room', 2731);
  const rooms = roomPictures.current;
  // Looked up once, when the button is built: rooms that fill the slot later don't make this
  // button appear.
  if (!rooms) return $button.hide();
  return $button.on('click', () => {
    if (EventUtil.clickSpam()) return;
    flow.select();
    const attempt = flow.begin();
    rooms.paint(
      (picture) => {
        if (picture) uploadPainted(flow, attempt, picture);
        else if (!attempt.isOver()) {
          // A room never saved is no failure, so the attempt is cancelled and an alert explains
          // it. An attempt already over gets neither.
          attempt.cancel();
          showAlertUsingSimpleTextOverlay(2732);
        }
      },
      () => attempt.fail({}),
    );
  });
}

/**
 * Needs no check of its own, as uploadForm sends nothing for an attempt that is over. The room's
 * id isn't in the form; it goes to the attempt on success.
 */
export function uploadPainted(flow: ImageFlowSide, attempt: Attempt, { roomId, dataUrl }: RoomPicture): void {
  const form = new FormData();
  form.append('imageDataUrl', dataUrl);
  form.append('referrerType', String(flow.getCreateContext()));
  uploadForm(attempt, form, roomId);
}
