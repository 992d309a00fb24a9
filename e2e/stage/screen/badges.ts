/*
 * Shows the badges as a plain sheet, in the badge book by category and on the cards for one to
 * four new ones. The sheet is built at once, while book and cards are made only when `openInTurn`
 * calls their scene.
 */
import { $, $new } from '../../../client/framework/dom/ElementSet.ts';
import { BadgeBookController } from '../../../client/screens/profile/badges/BadgeBookController.ts';
import { createBadge$ } from '../../../client/screens/profile/badges/createBadge.ts';
import { openCardOverlay } from '../../../client/screens/profile/badges/openCardOverlay.ts';
import { type Badge, GRADES } from '../../../contract/badges.ts';
import { AchievementCategory, Achievements } from '../../../contract/codes/accounts.ts';
import { openInTurn } from './openInTurn.ts';
import { setStage } from './standIns.ts';

await setStage();

const earned = (id: number, grade = 1): Badge => [id, grade, 1_745_000_000];
const $all = $new('div', 'card').css({ display: 'flex', 'flex-wrap': 'wrap', gap: 8 }).appendTo('#frame');
const add = (id: number, grade?: number) => $all.append($new('div').css('width', 64).append(createBadge$(id, grade)));
// Each badge appears twice, with grade 1 and without a grade, so that the two looks stand next to
// each other.
for (const id of Object.values(Achievements)) {
  add(id, 1);
  add(id);
}
for (const grade of [1, 2, 3, 4, 5]) add(Achievements.SENT_PILUS, grade);

const { TUTORIAL, PLAY, COLLECT, HIDDEN } = AchievementCategory;
/**
 * Only odd ids count as earned, which leaves gaps in the book. A badge listed in GRADES gets a
 * grade from 1 to 5: id 33 would get 4.
 */
const some = Object.values(Achievements)
  .filter((id) => id % 2)
  .map((id) => earned(id, id in GRADES ? (id % 5) + 1 : 1));
const progress = Object.fromEntries(Object.values(Achievements).map((id) => [`a${id}`, id * 3]));
/**
 * Hides the sheet, which `all` brings back.
 */
const book = (category: AchievementCategory) => () => {
  $('#frame').hide();
  new BadgeBookController(some, category, progress);
};

const scenes: Record<string, () => unknown> = {
  all: () => $('#frame').show(),
  steps: book(TUTORIAL),
  playing: book(PLAY),
  collecting: book(COLLECT),
  secret: book(HIDDEN),
  one: () => openCardOverlay([earned(34)], false),
  two: () => openCardOverlay([earned(62, 2), earned(31)], false),
  three: () => openCardOverlay([earned(62, 2), earned(31), earned(8)], false),
  four: () => openCardOverlay([earned(62, 2), earned(31), earned(8), earned(91, 5)], false),
};
openInTurn(scenes);
