/*
 * Runs the wall field, its composer and the comment field against a real DOM, with uploads, socket
 * and publishing replaced by fakes. Publishing ends in the posted list: each entry keeps the text
 * and the handle through which a test later reports success with reset or failure with
 * togglePosting(false). Until then the post counts as on its way, which is the state many of these
 * tests are about. Drafts live in static memory as well as in localStorage, so the setup clears
 * both, and a test that posts has to settle its post before it ends.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { ContentAreaControllerBtn, WallContext } from '../../../contract/codes/walls.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { $ } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { FakeRequests } from '../../framework/testing/FakeRequests.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { SmileyKeyboardController } from '../keyboard/SmileyKeyboardController.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import { logIn } from '../../testing/logIn.ts';
import templates from './Composer.template.fjor?raw';
import type { Composer } from './Composer.ts';
import { ContentDraft } from './ContentDraft.ts';
import { type ContentRecord, emptyRecord, isPostable } from './ContentRecord.ts';
import { createCommentField, createPostField } from './createFields.ts';
import type { PostField } from './PostField.ts';

/**
 * One entry for each call of onPost, so its length tells how often something was really handed
 * over, however often the button was pressed.
 */
const posted: [string, Composer][] = [];
const onPost = (content: ContentRecord, composer: Composer) => void posted.push([content.text, composer]);

const words = (selector: string) => ($(selector).get() as HTMLTextAreaElement | undefined)?.value;
/**
 * Setting value from a script fires no input event, so it is sent by hand. The caret is placed
 * first, because the handler may depend on where it stands.
 */
function write(selector: string, text: string, caret = text.length): HTMLTextAreaElement {
  const area = $(selector).get() as HTMLTextAreaElement;
  area.value = text;
  area.setSelectionRange(caret, caret);
  area.dispatchEvent(new Event('input'));
  return area;
}
const OVERLAY = '#overlayContainer textarea';
const press = (selector: string) => $(selector).trigger('click');

/** The rules are known: it goes up at once, and is on its way until the test answers. */
function choosePicture(place: string): void {
  vi.stubGlobal('XMLHttpRequest', FakeRequests);
  const input = $(`${place} input[type=file]`).get() as HTMLInputElement;
  // A file input takes a FileList, which has no constructor; a DataTransfer supplies one.
  // Assigning it fires no change event either, hence the dispatch below.
  const chosen = new DataTransfer();
  chosen.items.add(new File(['x'], 'kite.png', { type: 'image/png' }));
  input.files = chosen.files;
  input.dispatchEvent(new Event('change'));
  FakeSocket.last.answer('image.get.overlay', { overlay: 0 });
}

beforeEach(async () => {
  history.replaceState(null, '', '/'); // the test page's own address asks for the way of old browsers
  await logIn();
  useTemplates(templates);
  localStorage.clear();
  // Emptying localStorage is not enough, since the draft keeps its record in memory once it was
  // read. This does not end a post that is still on its way.
  ContentDraft.of(0).clear();
  // Lets the poll button work whatever level the test player has.
  vi.spyOn(LevelRewardController.get(), 'eatsClick').mockReturnValue(false);
  posted.length = 0;
});

