import { WallContext } from '../../../contract/codes/walls.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';

/** Tells above a composer who will read the post: everybody, or friends. */
export function wallHead($container: ElementSet, wall: WallContext): void {
  const isForAll = wall === WallContext.GLOBAL_WALL;
  $container.find('.headed').addClass(isForAll ? 'headed-leaf' : 'headed-plum');
  $container.find('.post-target-icon').addClass(isForAll ? 'icon-globe' : 'icon-pals');
  $container.find('.post-create-target').text(Lumt.get(isForAll ? 1028 : 1027));
}

/** What the empty field says. `ownerName` is the player on whose wall the post will stand. */
export function promptFor(wall: WallContext, ownerName = ''): string {
  if (wall === WallContext.GLOBAL_WALL) return Lumt.get(1031);
  if (wall === WallContext.OTHER_MY_WALL) return Lumt.get(1107).replace('$AVATAR$', () => ownerName);
  return Lumt.get(1030);
}
