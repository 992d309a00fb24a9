import type { Pictures } from './picture.ts';
import { adPictures } from './ads/addresses.ts';
import { aniventPictures } from './anivent/addresses.ts';
import { badgePictures } from './badges/addresses.ts';
import { billingPictures } from './billing/addresses.ts';
import { birdhousePictures } from './birdhouse/addresses.ts';
import { calendarPictures } from './calendar/addresses.ts';
import { chatPictures } from './chat/addresses.ts';
import { dailygiftPictures } from './dailygift/addresses.ts';
import { dialogPictures } from './dialogs/addresses.ts';
import { creaturePictures } from './creatures/addresses.ts';
import { flagPictures } from './flags/addresses.ts';
import { giftPictures } from './gift/addresses.ts';
import { friendFinderPictures } from './friendfinder/addresses.ts';
import { hoopPictures } from './hoops/addresses.ts';
import { iconPictures } from './icons/addresses.ts';
import { interfacePictures } from './interface/addresses.ts';
import { keyboardPictures } from './keyboard/addresses.ts';
import { levelPictures } from './levels/addresses.ts';
import { lookPictures } from './lookbook/addresses.ts';
import { newcomerPictures } from './newcomers/addresses.ts';
import { patternPictures } from './patterns/addresses.ts';
import { petPictures } from './pets/addresses.ts';
import { rewardPictures } from './rewards/addresses.ts';
import { roomPictures } from './rooms/addresses.ts';
import { scenePictures } from './scenes/addresses.ts';
import { shopPictures } from './shop/addresses.ts';
import { videoPictures } from './media/addresses.ts';
import { wallPictures } from './walls/addresses.ts';

/** Every picture that ships with the client, by its address. Each folder of drawings brings its own. */
export const PICTURES: Pictures = {
  ...adPictures,
  ...aniventPictures,
  ...badgePictures,
  ...billingPictures,
  ...birdhousePictures,
  ...calendarPictures,
  ...chatPictures,
  ...dailygiftPictures,
  ...dialogPictures,
  ...creaturePictures,
  ...flagPictures,
  ...giftPictures,
  ...friendFinderPictures,
  ...hoopPictures,
  ...iconPictures,
  ...interfacePictures,
  ...keyboardPictures,
  ...levelPictures,
  ...lookPictures,
  ...newcomerPictures,
  ...patternPictures,
  ...petPictures,
  ...rewardPictures,
  ...roomPictures,
  ...scenePictures,
  ...shopPictures,
  ...videoPictures,
  ...wallPictures,
};
