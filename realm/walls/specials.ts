/*
 * Picks the extra tile that now and then opens a wall, and keeps what players answer. The
 * questions live in the code and the banners in the database. An answer stored by answerQuestion
 * is what makes specialFor pass on to the next question, so the ids of the questions must stay
 * stable.
 */
import type { Special } from '../../contract/walls.ts';
import type { Call } from '../framework/Call.ts';
import { happens } from '../players/chance.ts';
import type { Store } from '../store.ts';

export const questionTable = `
  create table asked_questions ( -- questions that a player has answered
    player integer not null references accounts on delete cascade,
    question integer not null,
    answer text not null,
    primary key (player, question)
  ) strict, without rowid;
  create table banners (
    id integer primary key,
    action text not null, -- JSON text of what a press does
    small integer not null, -- picture for phones
    large integer not null
  ) strict`;

/** What the people who make Tesku would like to know. */
const QUESTIONS: (Special & { t: 'feedback' })[] = [
  { t: 'feedback', id: 1, a: 2, q: 'How do you like the walls?' },
  {
    t: 'feedback',
    id: 2,
    a: 3,
    q: 'What would you like to sew next?',
    o: [
      { t: 'A hat', i: 1 },
      { t: 'A bag', i: 2 },
      { t: 'Something for my Fenby', i: 3 },
      { t: 'A kite', i: 4 },
    ],
  },
  { t: 'feedback', id: 3, a: 1, q: 'If you could add one thing to Tesku, what would it be?' },
];

/** One in so many walls begins with something special. */
const RARE = 4;

/**
 * The content of the answer doesn't matter: a row is enough to count the question as done.
 */
const hasAnswered = (store: Store, player: number, question: number): boolean =>
  store.row('select 1 from asked_questions where player = ? and question = ?', player, question) !== undefined;

/** Now and then a question that the player has not answered yet, or else the banner of the museum. */
export function specialFor({ store, player }: Call): Special | undefined {
  if (!happens(RARE)) return undefined;
  // The first unanswered one in the order of the list, so a player who has answered 1 is offered 2
  // next.
  const question = QUESTIONS.find(({ id }) => !hasAnswered(store, player, id));
  // A second draw gives the banner a share while questions are left: of 16 walls about 4 get
  // something special, 3 of them a question and 1 a banner. With no question left it is the banner
  // each time.
  if (question && !happens(RARE)) return question;
  const banner = store.row<{ id: number; action: string; small: number; large: number }>(
    'select * from banners order by random() limit 1',
  );
  // Without a banner in the table this passes on undefined, and the wall begins as usual. The
  // action goes out as the JSON text it is stored as.
  return banner && { t: 'banner', id: banner.id, url: banner.action, keyw320: banner.small, keyw768: banner.large };
}

export function answerQuestion({ store, player }: Call, question: number, answer: string | number): void {
  if (!QUESTIONS.some(({ id }) => id === question)) return;
  // The first answer stays, as the primary key makes a later one an ignored insert. A number is
  // turned into a string because the column of this strict table takes text.
  store.run('insert or ignore into asked_questions values (?, ?, ?)', player, question, String(answer));
}
