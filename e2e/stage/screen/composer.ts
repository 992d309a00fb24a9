import { createCommentField, createPostField } from '../../../client/composer/createFields.ts';
import { $, $new } from '../../../client/framework/dom/ElementSet.ts';
import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { ContentAreaControllerBtn, WallContext } from '../../../contract/codes/walls.ts';
import { pause } from './prepare.ts';
import { setStage } from './standIns.ts';

localStorage.clear();
await setStage({ 'image.get.overlay': () => ({ overlay: 0 }) });

const $page = $new('div').css({ display: 'grid', gap: 24, padding: 16 }).appendTo('#pavrin_content');
const field = createPostField(() => undefined, WallContext.GLOBAL_WALL);
$page.append(field.getHtml$());
$page.append($new('div', 'card').append(createCommentField(7, () => undefined).getHtml$()));

const write = (selector: string, words: string) =>
  $(selector)
    .val(words)
    .each((area) => area.dispatchEvent(new Event('input', { bubbles: true })));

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
  draft: async () => {
    OverlayController.get().closeAll();
    await pause(300);
  },
};
Object.assign(globalThis, { scenes });
