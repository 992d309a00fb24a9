import { cdnWrapUrl } from '../../framework/start/cdnWrapUrl.ts';
import { AppPicture } from '../../players/avatars/appPictures.ts';

/** Pictures that every room is painted with; the numbers are their places in the order of loading. */
export const StaticImage = {
  WALL_GRID: 0,
  WALL_CELL: 1,
  WALL_CELL_TAKEN: 2,
  WALL_CELL_FREE: 3,
  FLOOR_GRID: 4,
  FLOOR_CELL: 5,
  FLOOR_CELL_TAKEN: 6,
  FLOOR_CELL_FREE: 7,
  GRABBER_BUTTONS: 10,
  ACTION_INDICATORS: 12,
} as const;

const NAMES = [
  'wgrid',
  'whl',
  'whl_red',
  'whl_green',
  'fgrid',
  'fhl',
  'fhl_red',
  'fhl_green',
  'fhl_sub',
  'sub_test',
  'item-grabber-buttons',
  'level-icons2',
  'room_action_indicators',
];

let images: readonly AppPicture[] | undefined;

const all = (): readonly AppPicture[] =>
  (images ??= NAMES.map((name) => new AppPicture(cdnWrapUrl(`rooms/img/${name}.png`))));

/** One of `StaticImage`; null where it can't be had, and rooms do without it. */
export const getStaticImage = (index: number): HTMLImageElement | null => all()[index]?.getImage() ?? null;

/** No room is painted before all have answered; the first call asks for them. */
export const areStaticImagesComplete = (): boolean => all().filter((picture) => !picture.isSettled()).length === 0;
