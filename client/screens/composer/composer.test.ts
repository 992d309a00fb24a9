import { beforeEach, describe, expect, it, vi } from 'vitest';
import { StorageKeyType } from '../../../contract/codes/startUp.ts';
import { ContentAreaControllerBtn, ContentCreateContext, WallContext } from '../../../contract/codes/walls.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { $ } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { FakeRequests } from '../../framework/testing/FakeRequests.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { StorageController } from '../../framework/util/StorageController.ts';
import { SmileyKeyboardController } from '../keyboard/SmileyKeyboardController.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import { logIn } from '../../testing/logIn.ts';
import templates from './Composer.template.fjor?raw';
import type { Composer } from './Composer.ts';
import { ContentAreaController } from './ContentAreaController.ts';
import { type ContentRecord, emptyRecord, isPostable } from './ContentRecord.ts';
import { createCommentField, createPostField } from './createFields.ts';
import type { PostField } from './PostField.ts';
import { getCreatePostFieldHTML$ } from './templates.ts';

const posted: [string, Composer][] = [];
const onPost = (content: ContentRecord, composer: Composer) => void posted.push([content.text, composer]);

const words = (selector: string) => ($(selector).get() as HTMLTextAreaElement | undefined)?.value;
function write(selector: string, text: string, caret = text.length): HTMLTextAreaElement {
  const area = $(selector).get() as HTMLTextAreaElement;
  area.value = text;
  area.setSelectionRange(caret, caret);
  area.dispatchEvent(new Event('input'));
  return area;
}
const OVERLAY = '#overlayContainer textarea';
const press = (selector: string) => $(selector).trigger('click');

beforeEach(async () => {
  history.replaceState(null, '', '/'); // the test page's own address asks for the way of old browsers
  await logIn();
  useTemplates(templates);
  localStorage.clear();
  StorageController.clearSaveData(StorageController.getStorageKey(StorageKeyType.POST));
  vi.spyOn(LevelRewardController.get(), 'eatsClick').mockReturnValue(false);
  posted.length = 0;
});

it.each<[string, Partial<ContentRecord>, boolean, boolean, boolean]>([
  ['blanks', { text: ' \n' }, false, false, false],
  ['words', { text: 'Hi' }, false, true, true],
  ['a tag alone', { taggedAccounts: [3] }, false, false, true],
  ['words and an open poll', { text: 'Hi' }, true, false, true],
  ['one answer', { text: 'Hi', poll: { pollType: 1, pollOptions: ['a'] } }, true, false, true],
  ['two answers', { text: 'Hi', poll: { pollType: 1, pollOptions: ['a', 'b'] } }, true, true, true],
  ['a poll without a question', { poll: { pollType: 1, pollOptions: ['a', 'b'] } }, true, false, false],
  ['a picture', { media: 35 }, false, true, true],
])('%s', (_what, content, isPollOpen, asPost, asComment) => {
  const record = { ...emptyRecord(0), ...content };
  expect([isPostable(record, { isComment: false, isPollOpen }), isPostable(record, { isComment: true })]).toEqual([
    asPost,
    asComment,
  ]);
});

