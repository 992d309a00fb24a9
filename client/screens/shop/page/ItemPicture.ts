/*
 * Draws the image of a shop or wardrobe thing and the small sign of its collection, both as
 * element sets that a tile can append. A pose can't be drawn as an object, so paintItem has
 * silhouette build a bare default figure in that pose and paints the figure instead. Nothing is
 * kept between calls: each one makes a new canvas.
 */
import { AvatarGender, DefaultAvatarItemType } from '../../../../contract/codes/items.ts';
import { $, $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { Avatar } from '../../../players/avatars/Avatar.ts';
import { AvatarItemFactory } from '../../../players/avatars/AvatarItemFactory.ts';
import { AvatarPaintCanvas } from '../../../players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../../../players/avatars/AvatarPaintTarget.ts';
import { getAvatarItemSolidBgUrl } from '../../../players/image/itemBackground.ts';
import type { DressUpItemData } from '../../../players/items/DressUpItemData.ts';
import { ItemCollectionController } from '../../../players/items/ItemCollectionController.ts';
import { CATEGORIES } from './categories.ts';

const { BOY_BODY, BOY_EYES, GIRL_BODY, GIRL_EYES } = DefaultAvatarItemType;

/** What a pose looks like: somebody who wears nothing but that. */
function silhouette(poseId: number): Avatar {
  // Without client data the figure is a girl; any gender other than BOY gets the girl's body and
  // eyes too.
  const gender = ClientContext.get().getClientData()?.getGender() ?? AvatarGender.GIRL;
  const figure = gender === AvatarGender.BOY ? [BOY_BODY, BOY_EYES] : [GIRL_BODY, GIRL_EYES];
  const aiids = figure.map((type) => AvatarItemFactory.get().getDefaultItemAiid(type));
  return new Avatar(gender, poseId, aiids);
}

/** The picture of a thing on its ground, which fills in when it has loaded. */
export function paintItem(item: DressUpItemData): ElementSet {
  const isPhone = LayoutTarget.w320.isActive();
  const kind = item.isPose() ? 'DRESSUP_ITEM_SILHOUETTE' : 'DRESSUP_ITEM_ZOOM_NEW';
  // The target's name is put together from two choices: a pose on the narrow layout gives
  // DRESSUP_ITEM_SILHOUETTE_W320, another thing elsewhere plain DRESSUP_ITEM_ZOOM_NEW.
  const canvas = new AvatarPaintCanvas(AvatarPaintTarget[isPhone ? (`${kind}_W320` as const) : kind]);
  const aiid = item.getAvatarItemId();
  // For a pose the item id serves as the pose id. Other things are painted only if their id isn't
  // 0; otherwise the canvas stays blank on its background.
  if (item.isPose()) canvas.setAvatar(silhouette(aiid)).paint();
  else if (aiid) canvas.setItem(aiid).paint();
  return $(canvas.getHtmlCanvasElement())
    .addClass('dressUp-item-image')
    .attr('role', 'img')
    .attr('aria-label', Lumt.get(CATEGORIES[item.getCategory()][0]))
    .css('background-image', cssAddress(getAvatarItemSolidBgUrl(aiid)));
}

/** Things of some collections carry its sign; an empty set for all others. */
export function markOfCollection(collectionId: number): ElementSet {
  // Ids of 0 or below mean no collection and are never looked up.
  const collection = collectionId > 0 ? ItemCollectionController.get().getItemCollectionOrNull(collectionId) : null;
  if (!collection?.marksItsItems()) return $(null);
  return $new('i', 'dressUp-item-collection-icon').css('background-image', collection.getBackgroundImage());
}
