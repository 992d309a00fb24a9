import { createCommentField, createPostField } from '../../../client/screens/composer/createFields.ts';
import { ContentAreaController, type Preset } from '../../../client/screens/composer/ContentAreaController.ts';
import { WallsFactory } from '../../../client/screens/composer/phone/WallsFactory.ts';
import { getCreatePostFieldHTML$ } from '../../../client/screens/composer/templates.ts';
import { wallHead } from '../../../client/screens/composer/wallHead.ts';
import { $, $new, type ElementSet } from '../../../client/framework/dom/ElementSet.ts';
import { canvasOf } from '../../../client/framework/testing/pictures.ts';
import { LookBookController } from '../../../client/screens/lookbook/LookBookController.ts';
import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { LevelRewardController } from '../../../client/players/levels/LevelRewardController.ts';
import { ContentAreaControllerBtn, ContentCreateContext, WallContext } from '../../../contract/codes/walls.ts';
import { pause } from './prepare.ts';
import { outfits, setStage } from './standIns.ts';

localStorage.clear();
await setStage({ 'image.get.overlay': () => ({ overlay: 0 }) });
LevelRewardController.get().updateAll(0); // polls too

const $page = $new('div').css({ display: 'grid', gap: 24, padding: '16px 4px' }).appendTo('#pavrin_content');
const field = createPostField(() => undefined, WallContext.GLOBAL_WALL);
$page.append(field.getHtml$());
$page.append($new('div', 'card').append(createCommentField(7, () => undefined).getHtml$()));

const write = (selector: string, words: string) =>
  $(selector)
    .val(words)
    .each((area) => area.dispatchEvent(new Event('input', { bubbles: true })));

/** A composer that has been given what it posts, as the look book and rooms will have it. */
function showPreset(preset: Preset): void {
  $('.create-preset').remove();
  const $composer = $new('div', 'create-preset create-content-box').append(getCreatePostFieldHTML$());
  wallHead($composer, WallContext.GLOBAL_WALL);
  $page.prepend($composer);
  const owner = { togglePostBtn: () => undefined, getCreateContext: () => ContentCreateContext.WALLPOST };
  new ContentAreaController($composer, owner, { postId: 0, maxTextRows: 3, prompt: 'My new look', preset });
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
    WallsFactory.createPostField(() => undefined, WallContext.FRIEND_WALL).openPostOverlay(
      ContentAreaControllerBtn.MEDIA_BTN,
    );
    await pause(1500);
  },
  presetLook: async () => {
    OverlayController.get().closeAll();
    await pause(700);
    const look = JSON.stringify({ avatarString: outfits.girls[2], bgId: -1 });
    showPreset({ content: look, paint: ($place) => LookBookController.get().getLookContent($place, look) });
    await pause(1500);
  },
  presetPicture: async () => {
    // Nobody takes the picture here: it stays on its way.
    XMLHttpRequest.prototype.send = function send(this: XMLHttpRequest) {
      this.upload.dispatchEvent(new ProgressEvent('progress', { lengthComputable: true, loaded: 63, total: 100 }));
    };
    const dataUrl = canvasOf(600, 450).toDataURL('image/jpeg');
    const paint = ($place: ElementSet) => $place.append($new('img').attr('src', dataUrl));
    showPreset({ content: { dataUrl, roomId: 7 }, paint });
    await pause(500);
  },
  draft: async () => {
    $('.create-preset').remove();
    OverlayController.get().closeAll();
    await pause(300);
  },
};
Object.assign(globalThis, { scenes });
