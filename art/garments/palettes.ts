import type { GarmentCloth } from './garment.ts';

const palette = (main: string, second: string, thread: string): GarmentCloth => ({ main, second, thread });

/** The colours in which garments are sold: main, second, thread. Items know them by place, so none may come or go. */
export const PALETTES = [
  palette('#D9482F', '#FFF3DC', '#F2B138'),
  palette('#F2B138', '#C8473A', '#FFF3DC'),
  palette('#1F7A78', '#F7D08A', '#E4573D'),
  palette('#2E5E8C', '#FFF3DC', '#F2B138'),
  palette('#7B4FA0', '#F3D3E0', '#F2B138'),
  palette('#5B8C4A', '#FFF3DC', '#7B4FA0'),
  palette('#B8456B', '#F7D08A', '#2E5E8C'),
  palette('#E98A5B', '#1F7A78', '#FFF3DC'),
  palette('#3F9BA6', '#FFF3DC', '#E4573D'),
  palette('#4A4E86', '#E98A5B', '#F7D08A'),
  palette('#FFF3DC', '#1F7A78', '#E4573D'),
  palette('#8A5535', '#F7D08A', '#5B8C4A'),
  palette('#EBC7C0', '#7B2348', '#F2B138'),
  palette('#3A3358', '#7FD6C8', '#F2B138'),
] as const;
