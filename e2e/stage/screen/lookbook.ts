/*
 * Opens look books and the page for a new look, and leafs or clicks through them. Only some scenes
 * open something; those that leaf or press work on what an earlier scene left open, so the order
 * counts. That is why closing the overlays is left to the open helper and not done before each
 * scene.
 */
import { $ } from '../../../client/framework/dom/ElementSet.ts';
import { OverlayController } from '../../../client/framework/overlays/OverlayController.ts';
import { Avatar } from '../../../client/players/avatars/Avatar.ts';
import { LookBook } from '../../../client/screens/lookbook/book/LookBook.ts';
import { NewLook } from '../../../client/screens/lookbook/book/NewLook.ts';
import { LookBookController } from '../../../client/screens/lookbook/LookBookController.ts';
import { RoomEditor } from '../../../client/screens/rooms/RoomEditor.ts';
import { createStarterRoom } from '../../../client/screens/rooms/starterRoom.ts';
import { Account } from '../../../client/players/accounts/Account.ts';
import { ClientContext } from '../../../client/players/accounts/ClientContext.ts';
import { LevelRewardController } from '../../../client/players/levels/LevelRewardController.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { pause } from './prepare.ts';
import { outfits, setStage } from './standIns.ts';
import { bringFurniture } from './withFurniture.ts';

/**
 * JSON.stringify drops avatarString when there is no outfit at n.
 */
const look = (n: number, bgId: number) => JSON.stringify({ avatarString: outfits.girls[n], bgId });

// The list is cut from index on: 2 without nobackpage answers the last three entries. With
// nobackpage the entry -2 is left out and look 2 gets another background.
await setStage({
  'lookbook.list.get': ({ index, nobackpage }: { index: number; nobackpage: boolean }) => ({
    list: [
      { lookId: -1 },
      { lookId: 1, avatar: look(1, -2) },
      { lookId: 2, avatar: look(4, nobackpage ? 7 : -25) },
      { lookId: -3 },
      ...(nobackpage ? [] : [{ lookId: -2 }]),
    ].slice(index),
  }),
});
LookBookController.init(() => undefined);
await bringFurniture();

/**
 * One canvas for both: the room editor receives it here, and newLook hands it on as its room.
 */
const canvas = document.createElement('canvas');
new RoomEditor(createStarterRoom(false, 50), { canvas, isBackground: true });
/**
 * The tag in the name would turn up as bold text if the name were put in as markup.
 */
const friend = new Account(accountRecord(60, { name: 'Noah <b>' }));

async function open(action: () => void): Promise<void> {
  OverlayController.get().closeAll();
  await pause(700);
  action();
  await pause(2500);
}
async function leafTo(page: number): Promise<void> {
  // Pages count from 0. Where there is no such page nothing scrolls, and the pause still runs.
  const $page = $('#overlayContainer .lookbook-page').eq(page);
  $page.get()?.scrollIntoView({ inline: 'center', behavior: 'instant' });
  await pause(900);
}
const press = async (button: string, times = 1): Promise<void> => {
  // The clicks follow each other without a pause; the wait comes once, after the last.
  for (let n = 0; n < times; n++) $(`.create-look .lookbook-${button}`).trigger('click');
  await pause(900);
};

const scenes: Record<string, () => unknown> = {
  own: () => open(() => LookBook.open(ClientContext.get().getAccount())),
  look: () => leafTo(2),
  forSale: () => leafTo(4),
  others: () => open(() => LookBook.open(friend)),
  report: () => leafTo(2),
  choose: async () => {
    // Unlike own, this passes a callback as the second argument.
    await open(() => LookBook.open(ClientContext.get().getAccount(), () => undefined));
    await leafTo(1);
  },
  newLook: () =>
    open(() =>
      NewLook.open({
        avatar: Avatar.parseString(outfits.girls[2] ?? ''),
        poseId: 1,
        uiids: [],
        room: canvas,
        $figure: $('body'),
        $book: $('body'),
      }),
    ),
  locked: () => press('next-background-button', 11),
  ownPicture: async () => {
    // Unlocked before the presses, which start from where the eleven of locked left the
    // background.
    LevelRewardController.get().unlockLevelReward(LevelRewardId.REWARD_CUSTOM_LOOK_BACKGROUNDS);
    await press('prev-background-button', 8);
    await press('background-button');
  },
};
Object.assign(globalThis, { scenes });
