/*
 * Paints a girl and a boy in their starting clothes and reports which one is chosen. The way on
 * stays hidden until there is a choice, either by a click or by show, which restores an earlier
 * one.
 */
import { AvatarGender } from '../../../contract/codes/items.ts';
import { Avatar } from '../../players/avatars/Avatar.ts';
import { AvatarItemFactory } from '../../players/avatars/AvatarItemFactory.ts';
import { AvatarPaintCanvas } from '../../players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../../players/avatars/AvatarPaintTarget.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { part } from '../../framework/pages/template.ts';
import type { Figure } from './Outfit.ts';

const { GIRL, BOY } = AvatarGender;

/** Two figures to choose from, turned to each other. */
export class GenderPage {
  readonly #$page: ElementSet;
  readonly #$next: ElementSet;

  constructor($page: ElementSet, onChoice: (gender: Figure) => void) {
    this.#$page = $page;
    // Read once, when the page is built; the size of the painting does not follow a later change
    // of the layout.
    const isLarge = LayoutTarget.w768.isActive();
    paint($page, '.createaccount-girl', new Avatar(GIRL, 3, mannequin(GIRL)), isLarge ? 'IMG700x1250' : 'IMG315x562');
    paint(
      $page,
      '.createaccount-boy',
      new Avatar(BOY, 4, mannequin(BOY)),
      isLarge ? 'IMG700x1250_LOOKLEFT' : 'IMG315x562_LOOKLEFT',
    );
    this.#$next = part($page, '.createaccount-next').hide();
    $page.find('input').on('change', (_event, field) => {
      // Field values are strings, so the number is turned into one to compare. Every value other
      // than that of the boy counts as the girl.
      onChoice((field as HTMLInputElement).value === String(BOY) ? BOY : GIRL);
      this.#$next.show().addClass('bubbleIn');
    });
  }

  /** The figure that was chosen before. */
  show(gender: Figure): void {
    // Setting checked by script fires no change event, so onChoice is not called. The caller has
    // to set the gender in the outfit itself, and the button is shown here by hand.
    (part(this.#$page, `input[value="${gender}"]`).get() as HTMLInputElement).checked = true;
    this.#$next.show();
  }
}

/**
 * Clothes for the two sample figures only; nothing here touches the outfit of the player.
 */
const mannequin = (gender: Figure): number[] => AvatarItemFactory.get().getAiidsForCreation(gender);

type Target = 'IMG700x1250' | 'IMG315x562' | 'IMG700x1250_LOOKLEFT' | 'IMG315x562_LOOKLEFT';

/**
 * Expects a canvas inside the element of the figure.
 */
function paint($page: ElementSet, figure: string, avatar: Avatar, target: Target): void {
  const canvas = part($page, `${figure} canvas`).get() as HTMLCanvasElement;
  new AvatarPaintCanvas(AvatarPaintTarget[target], canvas).setAvatar(avatar).paint();
}
