/*
 * Turns a gift's id into a picture in a way that depends on its type: clothes through the gift
 * card's own painter, furniture on a canvas, a FENBY as the background of a div. Other types
 * throw.
 */
import type { GiftSpec } from '../../../../contract/anivent.ts';
import { PetAge } from '../../../../contract/codes/pets.ts';
import { ThingType } from '../../../../contract/market.ts';
import { $, $new, type Elements } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { paintGift } from '../../gift/card/makeGiftCard.ts';
import { PetTypeFactory } from '../../pets/PetTypeFactory.ts';
import { RoomItemPaintCanvas } from '../../rooms/RoomItemPaintCanvas.ts';

/** As large as the card shows it, in px. */
const SIZE = { width: 510, height: 616 };
const SMALL = { width: 200, height: 240 };

function paintFurniture(riid: number, width: number, height: number): Elements {
  // Half the width and height go in, together with a 2: the large size gives 255 by 308, the small
  // one 100 by 120.
  const painter = new RoomItemPaintCanvas(width / 2, height / 2, undefined, 2);
  painter.paint(riid);
  return $(painter.getCanvas());
}

function paintPet(typeId: number, width: number, height: number): Elements {
  const $picture = $new('div', 'present-pet');
  // Where the type or its picture is unknown, the div comes back without a background instead of
  // failing.
  PetTypeFactory.get().getPetType(typeId)?.getPetVisual(PetAge.BABY)?.setAsBackground($picture, width, height, false);
  return $picture;
}

/** The picture of something that Kivo has brought. */
export function paintPresent({ id, type }: GiftSpec): Elements {
  const { width, height } = LayoutTarget.w320.isActive() ? SMALL : SIZE;
  if (type === ThingType.CLOTHES) return $(paintGift(id));
  if (type === ThingType.FURNITURE) return paintFurniture(id, width, height);
  if (type === ThingType.FENBY) return paintPet(id, width, height);
  throw new Error(`Unsupported item type for KivoGiftOverlay: ${String(type)}`);
}
