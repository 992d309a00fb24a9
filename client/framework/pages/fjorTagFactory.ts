/*
 * Turns page files into plain HTML by replacing their self-closing `fjor:` tags. `parseFJOR` cuts
 * out the body, finds each tag, parses its attributes and hands them to the expansion of that
 * name, whose string takes the tag's place. `include` fetches another file and calls `parseFJOR`
 * on it one level deeper, so `depth` travels through each expansion. Problems are logged and leave
 * an empty string or a short error text, so the rest of the page still appears.
 */
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { Lumt } from '../texts/Lumt.ts';
import { includeFile } from './includeFile.ts';

export type TagAttributes = Partial<Record<string, string>>;
type Expansion = (tag: string, attributes: TagAttributes, depth: number) => string;

/** Deeper than this, files include each other in a circle. */
const DEEPEST_INCLUDE = 5;

// Anchors and blocks know nothing of keys by themselves.
const PRESSED_BY_KEY = `onkeydown="if(event.key==='Enter'||event.key===' '){event.preventDefault();this.click()}"`;

/**
 * Returns an empty string for a missing text; the buttons rely on that to leave themselves out.
 */
function textOf(lumt: string, tag: string): string {
  const text = Lumt.get(lumt);
  if (!text) console.log(`lumt not defined for ID '${lumt}'  in FJOR: '${tag}'`);
  return text;
}

const action = ({ onclick, href }: TagAttributes): string =>
  onclick ? ` onclick="${onclick}"` : href ? ` href="${href}"` : '';

/** On phones everything is half as large, unless a size of its own is given. */
function sizeOf(attributes: TagAttributes, side: 'width' | 'height'): string {
  const size = attributes[side] ?? '';
  if (LayoutTarget.w320.isActive()) return attributes[`w320${side}`] ?? String(Number.parseFloat(size) / 2);
  if (LayoutTarget.browser.isActive()) return attributes[`browser${side}`] ?? size;
  return size;
}

function fjorParseParams(text: string): TagAttributes {
  const found: TagAttributes = {};
  // A value stands in double quotes, in single quotes or bare, each with a group of its own.
  // Spaces around "=" are accepted only with quotes.
  for (const match of text.matchAll(/(\w+)(?:\s*=\s*"([^"]*)"|\s*=\s*'([^']*)'|=([^\s"']+)(?=\s|$))/g)) {
    const [, name = '', ...values] = match;
    // Groups that didn't take part are undefined, while `text=""` gives an empty string. The
    // buttons tell the two apart: an empty `text` counts as given. A name that occurs twice keeps
    // its later value.
    found[name] = values.find((value) => value !== undefined) ?? '';
  }
  return found;
}

const text: Expansion = (tag, { lumt }) => {
  if (lumt) return textOf(lumt, tag);
  console.log(`lumt param not found in FJOR tag: '${tag}'`);
  return '';
};

const button: Expansion = (tag, attributes) => {
  const { text: words, lumt, xattr = '' } = attributes;
  if (words === undefined && !lumt) {
    console.log(`lumt or text param not found in FJOR tag: '${tag}'`);
    return '';
  }
  const label = words ?? textOf(lumt ?? '', tag);
  // A button that asked for a text by id and got none is dropped, rather than shown without a
  // label. One with an explicit empty `text` stays.
  if (words === undefined && !label) return '';
  return `<a class="zbtn" ${xattr} role="button" tabindex="0" ${PRESSED_BY_KEY}${action(attributes)}>${label}</a>`;
};

const ibutton: Expansion = (tag, attributes) => {
  const { text: words, lumt, icon, style = '', xattr = '' } = attributes;
  if (words === undefined && !lumt && !icon) {
    console.log(`lumt, text or icon param not found in FJOR tag: '${tag}'`);
    return '';
  }
  const label = words ?? (lumt ? textOf(lumt, tag) : '');
  if (words === undefined && lumt && !label) return '';
  // The icon is used only when neither `text` nor `lumt` is given.
  const picture = words === undefined && !lumt ? `background-image: url(img/ibtn/${icon}.png);` : '';
  // The given style gets its own semicolon, so that the picture can follow it.
  const looks = (style && `${style};`) + picture;
  return (
    `<div class="ibtn ${attributes['class'] ?? ''}" ${xattr}${looks && ` style="${looks}"`} role="button" tabindex="0" ` +
    `${PRESSED_BY_KEY}${action(attributes)}>${label}</div>`
  );
};

const lbutton: Expansion = (_tag, attributes) => {
  const [width, height] = [sizeOf(attributes, 'width'), sizeOf(attributes, 'height')];
  const classes = (names?: string) => (names ? ` class="${names}"` : '');
  return (
    `<div${classes(attributes['class'])} style="display: inline-block; line-height: ${height}px; height: ${height}px; ` +
    `width: ${width}px; text-align: center; cursor: pointer;">` +
    `<div${classes(attributes['imgclass'])} style="display: inline-block; vertical-align: middle;"></div></div>`
  );
};

const include: Expansion = (_tag, { url = '', onlyForLayout }, depth) => {
  // A page file starts at depth 0, so includes at depths 0 to 5 are fetched and one at depth 6
  // becomes the error text. Without this stop, a file that includes itself would never end.
  if (depth > DEEPEST_INCLUDE) {
    console.log(`Error: FJOR include recursion overflow: ${url}`);
    return '[Include error: recursion overflow]';
  }
  // Checked before the fetch, so a file for another layout costs no request.
  if (onlyForLayout && onlyForLayout !== LayoutTarget.get().getName()) return '';
  const { status, text: included } = includeFile(url);
  if (status === 200) return parseFJOR(included, depth + 1);
  console.log(`Include of ${url} failed: ${status}`);
  return `[Include error: ${status}]`;
};

/** What each tag of a page file becomes. */
export const fjorTagFactory = { text, button, ibutton, lbutton, include, fjorParseParams };

/**
 * A map finds only these five names, whereas a plain object would also answer to inherited ones
 * such as "constructor". Names are case-sensitive, though the `fjor:` prefix is not.
 */
const EXPANSIONS = new Map<string, Expansion>(Object.entries({ text, button, ibutton, lbutton, include }));

const TAG = /<fjor:(\w+)((?:\s+\w+(?:\s*=\s*(?:"[^"\n]*"|'[^'\n]*'|[^'">\s]+))?)*)\s*\/\s*>/gi;

/** The content of a page file with its tags replaced: texts in the player's language, buttons, included files. */
export function parseFJOR(html: string, depth = 0): string {
  const body = /<body[^>]*>([\s\S]*)<\/body>/i.exec(html)?.[1] ?? html;
  // A replacement function inserts its result literally, so "$" in a text has no special meaning.
  // The result isn't searched for tags again; included files have already been expanded by their
  // own call.
  return body.replace(TAG, (tag: string, name: string, attributes: string) => {
    const expansion = EXPANSIONS.get(name);
    return expansion ? expansion(tag, fjorParseParams(attributes.trim()), depth) : '';
  });
}
