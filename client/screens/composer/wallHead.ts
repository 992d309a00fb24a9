import { WallContext } from '../../../contract/codes/walls.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';

/** Tells at the top of a composer who will read the post: everybody, or friends. */
export function wallHead($composer: ElementSet, wall: WallContext): void {
  const isForAll = wall === WallContext.GLOBAL_WALL;
  const $top = $composer.find('.headed-top');
  $top.parent().toggleClass('headed-leaf', isForAll).toggleClass('headed-plum', !isForAll);
  $top.find('.post-target-icon').toggleClass('icon-globe', isForAll).toggleClass('icon-pals', !isForAll);
  $top.find('.post-create-target').text(Lumt.get(isForAll ? 1028 : 1027));
}
/** What the empty field says. `ownerName` is the player on whose wall the post will stand. */
export function promptFor(wall: WallContext, ownerName = ''): string {
  if (wall === WallContext.GLOBAL_WALL) return Lumt.get(1031);
  if (wall === WallContext.OTHER_MY_WALL) return Lumt.get(1107).replace('$AVATAR$', () => ownerName);
  return Lumt.get(1030);
}
