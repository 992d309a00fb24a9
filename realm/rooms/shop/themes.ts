import { type DesignName, furnitureId } from '../../../art/furniture/catalogue/order.ts';
import { collectionsOf, type ThemeName } from '../../items/collections.ts';
import { designOf } from '../prices.ts';

/** What each collection of the shop has for rooms. Nothing else in the shop is made like it. */
export const THEMES: Record<ThemeName, readonly DesignName[]> = {
  rain: ['mushroomLamp', 'pond', 'autumnLeaves', 'hedgehogMat'],
  circus: ['puppetTheatre', 'rockingSheep', 'bunting', 'rainbowRug'],
  band: ['drums', 'guitar', 'jukebox', 'drumTable'],
  snow: ['sledgeCouch', 'snowman', 'winterVillage', 'frostWindow', 'winterWreath'],
  woolly: ['woolBasket', 'mittenChair', 'woolCarpet', 'woolCloud', 'woolCurtain'],
  seaside: ['boatBed', 'sandpit', 'beach', 'reef', 'treasureMap'],
  museum: ['spoolTable', 'buttonTrain', 'buttonWindow', 'spoolShelf'],
  night: ['moonBed', 'cloudCouch', 'moonLamp', 'constellations', 'spaceHatch'],
};

export const idOfDesign = (name: DesignName): number => furnitureId(name, 0);

export const collectedDesigns: ReadonlySet<number> = new Set(Object.values(THEMES).flat().map(idOfDesign));

const signs = new Map(
  collectionsOf(0)
    .filter(({ until }) => until === 0)
    .flatMap(({ id, name }) => THEMES[name].map((design): [number, number] => [idOfDesign(design), id])),
);

/** The collection whose sign a thing carries for good, also when somebody owns it; 0 for none. */
export const collectionOf = (riid: number): number => signs.get(designOf(riid)) ?? 0;
