import { createHash, randomBytes } from 'node:crypto';
import { Allowance } from '../framework/Allowance.ts';
import { escapeMarkup } from '../framework/escapeMarkup.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import type { Exchange } from '../framework/web/Exchange.ts';
import { sendWebPage, type WebPage } from '../framework/web/sendWebPage.ts';
import type { Addresses } from '../framework/web/WebServer.ts';

/** More than any answer has. */
const LONGEST_ANSWER = 1000;

/** Of a link only this is kept: who reads the store can't answer in somebody's place. */
const hashOf = (key: string): string => createHash('sha256').update(key).digest('base64url');

/** Nobody mistypes more addresses in an hour, and nobody writes to half the world in our name. */
const links = new Allowance('links', 20, 3600);

/** A new link to a page on which a letter is answered that this player has asked for. */
export function makeLink(turn: Turn, player: number, page: string): { link: string; hash: string } {
  if (links.isUsedUp(turn, player)) throw refusal({ errorText: text(5949) });
  links.use(turn, player);
  const key = randomBytes(18).toString('base64url');
  return { link: `${turn.realm.address}${page}?key=${key}`, hash: hashOf(key) };
}

/** What a letter asks, and what comes of the answer. */
interface Question {
  /** Name of the player whom the link with this hash is about; none where it is void. */
  whose: (turn: Turn, hash: string) => string | undefined;
  /** The page with the question; "Yes" and "No" are added. */
  ask: (name: string) => WebPage;
  /** The link is void from now on. Returns what whoever has answered reads. */
  hear: (turn: Turn, hash: string, isYes: boolean) => string;
}

const gone: WebPage = { title: text(6242), content: '', picture: '/img/hoops/sorry.png' };

/**
 * The page to which the link of a letter leads, for `addresses`. To open it answers nothing, as programs that read mail
 * do that as well: somebody has to press "Yes" or "No".
 */
export function answerPage({ whose, ask, hear }: Question): Addresses[string] {
  return {
    async get(exchange, realm) {
      const key = exchange.query.get('key') ?? '';
      const name = realm.act((turn) => whose(turn, hashOf(key)));
      if (name === undefined) return sendWebPage(exchange, gone);
      const { content, ...page } = ask(name);
      const button = (answer: string, words: string) => `<button name="answer" value="${answer}">${words}</button>`;
      const buttons = button('no', text(1074)) + button('yes', text(1073));
      const form = `<form method="post"><input type="hidden" name="key" value="${escapeMarkup(key)}" />${buttons}</form>`;
      return sendWebPage(exchange, { ...page, content: form + content });
    },
    async post(exchange: Exchange, realm) {
      const answer = new URLSearchParams((await exchange.body(LONGEST_ANSWER)).toString());
      const hash = hashOf(answer.get('key') ?? '');
      const thanks = realm.act((turn) =>
        whose(turn, hash) === undefined ? undefined : hear(turn, hash, answer.get('answer') === 'yes'),
      );
      const page = thanks === undefined ? gone : { title: thanks, content: '', picture: '/img/hoops/thanks.png' };
      return sendWebPage(exchange, page);
    },
  };
}
