/** Addresses and keys outside the client. An app or web site that ships it sets them here. */
export const settings = {
  /** Where the list of communities comes from; "" is the host that the page came from. */
  rootServer: '',
  /** Game host of the English realm, the only one that offers a choice of language. */
  englishHost: '',
  /** Information for parents, outside the app; without a host it is a page of the game host. */
  parentsPage: '/parents-safety/',
  /** Origin of the service that knows who is a child where; "" is the game host, which stands in for it. */
  ageService: '',
  /** Script of the player of embedded clips; one that begins with "/" comes from the game host, which has a stand-in. */
  playerScript: '/clipPlayer.js',
  /** Hosts of the stills of these clips, over which they are spread; "" is the game host. */
  clipStillHosts: [''],
  /** Ad units of the publisher's AdMob account: for rewarded films, and for what stands in for them. */
  adMobUnits: {
    android: { rewarded: '', rewardedi: '' },
    ios: { rewarded: '', rewardedi: '' },
  },
  /** Host of pictures that are the same in all communities; "" is the game host. */
  globalAssetHost: '',
  /** Marks of the app's page in the stores: its id there, its package, and the store's host. */
  storePages: ['tesku-app-store-id', 'invalid.tesku.app', 'apps.apple.com'],
  /** Project that Android push notices come from. */
  pushSenderId: '',
  /** Token of the service that tells where installations come from; its SDK is only in the phone app. */
  attributionToken: '',
  /** Two brands whose portraits stand before a plain colour: one by its name, one by its account. */
  plainBrandName: '',
  plainBrandAccountId: 0,
  /** Script of the help desk's window, and the number of the field in it that holds the player's name. */
  helpDeskScript: '',
  helpDeskNameField: 0,
  /** What the help desk is told of where players come from: title and address. */
  helpDeskPage: ['Tesku', 'https://www.tesku.invalid/'],
  /** Page of this world on Instagram; without one nothing leads there. */
  instagramPage: '',
  /** Shops with real things, by realm; all others have the Danish one. The game host has a page in their place. */
  fanShops: {
    dk: '/fanshop/',
    no: '/fanshop/',
    se: '/fanshop/',
    fi: '/fanshop/',
    de: '/fanshop/',
    nl: '/fanshop/',
    pl: '/fanshop/',
    en: '/fanshop/',
  },
  /** Tells which cookies there are; without a host it is a page of the game host. */
  cookiePage: '/cookiepolicy/',
};
