/*
 * Shows a post field and a comment field, and offers scenes that drive the composer by clicks,
 * typed words and direct calls. Some scenes build on the overlay that an earlier one left open:
 * words opens it, and answers needs the poll that poll has opened. The phone and preset scenes
 * close everything first and can start from any state. The scenes share the one field, the overlay
 * container and, once a picture was posted, a replaced XMLHttpRequest send.
 */
import { createCommentField, createPostField } from '../../../client/screens/composer/createFields.ts';
import { PicturePost } from '../../../client/screens/composer/picture/PicturePost.ts';
import { WallsFactory } from '../../../client/screens/composer/phone/WallsFactory.ts';
import { $, $new, type ElementSet } from '../../../client/framework/dom/ElementSet.ts';
import { canvasOf } from '../../../client/framework/testing/pictures.ts';
import { LookBookController } from '../../../client/screens/lookbook/LookBookController.ts';
import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { LevelRewardController } from '../../../client/players/levels/LevelRewardController.ts';
import { ContentAreaControllerBtn, WallContext } from '../../../contract/codes/walls.ts';
import { pause } from './prepare.ts';
import { outfits, setStage } from './standIns.ts';

// Comes before the fields are made, so that nothing kept in the browser from an earlier run can
// turn up in them.
localStorage.clear();
await setStage({ 'image.get.overlay': () => ({ overlay: 0 }) });
LevelRewardController.get().updateAll(0); // polls too
LookBookController.init(() => undefined);

const $page = $new('div').css({ display: 'grid', gap: 24, padding: '16px 4px' }).appendTo('#pavrin_content');
const field = createPostField(() => undefined, WallContext.GLOBAL_WALL);
$page.append(field.getHtml$());
$page.append($new('div', 'card').append(createCommentField(7, () => undefined).getHtml$()));

/**
 * Setting a value from script fires no input event, so one is dispatched by hand, and it bubbles
 * for listeners further up. Each element that matches gets the same words: in answers, every
 * option reads 'Biscuit'.
 */
const write = (selector: string, words: string) =>
  $(selector)
    .val(words)
    .each((area) => area.dispatchEvent(new Event('input', { bubbles: true })));

const posted = { title: 1758, everyone: 1757, friends: 1756 } as const;

/**
 * Opens a picture post whose upload is played by the given function. The replaced send stays for
 * the rest of the page's life, so later requests through XMLHttpRequest do not go out either; a
 * second call simply puts its own function in place.
 */
async function postRoom(send: (request: XMLHttpRequest) => void): Promise<void> {
  OverlayController.get().closeAll();
  await pause(700);
  // Replaced before PicturePost.open, so that a request started while opening already meets it.
  XMLHttpRequest.prototype.send = function post(this: XMLHttpRequest) {
    send(this);
  };
  const dataUrl = canvasOf(600, 450).toDataURL('image/jpeg');
  const paint = ($place: ElementSet) => $place.append($new('img').attr('src', dataUrl));
  PicturePost.open({ content: { dataUrl, roomId: 7 }, paint, posted });
  await pause(700);
}

const scenes: Record<string, () => unknown> = {
  empty: () => undefined,
  words: async () => {
    field.openPostOverlay(ContentAreaControllerBtn.TEXT_FIELD);
    write('#overlayContainer textarea', 'My fox can fly a kite! :D Come up the hill at four, I will bring cocoa ;)');
    await pause(700);
  },
  media: async () => {
    $('#overlayContainer .createField-mediaBtn').trigger('click');
    await pause(300);
  },
  poll: async () => {
    // Presses the media button itself and does not rely on the media scene having run.
    $('#overlayContainer .createField-mediaBtn').trigger('click');
    $('#overlayContainer .createField-pollBtn').trigger('click');
    await pause(300);
  },
  answers: async () => {
    $('#overlayContainer .poll-type-friends').trigger('click');
    write('#overlayContainer .poll-option-text', 'Biscuit');
    await pause(300);
  },
  phoneComposer: async () => {
    OverlayController.get().closeAll();
    await pause(700);
    // This field is never put on the page; only the overlay that it opens is wanted.
    WallsFactory.createPostField(() => undefined, WallContext.FRIEND_WALL).openPostOverlay(
      ContentAreaControllerBtn.MEDIA_BTN,
    );
    await pause(1500);
  },
  presetLook: async () => {
    OverlayController.get().closeAll();
    await pause(700);
    // The same string is the content to be posted and the look to be painted, so the preview
    // matches what is sent.
    const look = JSON.stringify({ avatarString: outfits.girls[2], bgId: -1 });
    PicturePost.open({
      content: look,
      paint: ($place) => LookBookController.get().getLookContent($place, look),
      posted,
    });
    await pause(1500);
  },
  presetPicture: async () => {
    // Nobody takes the picture here: it stays on its way.
    await postRoom((request) =>
      request.upload.dispatchEvent(new ProgressEvent('progress', { lengthComputable: true, loaded: 63, total: 100 })),
    );
  },
  // The error event goes to the request itself, while presetPicture reports its 63 of 100 on
  // request.upload. Here the upload therefore ends at once instead of standing still.
  presetFailed: () => postRoom((request) => request.dispatchEvent(new ProgressEvent('error'))),
  draft: async () => {
    // Only closes what is open, which brings the field on the page back into view with whatever it
    // kept from the earlier scenes.
    OverlayController.get().closeAll();
    await pause(300);
  },
};
// Makes the scenes reachable by name from outside this module, for example from a script run in
// the page.
Object.assign(globalThis, { scenes });
