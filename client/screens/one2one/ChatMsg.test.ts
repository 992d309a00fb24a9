import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { Msg } from '../../../contract/one2one.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import { LinkButtonUtil } from '../../players/links/LinkButtonUtil.ts';
import { logIn } from '../../testing/logIn.ts';
import { messageRecord } from '../../testing/records.ts';
import { ChatMsg } from './ChatMsg.ts';

beforeEach(() => logIn());

const received = (record: Partial<Msg>) => ChatMsg.createFromItemData(messageRecord(record));

describe('a chat message', () => {
  it.each<[what: string, record: Partial<Msg>, shown: string]>([
    ['words as they were written', { text: '<b>&lt;' }, '&lt;b&gt;&amp;lt;'],
    ['a text by its number', { contentId: 1500 }, '[1500]'],
    ['no text for the number 0', { contentId: 0 }, ''],
    ['no text by number where the type has none', { type: 7, contentId: 1500 }, ''],
    ['that it was deleted, whatever it was', { type: 1, contentId: 12, deletedTs: 5 }, '[1204]'],
  ])('shows %s', (_what, record, shown) => {
    expect(received(record).getText()).toBe(shown);
  });

  it.each<[what: string, record: Partial<Msg>, isForMe: boolean, listId: string | number]>([
    ['to me', {}, true, 5],
    ['of mine', { fromAccountId: 1, toAccountId: 5 }, false, 1],
    ['to a group of mine', { toAccountId: 12, chatGroupId: 12 }, true, 'g12'],
    ['of mine to that group', { fromAccountId: 1, toAccountId: 12, chatGroupId: 12 }, false, 'g12'],
  ])('%s finds its reader and its entry', (_what, record, isForMe, listId) => {
    const message = received(record);
    expect([message.isForMe(), message.getItemListId()]).toEqual([isForMe, listId]);
  });

  it('can be deleted once by its writer, and then shows and tells nothing of it', () => {
    const picture = ChatMsg.createFromImageId(5, '77');
    expect([picture.isDeletable(), picture.getContentId()]).toEqual([false, 77]); // not there yet
    const row = picture.getSListId();
    picture.setId(900);
    expect([picture.isDeletable(), picture.getSListId()]).toEqual([true, row]);
    picture.setIsDeleted();
    expect([picture.isDeletable(), picture.isReportable(), picture.getContentId()]).toEqual([false, false, null]);
    expect(received({ deletedTs: 5 }).isReportable()).toBe(false);
  });

  it('is unseen, unread and read, in this order only', () => {
    const message = received({ type: 14, contentId: 901, piluPoints: 20 });
    message.markAsSeen();
    expect([message.isUnseen(), message.isUnreadMsg(), message.getPiluPoints()]).toEqual([false, true, 20]);
    message.markAsRead();
    message.markAsSeen();
    expect([message.isUnreadMsg(), message.getPiluPoints(), message.getPiluTypeId()]).toEqual([false, 0, 1]);
  });

  it('goes to a group or an account', () => {
    const nothing = { contentId2: null, clientDiamondPrice: 0, clientSapphirePrice: 0, contentString: null };
    const text = ChatMsg.createFromRawText(12, '<3');
    text.setAsGroupChatMsg(12);
    expect(text.getPipeParams()).toEqual({
      ...nothing,
      type: 0,
      text: '<3',
      contentId: null,
      videoKey: null,
      chatGroupId: 12,
      toAccountId: 0,
    });
    const room = ChatMsg.createFromImageId(5, 77);
    room.setRoomId(3);
    expect(room.getPipeParams()).toMatchObject({ ...nothing, contentId: 77, toAccountId: 5, roomId: 3 });
  });

  it('has the button of the server, which acts alone', () => {
    const click = vi.spyOn(LinkButtonUtil, 'click').mockReturnValue();
    const bubble = $new('div');
    const onBubble = vi.fn();
    bubble.on('click', onBubble);
    received({}).appendLinkButton(bubble);
    expect(bubble.children()).toHaveLength(0);
    received({ buttonText: 'Look', buttonUrl: 'tesku.example', scheduledMessageId: 4 }).appendLinkButton(bubble);
    bubble.find('button').trigger('click');
    expect(click).toHaveBeenCalledWith('tesku.example', 'CHAT_MESSAGE_LINK_CLICK', 4);
    expect(onBubble).not.toHaveBeenCalled();
  });
});
