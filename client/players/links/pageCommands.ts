/*
 * Turns link commands into addresses and navigates there. Each command ends in `go` or `leave`,
 * both of which close the overlays before they navigate; commands with optional values build the
 * end of the address with `query`, which drops what is empty or 0.
 */
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { mainMenu } from '../../screens/mainmenu/slot.ts';
import { type Commands, wholeNumber } from './command.ts';

/** Leaves for a page, and closes what lies over the current one. */
function go(address: string): void {
  OverlayController.get().closeAll();
  pavrin.navigateTo(address);
}

/** As `go`; the main menu forgets whose wall was visited. */
function leave(address: string): void {
  OverlayController.get().closeAll();
  mainMenu.current?.resetOtherMyWall();
  pavrin.navigateTo(address);
}

type Value = number | string | undefined;

/** "&col=1&cat=2", of those that are set. */
const query = (values: Record<string, Value>): string =>
  Object.entries(values)
    .map(([key, value]) => (value ? `&${key}=${value}` : ''))
    .join('');

/**
 * An id of 77 gives "&fenbys&aid=77"; without one the address ends at "&fenbys".
 */
const toOwnedPets = ({ id }: { id?: Value }) => leave(`/rooms/room.fjor&fenbys${query({ aid: id })}`);

const toPetShop = ({ tab }: { tab?: Value }) => {
  // "3" gives "=3". A word such as "all", or no tab, gives NaN, which counts as unset, so the shop
  // opens without a category.
  const category = wholeNumber(tab);
  leave(`/rooms/room.fjor&fenbyshop${category ? `=${category}` : ''}`);
};

const searchOn = (wall: 'wallg' | 'walld', hashtag: string) => leave(`/walls/${wall}.fjor&hashtag=${hashtag}`);

/** Commands that show another page. */
export const pageCommands = {
  // Uses `go`, as does `to_wallm`, so the main menu keeps whose wall was visited.
  to_profile: ({ id }) => go(`/walls/wallm.fjor&accountId=${id}`),
  to_wallm: () => go('/walls/wallm.fjor'),
  to_wallf: () => leave('/walls/wallf.fjor'),
  to_wallg: () => leave('/walls/wallg.fjor'),
  to_walld: () => {
    // With disco off the player stays where they are, overlays included, and a command in `after`
    // still follows.
    if (RealmUtil.get().isDiscoEnabled()) leave('/walls/walld.fjor');
  },
  // Falls back to wallg where disco is off, so a search leads somewhere in either case.
  hashtag_search: ({ hashtag }) => searchOn(RealmUtil.get().isDiscoEnabled() ? 'walld' : 'wallg', hashtag),
  hashtag_search_gwall: ({ hashtag }) => searchOn('wallg', hashtag),
  to_room: () => leave('/rooms/room.fjor'),
  to_roomitemshop: ({ col, cat }) => leave(`/rooms/room.fjor&roomshop${query({ col, cat })}`),
  to_petgarden: toOwnedPets,
  to_owned_pets: toOwnedPets,
  to_petshelter: toPetShop,
  to_pet_shop: toPetShop,
  to_shop: ({ col, cat }) => leave(`/shop/shop.fjor${query({ col, cat })}`),
  to_wardrobe: () => leave('/shop/wardrobe.fjor'),
  to_videos: () => leave('/media/media.fjor'),
} satisfies Partial<Commands>;
