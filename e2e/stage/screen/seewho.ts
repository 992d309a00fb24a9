/*
 * Shows lists of people, tag lines and the report dialog, all fed from ten made-up accounts. One
 * answer function, list, serves both the likes and the tag editor. Three tag lines are put on a
 * card straight away, and the last of them is kept in tags so that scenes can open its editor.
 * Scenes that click inside an overlay first wait for its content.
 */
import { AccountDataStore } from '../../../client/players/accounts/AccountDataStore.ts';
import { $, $new } from '../../../client/framework/dom/ElementSet.ts';
import { ImageOverlayController } from '../../../client/players/image/ImageOverlayController.ts';
import { checkAllowReport } from '../../../client/screens/reports/checkAllowReport.ts';
import { AccountTagLineController } from '../../../client/screens/seewho/AccountTagLineController.ts';
import { SeeWhoController } from '../../../client/screens/seewho/SeeWhoController.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import type { AccountListRequest } from '../../../contract/walls.ts';
import { UserReportContentType } from '../../../contract/codes/accounts.ts';
import { SeeWhoContentType } from '../../../contract/codes/walls.ts';
import { openInTurn } from './openInTurn.ts';
import { pause } from './prepare.ts';
import { outfits, setStage } from './standIns.ts';

const NAMES = [
  'Noah',
  'Mille',
  'Alva',
  'Emil',
  'Ronja',
  'Oskar',
  'Luna',
  'Signe B.',
  'Kai',
  'Somebody with a long name',
];

/**
 * A function, because outfits is empty until setStage has run. The place in NAMES decides the id,
 * level and clothes: Alva at 2 is account 102, level 8, in boys[2].
 */
const people = () =>
  NAMES.map((name, i) =>
    accountRecord(100 + i, {
      name,
      level: [31, 12, 8, 17, 22, 5, 19, 4, 100, 2][i] ?? 1,
      bg_pat: i * 4,
      type: i === 6 ? 7 : 1,
      avatar: outfits[i % 2 ? 'girls' : 'boys'][i] ?? '',
    }),
  );

/**
 * Any later page is empty, which ends the paging after one request. The search ignores case: 'al'
 * finds Alva, and an empty search finds everybody.
 */
const list = ({ index, searchParam = '' }: AccountListRequest) => ({
  list: index > 0 ? [] : people().filter(({ name }) => name.toLowerCase().includes(searchParam.toLowerCase())),
});

// Reporting is allowed for content 7 and refused for the rest, which is why the report scene uses
// 7 and the reported scene 8.
await setStage({
  'likes.list.get': list,
  'walls.tag.accounts': list,
  'userreport.allow': ({ contentId }: { contentId: number }) => ({ allowReport: contentId === 7 }),
});
for (const record of people()) AccountDataStore.get().createAccount(record);

const $card = $new('div', 'card').css({ width: 300, margin: '80px auto' }).appendTo('#pavrin_content');
const tagLine = (tags: string, count: number) => {
  const line = new AccountTagLineController($new('div').appendTo($card), true, true, 0, -1);
  line.updateTagLine(tags, count);
  return line;
};
tagLine('', 0);
tagLine('Ronja and 2 more', 3);
const tags = tagLine('Noah and 1 more', 2);
// Noah and Alva, by their ids. This also gives the editor people who are already tagged when it
// opens.
tags.setTaggedAccountIds([100, 102], 'Alva and 1 more');

const { WALL_POST } = UserReportContentType;
const scenes: Record<string, () => unknown> = {
  // Nothing to open: the tag lines are on the card already.
  lines: () => undefined,
  likes: () => SeeWhoController.openPostLikesList(7, 48),
  tags: async () => {
    tags.openTagEditor();
    await pause(900);
    // The fifth person in the list. Without the wait there might be no such element yet, and the
    // click would do nothing.
    $('.seeWho-choose').eq(4).trigger('click');
  },
  nobody: async () => {
    tags.openTagEditor();
    await pause(900);
    $('.seeWho-search input').val('Zoe').trigger('input');
  },
  room: () =>
    new SeeWhoController(0, SeeWhoContentType.ROOM_CHAT, 0).setRoomChatLists([100, 101], [102, 103], 5, false, {
      getPrivacyType: () => 1,
      hasUserChatted: () => true,
      tryJoin: () => undefined,
    }),
  report: async () => {
    checkAllowReport(7, WALL_POST);
    await pause(1200);
    $('.report-checkbox').eq(1).trigger('click');
  },
  reported: () => checkAllowReport(8, WALL_POST),
  picture: () => ImageOverlayController._openImageOverlay('', 'img/scenes/landing_w768.jpg', 100),
};
openInTurn(scenes);
