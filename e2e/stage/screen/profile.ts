/*
 * Shows the profiles of different kinds of accounts, and then the menus and editors of the own
 * one. One table feeds both sides: its keys become scenes, and its details go into the answer when
 * the profile asks for that id. A scene builds the wall, makes the controller and waits; the later
 * ones press on from there.
 */
import { $, $new } from '../../../client/framework/dom/ElementSet.ts';
import { ProfileController } from '../../../client/screens/profile/ProfileController.ts';
import { ProfileServices } from '../../../client/screens/profile/ProfileServices.ts';
import { profile } from '../../../client/screens/profile/slot.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import type { AccountRecord } from '../../../contract/accounts.ts';
import type { Badge } from '../../../contract/badges.ts';
import { AccountType, ConsentType } from '../../../contract/codes/accounts.ts';
import type { ProfileAnswer } from '../../../contract/profile.ts';
import { openInTurn } from './openInTurn.ts';
import { pause } from './prepare.ts';
import { outfits, setStage } from './standIns.ts';

const OWN = 50;
/**
 * The second part goes over the account record, the optional third over the answer as a whole.
 */
const PEOPLE: Record<string, [id: number, more: Partial<AccountRecord>, answer?: Partial<ProfileAnswer>]> = {
  own: [OWN, { name: 'Signe B.', level: 16, bg_pat: 12 }],
  stranger: [61, { name: 'Ida <b>with</b> a name', level: 28, bg_pat: 29 }],
  blocked: [62, { name: 'Noah', level: 5, gender: 2, bg_pat: 3 }, { blockMask: 2 }],
  lite: [63, { name: 'Kai', level: 2, lite: 1, bg_pat: 26 }, { profile: { accountId: 63, text: '🐻🍪' }, badges: [] }],
  guide: [64, { name: 'Marel', type: AccountType.FRIEND_MAREL_CHARACTER }],
  moderator: [65, { name: 'Mod Pin', level: 45, type: AccountType.MODERATOR, gender: 2 }],
  brand: [
    66,
    {
      name: 'Button Museum',
      type: AccountType.COMMERCIAL,
      customJso: { buttonOneText: 'Look at the shop', buttonTwoText: 'Word of the day' },
    },
  ],
};
/**
 * Ids above 60 get a 2 in the middle, the others a 1: 61 gives 2, 33 gives 1.
 */
const BADGES: Badge[] = [33, 61, 31, 62, 34].map((id) => [id, id > 60 ? 2 : 1, 1_745_000_000]);

// Date.UTC counts months from 0, so month 4 is the fifth; dividing by 1000 turns milliseconds into
// seconds.
await setStage({
  'profile.get': ({ accountId }: { accountId: number }): ProfileAnswer => {
    // An id that is not in the table gets an account with the default values.
    const [, more, answer] = Object.values(PEOPLE).find(([id]) => id === accountId) ?? [0, {}];
    // Anyone without gender 2 gets a girl's outfit. The id picks which: 62 % 8 = 6.
    const avatar = outfits[more.gender === 2 ? 'boys' : 'girls'][accountId % 8] ?? '';
    // The answer is spread last and replaces whole entries: Kai's profile loses the common text,
    // and his empty badges win over the list.
    return {
      wallAccount: accountRecord(accountId, { revision: 2, avatar, ...more }),
      profile: {
        accountId,
        text: 'I love kites, my hare Pelle and drawing.\nFavourite colour: everything except grey. #kites',
      },
      blockMask: 0,
      friendCount: 64,
      badges: BADGES,
      achievements: { a61: 60 },
      ...answer,
    };
  },
  'account.settings.get.data': () => ({
    c: ConsentType.PARENT_CONSENT_EMAIL,
    b: Date.UTC(2014, 4, 14) / 1000,
    d: Date.UTC(2025, 2, 5) / 1000,
    m: ['signe@post.example'],
    p: 'mum@post.example',
  }),
});
ProfileServices.init(() => undefined);

const show = async (who: keyof typeof PEOPLE): Promise<void> => {
  const $wall = $new('div', 'wall walls cloth').append($new('div', 'profile-container'));
  // The container is in the page before the controller is made.
  $('#frame').empty().append($wall);
  new ProfileController(PEOPLE[who]?.[0] ?? OWN);
  await pause(1500);
};
const press = async (selector: string): Promise<void> => {
  $(selector).trigger('click');
  await pause(700);
};

const scenes: Record<string, () => unknown> = {
  ...Object.fromEntries(Object.keys(PEOPLE).map((who) => [who, () => show(who)])),
  menu: async () => {
    // The own profile is built anew, since openInTurn closes overlays but leaves the frame as it
    // was.
    await show('own');
    await press('#frame .profile-settings');
  },
  words: async () => {
    await show('own');
    await press('#frame .profile-edit');
  },
  cloth: async () => {
    await show('own');
    await press('#frame .profile-colours');
  },
  // Builds no profile, and so relies on one from an earlier scene; without it nothing opens.
  settings: () => profile.current?.openSettings(),
  name: () => profile.current?.openNameChange(),
};
openInTurn(scenes);
