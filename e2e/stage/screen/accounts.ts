/*
 * Shows the account views side by side in a single scene: portraits, names, list rows and level
 * rewards. The records made from KINDS become accounts in the shared store, and the views are then
 * built from these same players. The rewards go through one shared controller, so the order of the
 * calls on it shows in the picture.
 */
import { AccountDataStore } from '../../../client/players/accounts/AccountDataStore.ts';
import { AccountListView } from '../../../client/players/accounts/AccountListView.ts';
import { AccountListViewConfig } from '../../../client/players/accounts/AccountListViewConfig.ts';
import { AccountNameView } from '../../../client/players/accounts/AccountNameView.ts';
import { AccountThumbnailView } from '../../../client/players/accounts/AccountThumbnailView.ts';
import { $new } from '../../../client/framework/dom/ElementSet.ts';
import { LevelRewardController } from '../../../client/players/levels/LevelRewardController.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import type { AccountRecord } from '../../../contract/accounts.ts';
import { pause } from './prepare.ts';
import { outfits, setStage } from './standIns.ts';

/**
 * One row for each look an account can have here; the fields given replace the defaults set in the
 * scene.
 */
const KINDS: [name: string, record: Partial<AccountRecord>][] = [
  ['Luna', { level: 19, online: true, bg_pat: 10 }],
  ['Emil', { level: 17, bg_pat: 13 }],
  ['Ronja', { level: 100, online: true, bg_pat: 35 }],
  ['Alva', { level: 8, bg_pat: 12, lite: true }],
  ['Moderator Ida', { type: 3, online: true, bg_pat: 42 }],
  ['Designer Kai', { d: true, bg_pat: 21 }],
  ['Focus group', { fg: true, bg_pat: 31 }],
  ['School magazine', { sma: true, bg_pat: 5 }],
  ['Partner', { type: 9, bg_pat: 29 }],
  ['Marel', { type: 4 }],
  ['Button shop', { type: 7 }],
  ['Somebody with a very long name indeed', { level: 3, online: true, bg_pat: 44 }],
];

const box = (classes = 'row') => $new('div', classes).appendTo('#pavrin_content');

Object.assign(globalThis, {
  scenes: {
    async all() {
      await setStage();
      // Even places wear a girl's outfit, odd ones a boy's. `more` is spread last and wins: Luna
      // gets level 19, while Marel, who names none, keeps 12.
      const records = KINDS.map(([name, more], i) =>
        accountRecord(100 + i, { name, level: 12, avatar: outfits[i % 2 ? 'boys' : 'girls'][i] ?? '', ...more }),
      );
      // The accounts have to exist first, because the thumbnails below are given only an id.
      const players = records.map((record) => AccountDataStore.get().createAccount(record));

      const portraits = box();
      for (const player of players) portraits.append(new AccountThumbnailView(player.getAccountId()).getThumbnail$());
      portraits.append($new('div', 'accountThumbnail isLoading'));
      const names = box();
      for (const player of players) {
        names.append(new AccountNameView(player, { showOnlineStatus: true }).getNameDomElement$());
      }

      const list = box('card');
      const config = new AccountListViewConfig();
      config.showGroupOwnerTags = true;
      config.itemOnClick = (row) => row.toggle();
      for (const [i, player] of players.slice(0, 5).entries()) {
        const row = new AccountListView(player, config, i === 0);
        list.append(row.getListViewItem$());
        // The third row, Ronja, is toggled at once, so that both states of a row are in the
        // picture.
        if (i === 2) row.toggle();
      }
      // The last of KINDS has the very long name and shows how a row copes with it.
      list.append(new AccountListView(players.at(-1) ?? players[0]!, config).getListViewItem$());

      const rewards = box();
      rewards.css('margin-top', '24px');
      for (const id of [0, 38, 33, 46, 1, 2, 13]) {
        rewards.append(LevelRewardController.get().createLevelRewardImageElement$(id, true));
      }
      const buttons = box();
      for (const id of [2, 3, 52]) {
        const button = $new('button', 'button button-icon').append($new('i', 'icon icon-gift'));
        buttons.append(button);
        LevelRewardController.get().decorateElementView(button, id);
      }
      // Unlocked only after its button has been decorated, so that the picture shows what becomes
      // of a button already on the page.
      LevelRewardController.get().unlockLevelReward(3);
      const picture = LevelRewardController.get().createLevelRewardImageElement$(4);
      buttons.append(picture);
      // The photograph follows as soon as the scene resolves, so this leaves time for movements to
      // end.
      await pause(1500);
    },
  },
});
