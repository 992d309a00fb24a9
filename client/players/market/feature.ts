/*
 * Once the player has logged in, listens for pushed messages about sold things and adds the
 * diamonds and sapphires they name to the client data.
 */
import { Dimensions } from '../../framework/Dimensions.ts';
import { pavrin } from '../../framework/pavrin.ts';
import type { Feature } from '../../framework/start/Feature.ts';
import { ClientContext } from '../accounts/ClientContext.ts';

const FLIGHT_SECONDS = 2;

/** What the player has sold, whatever it is, brings money. Its own feature takes it away. */
const Sales = {
  init(onSuccess: () => void): void {
    pavrin.getGlobalPage().addPipeListener('wardrobe.push.item', (_handle, { diamonds, sapphires }) => {
      const clientData = ClientContext.get().getClientData();
      const centre = [Dimensions.get().getContentAreaWidth() / 2, Dimensions.get().getContentAreaHeight() / 2] as const;
      // An amount that is missing or 0 is passed over, and without client data nothing is booked.
      if (diamonds) clientData?.addDiamonds(diamonds, ...centre, FLIGHT_SECONDS);
      if (sapphires) clientData?.addSapphires(sapphires, ...centre, FLIGHT_SECONDS);
    });
    // Nothing has to load first.
    onSuccess();
  },
};

export const market: Feature = { afterLogin: { Sales } };
