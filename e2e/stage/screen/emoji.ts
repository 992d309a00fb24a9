/*
 * Sets up two looks and a text field with an emoji button, then drives the emoji keyboard and the
 * full-screen look through clicks. The table scene has to run first, because the others press
 * elements that it creates. After it, faces opens the keyboard, and nature and signs switch tabs
 * in the one left open. The look scene closes all overlays and starts again from the table.
 */
import { $, $new } from '../../../client/framework/dom/ElementSet.ts';
import { FastButton } from '../../../client/framework/environment/FastButton.ts';
import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { EmojiField } from '../../../client/screens/keyboard/EmojiField.ts';
import { Emojis } from '../../../client/screens/keyboard/Emojis.ts';
import { SmileyKeyboardController } from '../../../client/screens/keyboard/SmileyKeyboardController.ts';
import { LookBookController } from '../../../client/screens/lookbook/LookBookController.ts';
import { outfits, seconds, setStage } from './standIns.ts';

/** Looks, and a field to write into. */
async function setTable(): Promise<void> {
  await setStage();
  FastButton.init(
    () => undefined,
    () => undefined,
  );
  const $looks = $new('div', 'stage-looks').appendTo('#frame');
  // The map starts both looks at once. Each button is appended and gets its click handler before
  // the first await, so their order on the page is fixed however long the painting takes.
  const painted = [outfits.girls[2], outfits.boys[1]].map(async (avatarString) => {
    const $look = $new('button').attr('aria-label', 'A look').appendTo($looks);
    const text = JSON.stringify({ avatarString });
    $look.on('click', () => LookBookController.get().displayFullScreen(text));
    // Turns the callback of getLookContent into a promise, which is what lets the scene wait for
    // the painting.
    await new Promise<void>((resolve) => LookBookController.get().getLookContent($look, text, null, resolve));
  });
  const $row = $new('div', 'stage-write field field-row').appendTo('#frame');
  const $field = $new('input').attr('type', 'text').attr('aria-label', 'Message').appendTo($row);
  const field = $field.get() as HTMLInputElement;
  // Writes back only if a smiley was replaced, because assigning a new value moves the caret to
  // the end. EmojiField is handed this function as well, since a value set from script fires no
  // keyup.
  const replace = () => {
    const text = Emojis.get().replaceSmileysWithEmoticons(field.value);
    if (text !== field.value) field.value = text;
  };
  $field.val('Shall we go out? ').on('keyup', replace);
  const $emoji = $new('button', 'field-tool').attr('aria-label', 'Emoji').append($new('i', 'icon icon-smiley'));
  $emoji.appendTo($row).on('click', () => SmileyKeyboardController.get().open(new EmojiField(field, replace)));
  // The scene ends once both looks have called back; if one never did, it would not end.
  await Promise.all(painted);
}

/** The templates have the same classes, but no overlay. */
const press = (selector: string) => $(`#overlayContainer ${selector}, #frame ${selector}`).eq(0).trigger('click');

Object.assign(globalThis, {
  scenes: {
    table: setTable,
    async faces() {
      press('.field-tool');
      await seconds(1);
      // The first emoji is pressed twice and backspace once, so one run covers both adding and
      // taking away.
      press('.emojiIcon');
      press('.emojiIcon');
      press('.smileyKeyboard-menu-backspaceBtn');
      await seconds(0.3);
    },
    async nature() {
      press('.smileyKeyboard-menu-tabs-nature');
      await seconds(0.3);
    },
    async signs() {
      press('.smileyKeyboard-menu-tabs-signs');
      await seconds(0.3);
    },
    async look() {
      // Closes the keyboard before the first look is pressed, so that only the full-screen view
      // lies on top.
      OverlayController.get().closeAll();
      press('.stage-looks > *');
      await seconds(2);
    },
  },
});
