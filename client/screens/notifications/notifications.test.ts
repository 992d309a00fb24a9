import { beforeEach, expect, it, vi } from 'vitest';
import { NotificationType } from '../../../contract/codes/chat.ts';
import { WallPostType } from '../../../contract/codes/walls.ts';
import type { Notification } from '../../../contract/notifications.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { chats, type Chats } from '../one2one/slot.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord } from '../../testing/records.ts';
import { walls, type Walls } from '../walls/slot.ts';
import { NotificationOverlayController } from './NotificationOverlayController.ts';
import templates from './Notifications.overlayTemplate.fjor?raw';

const record = (id: number, more: Partial<Notification> = {}): Notification => ({
  id,
  accountId: 1,
  otherAccountId: 7,
  type: NotificationType.LIKED_YOUR_POST,
  referrerId: 70,
  referrerId2: 71,
  referrerId3: 72,
  imageId: 0,
  timestamp: 1000,
  text: `News ${id}`,
  referrerType: 0,
  contentString: '',
  contentString2: '',
  ...more,
});
const openWallPost = vi.fn<Walls['openWallPost']>();
const openOneToOne = vi.fn<Chats['openOneToOne']>();
const navigateTo = vi.fn<typeof pavrin.navigateTo>();
const rows = () => $('#overlayContainer .notificationElement-wrapper');

function open(...notifications: Notification[]): void {
  new NotificationOverlayController().openNotifications(1000, vi.fn());
  vi.advanceTimersByTime(1000);
  FakeSocket.last.answer('notifications.get', { notifications });
  vi.advanceTimersByTime(100);
}

beforeEach(async () => {
  await logIn();
  useTemplates(templates);
  $new('style', '', '.slist { overflow: auto; height: 500px; }').appendTo('#pavrin_content');
  vi.spyOn(pavrin, 'navigateTo').mockImplementation(navigateTo);
  walls.current = { openWallPost } as unknown as Walls;
  chats.current = { openOneToOne } as unknown as Chats;
  for (const mock of [openWallPost, openOneToOne, navigateTo]) mock.mockClear();
  return () => (walls.current = chats.current = undefined);
});

it('marks what came after the last look, and shows what players wrote as it was written', () => {
  open(record(3, { timestamp: 1001, text: 'From &lt;b&gt; <img src=x onerror="window.hacked = 1">' }), record(2));
  expect([...rows()].map((row) => row.classList.contains('unseen'))).toEqual([true, false]);
  expect(rows().eq(0).find('.notificationElement-text').text().trim()).toBe('From <b>');
  expect(rows().find('[onerror]').length).toBe(0);
});

it('shows a film by its own picture, which the realm has', () => {
  open(record(1, { referrerType: WallPostType.VIDEO, videoKey: 'f0123456789abcdef', videoThumb: '2' }));
  expect(rows().find('.notificationElement-thumbnail').css('background-image')).toContain(
    '/m/f0123456789abcdef_02.jpg',
  );
});

const { LIKED_YOUR_COMMENT, COMMENTED_ON_YOUR_POST, HAS_BIRTHDAY, FRIENDFINDER_NEW_MATCH, ITEM_SALE_ERROR } =
  NotificationType;
it.each<[type: NotificationType, goal: unknown]>([
  [NotificationType.LIKED_YOUR_POST, { postId: 70 }],
  [LIKED_YOUR_COMMENT, { postId: 70, commentId: 71 }],
  [COMMENTED_ON_YOUR_POST, { postId: 70, commentId: 71, shareAccountId: 72 }],
  [HAS_BIRTHDAY, '/walls/wallm.fjor&accountId=7'],
  [FRIENDFINDER_NEW_MATCH, 'Player 7'],
  [ITEM_SALE_ERROR, undefined],
])('a press on one of type %i closes the list and leads to %o', (type, goal) => {
  open(record(1, { type }));
  FakeSocket.last.answer('account.get', { accounts: [accountRecord(7)] });
  rows().find('.notificationElement-text').trigger('click');
  vi.advanceTimersByTime(1000);
  const chat = openOneToOne.mock.calls[0]?.[0].getName();
  expect(openWallPost.mock.calls[0]?.[0] ?? navigateTo.mock.calls[0]?.[0] ?? chat).toEqual(goal);
  expect(OverlayController.get().getLength()).toBe(0);
});