describe('the field of a wall', () => {
  let field: PostField;
  const open = () => field.openPostOverlay(ContentAreaControllerBtn.TEXT_FIELD);
  const isOpen = () => $(OVERLAY).length > 0;
  beforeEach(() => {
    field = createPostField(onPost, WallContext.GLOBAL_WALL);
    $('#contentarea').append(field.getHtml$());
    open();
  });

  it('keeps what was begun, and posts it once with one press', () => {
    write(OVERLAY, '<b>Kites</b>');
    OverlayController.get().closeAll();
    expect($('#contentarea .create-content-text').text()).toBe('<b>Kites</b>');
    press('#contentarea .createField-postBtn');
    press('#contentarea .createField-postBtn');
    expect(posted.map(([text]) => text)).toEqual(['<b>Kites</b>']);
    posted[0]?.[1].reset();
    expect($('#contentarea .create-content-text').text()).toBe('[1031]');
    expect(localStorage.length).toBe(0);
  });

  it('has one button for emoji, which go where somebody writes: into the question or an answer', () => {
    vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false);
    const open = vi.fn<SmileyKeyboardController['open']>();
    vi.spyOn(SmileyKeyboardController, 'get').mockReturnValue({ open } as unknown as SmileyKeyboardController);
    press('#overlayContainer .createField-pollBtn');
    press('#overlayContainer .poll-type-friends');
    for (const [field, emoji] of [
      ['#overlayContainer .poll-option-text', '🪁'],
      [OVERLAY, '🐟'],
    ] as const) {
      $(field).get()?.dispatchEvent(new Event('focus'));
      press('#overlayContainer .smileyBtn');
      open.mock.lastCall?.[0].insertSmiley(emoji);
      expect(words(field)).toBe(emoji);
    }
  });

  it('can post again after it went wrong', () => {
    write(OVERLAY, 'Kites');
    press('#overlayContainer .createField-postBtn');
    posted[0]?.[1].togglePosting(false);
    expect(words(OVERLAY)).toBe('Kites');
    press('#overlayContainer .createField-postBtn');
    posted[1]?.[1].reset();
    expect([posted.length, isOpen()]).toEqual([2, false]);
  });

  it.each([
    ['is empty', undefined, ''],
    ['keeps new words', 'Next', 'Next'],
  ])('a composer that was opened while the post was on its way stays, and %s', (_what, typed, left) => {
    write(OVERLAY, 'Kites');
    press('#overlayContainer .createField-postBtn');
    OverlayController.get().closeAll();
    open();
    if (typed) write(OVERLAY, typed);
    posted[0]?.[1].reset();
    expect([isOpen(), words(OVERLAY)]).toEqual([true, left]);
  });

  it('the field of the next wall waits for the post as well, and is empty then', () => {
    write(OVERLAY, 'Kites');
    press('#overlayContainer .createField-postBtn');
    OverlayController.get().closeAll();
    field.destroy();
    const next = createPostField(onPost, WallContext.FRIEND_WALL);
    $('#contentarea').append(next.getHtml$());
    press('#contentarea .createField-postBtn');
    posted[0]?.[1].reset();
    expect([posted.length, next.isPosting(), $('#contentarea .create-content-text').text()]).toEqual([
      1,
      false,
      '[1030]',
    ]);
  });

  it('takes a picture that has come late, beside new words', () => {
    vi.stubGlobal('XMLHttpRequest', FakeRequests);
    press('#overlayContainer .createField-mediaBtn');
    const input = $('#overlayContainer input[type=file]').get() as HTMLInputElement;
    const chosen = new DataTransfer();
    chosen.items.add(new File(['x'], 'kite.png', { type: 'image/png' }));
    input.files = chosen.files;
    input.dispatchEvent(new Event('change'));
    FakeSocket.last.answer('image.get.overlay', { overlay: 0 });
    OverlayController.get().closeAll();
    open();
    write(OVERLAY, 'Kites');
    FakeRequests.to('/upload').answer({ id: 35 });
    OverlayController.get().closeAll();
    press('#contentarea .createField-postBtn');
    expect(posted[0]?.slice(0, 1)).toEqual(['Kites']);
    expect($('#contentarea .create-content-thumbnail').attr('src')).toContain('/z');
  });

  it('lets go on writing behind an emoticon in the middle', () => {
    const area = write(OVERLAY, 'I <3 kites', 4);
    expect([area.value, area.selectionStart]).toEqual(['I ❤ kites', 3]);
  });
});

it('a picture that is given in advance can be sent again, and the post waits for it', () => {
  vi.stubGlobal('XMLHttpRequest', FakeRequests);
  const $composer = getCreatePostFieldHTML$().appendTo('#contentarea');
  const togglePostBtn = vi.fn();
  const owner = { togglePostBtn, getCreateContext: () => ContentCreateContext.WALLPOST };
  const preset = { content: { roomId: 7, dataUrl: 'data:,' }, paint: vi.fn() };
  const core = new ContentAreaController($composer, owner, { postId: 0, maxTextRows: 3, prompt: '', preset });
  write('#contentarea textarea', 'My room');
  FakeRequests.to('/upload').fail('ontimeout');
  expect(togglePostBtn).not.toHaveBeenCalledWith(true);
  press('.post-create-media .button:not(.close-disc)');
  FakeRequests.to('/upload').answer({ id: 35 });
  expect(togglePostBtn).toHaveBeenLastCalledWith(true);
  expect(core.getContent()).toMatchObject({ text: 'My room', media: 35, roomId: 7, contentType: 2 });
  expect(localStorage.length).toBe(0);
});

it('a begun comment waits at its own post, and goes with its draft', () => {
  const at = (post: number) => createCommentField(post, onPost).getHtml$().appendTo($('#contentarea').empty());
  at(17);
  write('#contentarea textarea', 'Me too');
  at(18);
  expect(words('#contentarea textarea')).toBe('');
  at(17);
  expect(words('#contentarea textarea')).toBe('Me too');
  press('#contentarea .createField-postBtn');
  posted[0]?.[1].reset();
  at(17);
  expect(words('#contentarea textarea')).toBe('');
});

it('an open field tells at once when only emoji can be written, and when all can', () => {
  const field = createCommentField(17, onPost);
  field.getHtml$().appendTo('#contentarea');
  const prompts = [true, false].map((isLite) => {
    ClientContext.get().getAccount().setTeskuLite(isLite);
    return [$('#contentarea textarea').attr('placeholder'), $('.create-content-consent').length];
  });
  expect(prompts).toEqual([
    ['[2923]', 1],
    ['[1029]', 0],
  ]);
  field.destroy();
});
