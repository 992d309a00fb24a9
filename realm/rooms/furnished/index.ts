import { bathhouse } from './bathhouse.ts';
import { beachHut } from './beachHut.ts';
import { catCottage } from './catCottage.ts';
import { forestDen } from './forestDen.ts';
import { kitchen } from './kitchen.ts';
import { melonBar } from './melonBar.ts';
import { musicRoom } from './musicRoom.ts';
import { playroom } from './playroom.ts';
import { readingRoom } from './readingRoom.ts';
import { rocketRoom } from './rocketRoom.ts';
import { sewingRoom } from './sewingRoom.ts';
import { sleepover } from './sleepover.ts';
import { teaSalon } from './teaSalon.ts';
import { winterCabin } from './winterCabin.ts';
import { winterGarden } from './winterGarden.ts';

/** The rooms of the realm's players, by name. */
export const FURNISHED = {
  bathhouse,
  beachHut,
  catCottage,
  forestDen,
  kitchen,
  melonBar,
  musicRoom,
  playroom,
  readingRoom,
  rocketRoom,
  sewingRoom,
  sleepover,
  teaSalon,
  winterCabin,
  winterGarden,
};
