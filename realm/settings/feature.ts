/*
 * Answers the messages by which players read and change their account settings, and serves a few
 * plain web pages. A handler pairs the checks on a request's fields with an answer that gets the
 * checked fields and the call. Cookie and language choices are written straight into the accounts
 * table, while names, birthdates and mail addresses are passed on to neighbouring modules. What
 * can't be accepted is thrown as a refusal. The exported object ties these handlers to the set-up
 * steps and the web paths.
 */
import { Language } from '../../contract/codes/startUp.ts';
import type { SettingsMessages } from '../../contract/settings.ts';
import { accountOf } from '../accounts/accounts.ts';
import { consentOf } from '../consent/consents.ts';
import { isAddress, LONGEST_ADDRESS } from '../consent/isAddress.ts';
import { flag, oneOf, string, stringUpTo } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { detailsOf } from '../friendfinder/pupils.ts';
import { text, type TextId } from '../framework/text.ts';
import type { Exchange } from '../framework/web/Exchange.ts';
import { sendWebPage } from '../framework/web/sendWebPage.ts';
import { ageAsTold } from '../consent/ages.ts';
import { SETTINGS } from '../realmData/feature.ts';
import type { Store } from '../store.ts';
import { ADDRESS_PAGE, addressesOf, addressPage, addressTables, askAddress, removeAddress } from './addresses.ts';
import { changeName } from './changeName.ts';
import { saveBirthdate } from './saveBirthdate.ts';

/**
 * Shared by both messages that carry an address, so that the same limit holds for asking and
 * removing.
 */
const address = stringUpTo(LONGEST_ADDRESS);

const handlers: Handlers<SettingsMessages> = {
  'account.settings.get.data': {
    takes: {},
    // A birthdate of 0 counts as not given, and the age once told stands in for it. The fields d,
    // p and f are left out when there is nothing to say, instead of being sent empty.
    answer(_request, { realm, store, player, now }) {
      const { type, given } = consentOf(store, player);
      const { born, parent_email: parent } = accountOf(store, player);
      const school = realm.hasInterests ? undefined : detailsOf(store, player);
      return {
        c: type,
        b: born || ageAsTold(store, player, now),
        m: addressesOf(store, player),
        ...(given && { d: given }),
        ...(parent !== null && { p: parent }),
        ...(school && { f: school }),
      };
    },
  },
  'account.validate.email': {
    takes: { email: address, optOut: flag },
    // Spaces around the address are cut off before the letter is asked for. The address does not
    // show among the player's own until the link in that letter was followed.
    answer({ email }, call) {
      if (!isAddress(email)) throw refusal({ errorText: text(1594) });
      askAddress(call, call.player, email.trim());
    },
  },
  'account.settings.remove.email': {
    takes: { m: address },
    answer({ m }, { store, player }) {
      removeAddress(store, player, m);
      return { m: addressesOf(store, player) };
    },
  },
  'account.save.langpref': {
    takes: { langId: oneOf(Object.values(Language)) },
    // Any value of Language passes the check, but all except English end here with a text, so this
    // update writes no other language.
    answer({ langId }, { store, player }) {
      if (langId !== Language.EN) throw refusal({ errorText: text(6230) });
      store.run('update accounts set language = ? where id = ?', langId, player);
    },
  },
  'account.save.birthdate': { takes: { b: string }, answer: ({ b }, call) => saveBirthdate(call, b) },
  'account.change.consent.cookies': {
    takes: { c: flag },
    // A call that is no longer the latest for cookies ends without a change and without an error.
    // The flag becomes a number because SQLite has no boolean column type.
    answer({ c }, call) {
      if (!call.isLatest('cookies')) return;
      call.store.run('update accounts set allows_cookies = ? where id = ?', Number(c), call.player);
    },
  },
  'account.name.change': { takes: { name: stringUpTo(100) }, answer: ({ name }, call) => changeName(call, name) },
};

/** One of the realm's own players can afford a new name. */
function makeOneRich(store: Store): void {
  // With two arguments SQLite's max picks the larger value: 500 diamonds become 64000, 70000 stay
  // as they are. Running it again changes nothing.
  store.run("update accounts set diamonds = max(diamonds, 64000) where name = 'Moss Knight' and is_own = 1");
}

/** Information that opens outside the game. */
const pageOf = (title: TextId, words: TextId, picture?: string) => (exchange: Exchange) =>
  sendWebPage(exchange, {
    title: text(title),
    content: text(words).replace('$SUPPORT_EMAIL$', SETTINGS.supportemail),
    ...(picture && { picture }),
  });

/** What players see and change of what is kept about their account. */
export const settings = {
  name: 'settings',
  steps: [(store) => store.exec(addressTables), makeOneRich],
  handlers,
  addresses: {
    [ADDRESS_PAGE]: addressPage,
    '/cookiepolicy/': { get: pageOf(2854, 6233) },
    '/admin/mod/': { get: pageOf(6254, 6234) },
    '/parents-safety/': { get: pageOf(1334, 6235, '/img/hoops/family.png') },
  },
} satisfies Feature;
