/*
 * Drives the friend finder by school and by interests, the chooser for interests and the
 * moderation form. Most scenes come from three factories, bySchool, byInterests and moderate,
 * which take the case wanted and return the function to run. Those of the finder set the flags
 * hasDetails, hasChosen and isEmpty, and the answers read them when a request arrives, so a flag
 * has to be set before the step that sends it. The finished list goes to openInTurn.
 */
import { $ } from '../../../client/framework/dom/ElementSet.ts';
import { RealmUtil } from '../../../client/framework/util/RealmUtil.ts';
import { FriendFinderController } from '../../../client/screens/friendfinder/FriendFinderController.ts';
import type { FinderOptions } from '../../../client/screens/friendfinder/slot.ts';
import { InterestsController } from '../../../client/screens/interests/InterestsController.ts';
import { ModerationForm } from '../../../client/screens/moderation/form/ModerationForm.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import type { NoteRecord } from '../../../contract/moderation.ts';
import { GUIDES } from '../../../realm/accounts/guides.ts';
import { openInTurn } from './openInTurn.ts';
import { pause } from './prepare.ts';
import { outfits, setStage } from './standIns.ts';

const NAMES = ['Noah', 'Alva', 'Miranda', 'Emil', 'Freja', 'Luna', 'Oskar', 'Ronja', 'Anton'];
const INTERESTS = ['Kites', 'Baking', 'Drawing', 'Comics', 'Football'];

/**
 * Makes new records at each call, but always with ids from 100 on, so the search results and the
 * interest map agree on who is who.
 */
const people = () =>
  NAMES.map((name, i) =>
    accountRecord(100 + i, {
      name,
      level: [31, 8, 6, 17, 14, 19, 5, 22, 9][i] ?? 1,
      bg_pat: i * 4,
      avatar: outfits[i % 2 ? 'girls' : 'boys'][i] ?? '',
    }),
  );

const details = { schoolName: 'Spool Hill School', schoolId: 1, schoolGrade: 5, schoolClass: 2, firstName: 'Signe' };
/**
 * Turns a string into a table counted from 1: 'ABC' becomes 1: A, 2: B, 3: C.
 */
const numbered = (values: string) => Object.fromEntries(values.split('').map((value, i) => [i + 1, value]));
/**
 * One note has a line break and another has a tag in the name of its sender, so the history shows
 * how both are treated.
 */
const notes: Partial<NoteRecord>[] = [
  {
    type: 2,
    submittedby: 'Mod Pincushion',
    note: 'You have used swear words. Younger children read along here, so please choose other words.',
  },
  {
    type: 3,
    submittedby: 'Team Bobbin',
    note: 'You have called another player names.\nWords can hurt for a long time.',
  },
  { type: 12, submittedby: 'A <b>parent</b>', note: 'Has asked for help.' },
];

/**
 * Changing one of these affects the next request, not an answer already given.
 */
let hasDetails = false;
let hasChosen = true;
let isEmpty = false;
// Without hasDetails the load answer has no data key at all. In a search the first three pupils
// are class hits in 5 B, the others are in 6 C, and only the first is already a friend. The
// schools are the same three whatever is typed, with the search string sent back beside them. For
// suggestions, each person loses i % 5 interests from the front: the first has all five, the fifth
// only Football, the sixth all five again.
await setStage({
  'realmData.get': () => ({
    ...GUIDES,
    police: GUIDES.drummel,
    serverTime: Date.now(),
    supportemail: 'help@tesku.example',
    schoolGrades: numbered('12345'),
    schoolClasses: numbered('ABC'),
  }),
  'friendfinder.load': () => ({ showIncentivize: false, ...(hasDetails && { data: details }) }),
  'friendfinder.find.schools': ({ searchString }: { searchString: string }) => ({
    searchString,
    schools: [' Hill School', ' Street School', 'bridge School'].map((name, i) => ({
      id: i + 1,
      name: `Spool${name}`,
    })),
  }),
  'friendfinder.search2': () => ({
    total: isEmpty ? 0 : 9,
    results: isEmpty
      ? []
      : people().map((account, i) => ({
          account,
          firstName: account.name,
          details: i < 3 ? '5 B' : '6 C',
          classHit: i < 3,
          isFriend: i === 0,
        })),
  }),
  'interests.get.account': () => (hasChosen ? { accountinterests: INTERESTS } : {}),
  'interests.get.all': () => ({
    interests: ['Barefoot hikes', 'Football', 'Kites'],
    accountinterests: ['Baking', 'Kites'],
  }),
  'interests.friend.suggestions': () => ({
    friendsuggestions: isEmpty ? [] : people(),
    accountinterestmap: Object.fromEntries(people().map(({ accountId }, i) => [accountId, INTERESTS.slice(i % 5)])),
  }),
  'account.get': ({ accountIds }: { accountIds: number[] }) => ({
    accounts: accountIds.map((id) =>
      id === GUIDES.drummel
        ? accountRecord(id, { name: 'Drummel', type: 6, avatar: outfits.toben })
        : accountRecord(id, { name: 'Emil', avatar: outfits.boys[1] ?? '' }),
    ),
  }),
  'moderation.get.history': () => ({
    notes: notes.map((note) => ({ timestamp: Date.UTC(2026, 10, 14, 17, 5) / 1000, ...note })),
  }),
});

