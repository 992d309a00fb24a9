import type { AvatarItem } from './AvatarItem.ts';

/** Item ids by category. */
export type CategoryMap = Map<number, number[]>;

/** Puts an item behind those that its category holds already. */
export function addToCategory(categories: CategoryMap, category: number, aiid: number): void {
  const aiids = categories.get(category);
  if (aiids) aiids.push(aiid);
  else categories.set(category, [aiid]);
}

/** The items that ship with the client. */
export interface LocalCatalogue {
  /** Whether the id belongs to this catalogue, which then alone knows whether there is such an item. */
  hasAvatarItem(aiid: number): boolean;
  getAvatarItem(aiid: number): AvatarItem | null;
  /** The last chunk that ships. */
  getMaxAvatarItemCEparamsId(): number;
  addAvatarItemsToCategoryMap(categories: CategoryMap): void;
}

const shipped: { catalogue?: LocalCatalogue } = {};

/** The catalogue is a script of its own, which runs before the client starts. */
export function setLocalCatalogue(catalogue: LocalCatalogue): void {
  shipped.catalogue = catalogue;
}

export const getLocalCatalogue = (): LocalCatalogue | undefined => shipped.catalogue;
