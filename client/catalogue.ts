import shippedItems from 'shipped-items';
import { PackedItems } from '../contract/packedItems.ts';
import { ItemResourceController } from './players/avatars/ItemResourceController.ts';
import { setLocalCatalogue } from './players/avatars/localCatalogue.ts';

// A script of its own, which runs before the client starts: new clothes leave the client itself as it is.

setLocalCatalogue(new ItemResourceController(new PackedItems(shippedItems)));

// The realm's answers with the same items, which a client without this script has kept. That of chunk 0 is still asked for.
for (let id = 1; id <= ItemResourceController.HIGHEST_AVATAR_CEPARAMS_ID; id++) {
  localStorage.removeItem(`pcache_avataritems.get{"id":${id}}`);
}
