import { createElement, useLayoutEffect, useRef, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { flushSync } from 'react-dom';
import { ClientContext } from '../../client/players/accounts/ClientContext.ts';
import { ContentAreaController } from '../../client/screens/composer/ContentAreaController.ts';
import { emptyRecord } from '../../client/screens/composer/ContentRecord.ts';
import { $new } from '../../client/framework/dom/ElementSet.ts';
import { RealmUtil } from '../../client/framework/util/RealmUtil.ts';
import { Emojis } from '../../client/screens/keyboard/Emojis.ts';
import { LevelRewardController } from '../../client/players/levels/LevelRewardController.ts';

const MOST_ROWS = 8;
const LINE = 26;

/** Each field belongs to a post of its own: the draft of the last one would come back in it. */
let post = 0;

/** Answers every call with a stand-in for what it would have returned. */
const anything = (answers: object): never =>
  new Proxy(answers, {
    get: (target, name) => (target as Record<PropertyKey, unknown>)[name] ?? (() => undefined),
  }) as never;

/** Our composer, with its draft, its rule for the button and all its parts. */
function ours(place: HTMLElement): void {
  const account = { isTeskuLite: () => false };
  Object.assign(ClientContext, { get: () => anything({ getAccount: () => account }) });
  Object.assign(RealmUtil, {
    get: () => anything({ getLocalStorageKey: () => 'ours', teskuVideoEnabled: () => true }),
  });
  Object.assign(LevelRewardController, { get: () => anything({ decorateElementView: () => anything({}) }) });
  const $composer = $new('div').appendTo(place);
  for (const part of ['text-wrapper', 'tag']) $new('div', `create-content-${part}`).appendTo($composer);
  const owner = { togglePostBtn: () => undefined, getCreateContext: () => 2 as const };
  new ContentAreaController($composer, owner, { postId: ++post, maxTextRows: MOST_ROWS, prompt: 'Write something' });
}

/** What one would write in its place: a field that grows, replaces emoticons and saves its draft. */
function Field(): ReturnType<typeof createElement> {
  const [text, setText] = useState('');
  const field = useRef<HTMLTextAreaElement>(null);
  useLayoutEffect(() => {
    const area = field.current;
    if (!area) return;
    area.style.height = 'auto';
    area.style.height = `${Math.min(area.scrollHeight, MOST_ROWS * LINE)}px`;
  }, [text]);
  return createElement('textarea', {
    ref: field,
    rows: 1,
    className: 'create-content-text',
    value: text,
    onChange: ({ target }: { target: HTMLTextAreaElement }) => {
      const replaced = Emojis.get().replaceSmileysWithEmoticons(target.value);
      setText(replaced);
      localStorage.setItem('react', JSON.stringify({ ...emptyRecord(7), text: replaced }));
    },
  });
}

function react(place: HTMLElement): void {
  flushSync(() => createRoot(place).render(createElement(Field)));
}

const contenders = { ours, react };

/** Shows one of them, ready to be typed into. */
function start(name: keyof typeof contenders): void {
  const place = document.createElement('div');
  document.body.replaceChildren(place);
  contenders[name](place);
  place.querySelector('textarea')?.focus();
}

Object.assign(globalThis, { start });