/** What lies in the open dialog: the templates have the same names. */
const $open = (selector: string) => $('#overlayContainer').find(selector);

/** Opens the friend finder by school, and goes on as far as the presses lead. */
const bySchool =
  (isSaved: boolean, options: FinderOptions = {}, ...presses: string[]) =>
  async () => {
    // Both flags are set before the finder opens, since its first request already depends on them.
    // isEmpty is reset as well, because an earlier scene may have left it true.
    hasDetails = isSaved;
    isEmpty = false;
    // Overrides the method on the shared instance to lead the finder to the school way.
    // byInterests sets it to true, so each factory has to set it anew.
    RealmUtil.get().getInterestsActive = () => false;
    FriendFinderController.openFriendFinder(options);
    await pause(900);
    // Each press takes the first match in the overlay, then waits 600 ms, because the next
    // selector may belong to a page that this press brings up.
    for (const press of presses) {
      $open(press).eq(0).trigger('click');
      await pause(600);
    }
  };

const byInterests = (isChosen: boolean, finds: boolean) => async () => {
  hasChosen = isChosen;
  // The flag is the opposite of the argument: lonely passes false, and the suggestions come back
  // empty.
  isEmpty = !finds;
  RealmUtil.get().getInterestsActive = () => true;
  FriendFinderController.openFriendFinder({});
  await pause(900);
  // Chooses the first and the third person, leaving one between them unchosen for comparison.
  for (const row of [0, 2]) $open('.finder-choose').eq(row).trigger('click');
};

/**
 * Opens the form and, if asked to, fills in step and reason. Setting a value from script fires no
 * change event, so each is triggered by hand, the step before the reason.
 */
const moderate = (isChosen: boolean) => async () => {
  new ModerationForm(103).open();
  await pause(600);
  if (!isChosen) return;
  $open('.moderation-step').val(2).trigger('change');
  $open('.moderation-reason').val(1227).trigger('change');
};

/**
 * Two presses on the same button lead from the saved details to the search results, one page at a
 * time.
 */
const search = ['.finder-button2', '.finder-button2'];
const scenes: Record<string, () => unknown> = {
  welcome: bySchool(true),
  year: bySchool(true, { promptForSchoolUpdate: true }),
  details: bySchool(true, { startInEditMode: true }),
  empty: bySchool(false),
  typing: async () => {
    // The factory returns a function, so the second pair of brackets is what runs it.
    await bySchool(false)();
    $open('.finder-school').val('spool').trigger('input');
  },
  report: bySchool(false, {}, '.finder-missing'),
  thanks: async () => {
    // Goes the way of the report scene again by itself, so it does not depend on that one having
    // run before.
    await bySchool(false, {}, '.finder-missing')();
    $open('.finder-missingName').val('Thimble Road School');
    $open('.finder-send').trigger('click');
  },
  pupils: bySchool(true, {}, ...search, '.finder-choose:has(.choice)'),
  nobody: async () => {
    await bySchool(true, {}, '.finder-button2')();
    // Has to come after bySchool, which sets the flag to false. The second press then sends the
    // search, and the answer holds a total of 0.
    isEmpty = true;
    $open('.finder-button2').trigger('click');
  },
  interests: byInterests(true, true),
  lonely: byInterests(true, false),
  first: async () => {
    // Opens the chooser directly, without the friend finder. The letters 'foot' fit Football,
    // which is in the list of all interests but not among those the account has in that answer.
    InterestsController.get().openInterestsOverlay({ isFirstChoice: true });
    await pause(400);
    $open('.interests input').val('foot').trigger('input');
  },
  moderators: moderate(false),
  letter: moderate(true),
};
openInTurn(scenes);