// The columns are the content, whether the poll part is open, and whether it can be posted as a
// post and as a comment. With one answer and the poll open, 1 is below the two that a post needs,
// so it is refused; a comment ignores the poll and goes by its words.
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
  // Runs after the outer setup, so the composer opens on an emptied draft and each test here
  // starts with it open.
  beforeEach(() => {
    field = createPostField(onPost, WallContext.GLOBAL_WALL);
    $('#contentarea').append(field.getHtml$());
    open();
  });

  // The tags in the text show that it is put into the field as plain text and not as markup. The
  // second press finds the first post still on its way and adds no entry.
  it('keeps what was begun, and posts it once with one press', () => {
    write(OVERLAY, '<b>Kites</b>');
    OverlayController.get().closeAll();
    expect($('#contentarea .create-content-text').text()).toBe('<b>Kites</b>');
    press('#contentarea .createField-postBtn');
    press('#contentarea .createField-postBtn');
    expect(posted.map(([text]) => text)).toEqual(['<b>Kites</b>']);
    posted[0]?.[1].reset(true);
    // In the tests a text appears as its number in brackets. This is the prompt of the global
    // wall, which returns once the draft is empty.
    expect($('#contentarea .create-content-text').text()).toBe('[1031]');
    expect(localStorage.length).toBe(0);
  });

  it('has one button for emoji, which go where somebody writes: into the question or an answer', () => {
    vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false);
    // Hides the outer open within this test: here it stands for the keyboard's method, and its
    // first argument is the target that the composer hands over.
    const open = vi.fn<SmileyKeyboardController['open']>();
    vi.spyOn(SmileyKeyboardController, 'get').mockReturnValue({ open } as unknown as SmileyKeyboardController);
    press('#overlayContainer .createField-pollBtn');
    press('#overlayContainer .poll-type-friends');
    for (const [field, emoji] of [
      ['#overlayContainer .poll-option-text', '🪁'],
      [OVERLAY, '🐟'],
    ] as const) {
      $(field).get()?.focus();
      press('#overlayContainer .smileyBtn');
      // Plays the choice of an emoji in the keyboard. As each field must hold exactly its own
      // emoji, one that landed in the wrong place would fail the test.
      open.mock.lastCall?.[0].insertSmiley(emoji);
      expect(words(field)).toBe(emoji);
    }
  });

  // A refusal leaves the draft as it was and frees it for the next attempt, so the second press
  // makes a second entry. Success then closes the composer.
  it('can post again after it went wrong', () => {
    write(OVERLAY, 'Kites');
    press('#overlayContainer .createField-postBtn');
    posted[0]?.[1].togglePosting(false);
    expect(words(OVERLAY)).toBe('Kites');
    press('#overlayContainer .createField-postBtn');
    posted[1]?.[1].reset(true);
    expect([posted.length, isOpen()]).toEqual([2, false]);
  });

  // The last two columns are what is typed meanwhile and what the composer must hold in the end.
  // After a refusal both texts are kept, the returned one first: Kites and Next become two lines.
  it.each([
    ['published', 'nothing', '', ''],
    ['published', 'something', 'Next', 'Next'],
    ['refused', 'nothing', '', 'Kites'],
    ['refused', 'something', 'Next', 'Kites\nNext'],
  ])('while a post is on its way one can write the next; once it is %s and %s was written, that is there', (...row) => {
    const [how, , typed, left] = row;
    write(OVERLAY, 'Kites');
    press('#overlayContainer .createField-postBtn');
    OverlayController.get().closeAll();
    open();
    expect(words(OVERLAY)).toBe('');
    if (typed) write(OVERLAY, typed);
    // Must have no effect, whether or not something new was typed, because the first post has not
    // been answered. The count of 1 below proves it.
    press('#overlayContainer .createField-postBtn');
    if (how === 'published') posted[0]?.[1].reset(true);
    else posted[0]?.[1].togglePosting(false);
    expect([posted.length, isOpen(), words(OVERLAY)]).toEqual([1, true, left]);
  });

  // Both fields share the draft of post 0. The press on the new one is therefore refused, and when
  // the post succeeds it redraws itself with the prompt of its own wall.
  it('the field of the next wall waits for the post as well, and is empty then', () => {
    write(OVERLAY, 'Kites');
    press('#overlayContainer .createField-postBtn');
    OverlayController.get().closeAll();
    field.destroy();
    const next = createPostField(onPost, WallContext.FRIEND_WALL);
    $('#contentarea').append(next.getHtml$());
    press('#contentarea .createField-postBtn');
    posted[0]?.[1].reset(true);
    expect([posted.length, $('#contentarea .create-content-text').text()]).toEqual([1, '[1030]']);
  });

  it('waits for a picture whose composer was closed, and shows it in the next one', () => {
    write(OVERLAY, 'Kites');
    press('#overlayContainer .createField-mediaBtn');
    choosePicture('#overlayContainer');
    OverlayController.get().closeAll();
    // Hides the outer field, while open() still acts on that one. It gives the number of waiting
    // signs and the visibility of the post button.
    const field = () => [$('.create-content-waiting').length, $('#contentarea .createField-postBtn').css('visibility')];
    expect(field()).toEqual([1, 'hidden']);
    open();
    expect($('#overlayContainer .sewing').length).toBe(1);
    OverlayController.get().closeAll();
    // The upload ends with no composer open, so the draft itself takes in the picture, keeps the
    // words beside it and tells the field to redraw.
    FakeRequests.to('/upload').answer({ id: 35 });
    expect(field()).toEqual([0, 'visible']);
    expect(ContentDraft.of(0).read()).toMatchObject({ text: 'Kites', media: 35 });
  });

  it('waits for the picture of an answer as well', () => {
    press('#overlayContainer .createField-pollBtn');
    press('#overlayContainer .poll-type-pictures');
    press('#overlayContainer .poll-picture');
    choosePicture('.poll-chooser');
    OverlayController.get().closeAll();
    vi.advanceTimersByTime(1000);
    open();
    expect($('#overlayContainer .poll-picture .loading').length).toBe(1);
    OverlayController.get().closeAll();
    FakeRequests.to('/upload').answer({ id: 35 });
    // An answer that is a picture is stored as the id that the upload returned.
    expect(ContentDraft.of(0).read().poll?.pollOptions).toEqual([35]);
  });

  // The caret at 4 stands right behind the two characters of the emoticon. They become one
  // character, so the caret moves back to 3 and not to the end of the text.
  it('lets go on writing behind an emoticon in the middle', () => {
    const area = write(OVERLAY, 'I <3 kites', 4);
    expect([area.value, area.selectionStart]).toEqual(['I ❤ kites', 3]);
  });
});

it('a begun comment waits at its own post, and goes with its draft', () => {
  // Replaces the field by a new one for the given post, so whatever text appears comes from the
  // draft and not from the old textarea.
  const at = (post: number) => createCommentField(post, onPost).getHtml$().appendTo($('#contentarea').empty());
  at(17);
  write('#contentarea textarea', 'Me too');
  at(18);
  expect(words('#contentarea textarea')).toBe('');
  at(17);
  expect(words('#contentarea textarea')).toBe('Me too');
  press('#contentarea .createField-postBtn');
  posted[0]?.[1].reset(true);
  at(17);
  expect(words('#contentarea textarea')).toBe('');
});

// The device has room for one comment. Writing on post 18 claims it, so the picture for post 17 is
// kept in that draft's memory and must not overwrite the stored words.
it('a picture that comes late stays away from the comment on another post', () => {
  const fields = [17, 18].map((post) => createCommentField(post, onPost));
  fields[0]?.getHtml$().appendTo('#contentarea');
  choosePicture('#contentarea');
  fields[0]?.destroy();
  fields[1]?.getHtml$().appendTo('#contentarea');
  write('#contentarea textarea', 'Nice');
  FakeRequests.to('/upload').answer({ id: 35 });
  expect(Object.values(localStorage).join()).toContain('Nice');
  expect(ContentDraft.of(17).read().media).toBe(35);
});

it('an open field tells at once when only emoji can be written, and when all can', () => {
  const field = createCommentField(17, onPost);
  field.getHtml$().appendTo('#contentarea');
  // The same field stays open through both changes, so the new prompt and the consent note have to
  // come from its following the restriction, not from being built anew.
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
