import { NotificationType } from '../../contract/codes/chat.ts';
import { WallPostType } from '../../contract/codes/walls.ts';
import type { Notification } from '../../contract/notifications.ts';
import { findAccount } from '../accounts/accounts.ts';
import type { Price } from '../accounts/purse.ts';
import { hasBlocked } from '../friends/blocks.ts';
import { hasPicture } from '../image/pictures.ts';
import { shownFilm } from '../media/shownFilm.ts';
import { escapeMarkup } from '../framework/escapeMarkup.ts';
import { limitOf, type Page } from '../framework/page.ts';
import { type TextId, text } from '../framework/text.ts';
import { tellAll } from '../framework/tellAll.ts';
import type { Turn } from '../framework/Turn.ts';
import type { Store } from '../store.ts';

export const notificationTables = `
  create table notifications (
    id integer primary key autoincrement,
    player integer not null references accounts on delete cascade,
    other integer not null references accounts on delete cascade,
    type integer not null,
    made integer not null,
    refers text not null -- JSON text of what else clients read
  ) strict;
  create index notifications_of_players on notifications (player, id);
  create table last_looks ( -- at the bell and at the friend wall
    player integer not null references accounts on delete cascade,
    type integer not null,
    looked integer not null,
    primary key (player, type)
  ) strict, without rowid`;

/** What a notification leads to and shows. What it doesn't need is left out. */
export type Refers = Partial<Omit<Notification, 'id' | 'accountId' | 'otherAccountId' | 'type' | 'timestamp' | 'text'>>;

const NOTHING: Required<Omit<Refers, 'videoKey' | 'videoThumb'>> = {
  referrerId: 0,
  referrerId2: 0,
  referrerId3: 0,
  imageId: 0,
  referrerType: 0,
  contentString: '',
  contentString2: '',
};

const FIRST_TEXT = 5900;

export function lastLook(store: Store, player: number, type: number): number {
  const sql = 'select looked from last_looks where player = ? and type = ?';
  return store.row<{ looked: number }>(sql, player, type)?.looked ?? 0;
}

export function unseenNotifications(store: Store, player: number): number {
  const sql = `select count(*) as count from notifications
    where player = ? and made > coalesce((select looked from last_looks where player = ? and type = 1), 0)`;
  return store.row<{ count: number }>(sql, player, player)?.count ?? 0;
}

export interface News extends Refers {
  /** Whose bell rings, and who has caused it. */
  player: number;
  other: number;
  type: NotificationType;
  /** What it has brought, for the words. */
  price?: Price;
}

/** Puts a notification into the store and rings no bell: for what a new world begins with. */
export function keepNotification(store: Store, made: number, { player, other, type, ...refers }: News): void {
  store.insert('notifications', { player, other, type, made, refers: JSON.stringify(refers) });
}

/** Makes a notification of any kind, the only way to one. Nobody hears of themselves or of whom they have blocked. */
export function notify(turn: Turn, news: News): void {
  const { store, now } = turn;
  const { player, other } = news;
  if (player === other || hasBlocked(store, player, other)) return;
  keepNotification(store, now, news);
  tellAll(turn, player, 'notification.newnotifcation', { notificationCount: unseenNotifications(store, player) });
}

interface NotificationRow {
  id: number;
  other: number;
  type: NotificationType;
  made: number;
  refers: string;
}

export function notificationsOf(store: Store, player: number, page: Page): Notification[] {
  const rows = store.rows<NotificationRow>(
    'select * from notifications where player = ? order by id desc limit ? offset ?',
    player,
    ...limitOf(page),
  );
  return rows.map(({ id, other, type, made, refers }) => {
    const { price = {}, imageId = 0, ...leadsTo } = JSON.parse(refers) as Refers & Pick<News, 'price'>;
    return {
      ...NOTHING,
      ...leadsTo,
      ...filmIn(store, player, leadsTo),
      imageId: hasPicture(store, imageId) ? imageId : 0,
      id,
      accountId: player,
      otherAccountId: other,
      type,
      timestamp: made,
      text: text((FIRST_TEXT + type) as TextId)
        .replaceAll('$NAME$', () => escapeMarkup(findAccount(store, other)?.name ?? ''))
        .replaceAll('$PRICE$', () => inWords(price)),
    };
  });
}

/** The ids of clips. Keys of players' films are longer. */
const CLIP = /^[\w-]{11}$/;

/** The film of a post, kept by its key: it is shown by its own picture, to whom it is meant for. */
function filmIn(store: Store, player: number, { referrerType, contentString = '' }: Refers): Refers {
  if (referrerType !== WallPostType.VIDEO || CLIP.test(contentString)) return {};
  const film = store.row<{ id: number }>('select id from videos where key = ?', contentString);
  const { videoKey, videoThumb } = shownFilm(store, player, film?.id ?? null);
  return { contentString: '', ...(videoKey && { videoKey, videoThumb }) };
}

/** Money in words, such as "18 diamonds". */
function inWords({ diamonds, sapphires = 0 }: Price): string {
  if (sapphires > 0 || diamonds === undefined)
    return sapphires === 1 ? text(6402) : text(6403).replace('$AMOUNT$', String(sapphires));
  return diamonds === 1 ? text(6400) : text(6401).replace('$AMOUNT$', String(diamonds));
}
