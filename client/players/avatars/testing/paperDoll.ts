import { AvatarItemCategory as Category, DefaultAvatarItemType as Type } from '../../../../contract/codes/items.ts';
import { AvatarSprite } from '../../../../contract/AvatarSprite.ts';
import { DataUtil } from '../../../../contract/DataUtil.ts';
import { AvatarItem } from '../AvatarItem.ts';
import { AvatarItemFactory } from '../AvatarItemFactory.ts';

/** Pieces are squares; each has its own in the sheet, in the order of their ids here. */
const SIZE = 10;

interface Paper {
  category: keyof typeof Category;
  ids: number[];
  flags?: number;
  colour?: string;
}

/** Every bone of a body, the head with open and closed eyes, and two mouths. */
const BODY = [10, 20, 30, 40, 41, 50, 60, 70, 80, 90, 100, 101, 102, 103, 110, 111, 120, 130, 140, 150, 160];

const papers: Record<string, Paper> = {};
const items = new Map<number, AvatarItem>();

function cut(aiid: number, { category, ids, flags = 0, colour = 'teal' }: Paper): AvatarItem {
  const sheet = Object.assign(document.createElement('canvas'), { width: SIZE * ids.length, height: SIZE });
  const context = sheet.getContext('2d');
  if (context) context.fillStyle = colour;
  context?.fillRect(0, 0, sheet.width, sheet.height);
  const sprites = ids.map((id, i) => {
    const piece = new AvatarSprite(i * SIZE, 0, SIZE, SIZE, SIZE / 2, SIZE / 2);
    return DataUtil.writeInt12S(id) + piece.writeEncoded();
  });
  return new AvatarItem(aiid, Category[category], flags, sprites.join(''), sheet);
}

/** Fills the catalogue with items of paper, named for their tests. `idOf` gives the id of a name. */
export function cutPaper(more: Record<string, Paper>): void {
  Object.assign(papers, {
    eyes: { category: 'EYES', ids: [100] },
    body: { category: 'BODIES', ids: BODY },
    makeup: { category: 'EYE_MAKEUP', ids: [100, 101] },
    shorts: { category: 'PANTS', ids: [80] },
    shirt: { category: 'TOPS', ids: [70] },
    ...more,
  });
  items.clear();
  for (const [i, paper] of Object.values(papers).entries()) items.set(i + 1, cut(i + 1, paper));
  AvatarItemFactory.initLocalLookup({
    getItem: (aiid) => items.get(aiid) ?? null,
    defaultItemAiids: {
      [Type.GIRL_UNDERWEAR_TOP]: idOf('shirt'),
      [Type.GIRL_UNDERWEAR_PANTS]: idOf('shorts'),
      [Type.BOY_UNDERWEAR_PANTS]: idOf('shorts'),
      [Type.GIRL_MAKEUP]: idOf('makeup'),
      [Type.BOY_MAKEUP]: idOf('makeup'),
      [Type.GIRL_EYES]: idOf('eyes'),
      [Type.BOY_EYES]: idOf('eyes'),
      [Type.GIRL_BODY]: idOf('body'),
      [Type.BOY_BODY]: idOf('body'),
      [Type.GIRL_HAIR]: idOf('shirt'),
      [Type.BOY_HAIR]: idOf('shirt'),
    },
  });
}

export const idOf = (name: string): number => Object.keys(papers).indexOf(name) + 1;

export const itemOf = (name: string): AvatarItem => items.get(idOf(name)) as AvatarItem;

/** What is drawn, from the bottom to the top: names of items and ids of their pieces. */
export function watch(context: CanvasRenderingContext2D): string[] {
  const drawn: string[] = [];
  const draw = context.drawImage.bind(context) as (...values: unknown[]) => void;
  context.drawImage = (...values: unknown[]) => {
    const [sheet, x] = values;
    const [aiid] = [...items].find(([, item]) => item.getImage() === sheet) ?? [0];
    const [name, paper] = Object.entries(papers)[aiid - 1] ?? ['?'];
    drawn.push(`${name} ${paper?.ids[Number(x) / SIZE]}`);
    draw(...values);
  };
  return drawn;
}
