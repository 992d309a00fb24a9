/*
 * Lists the scene pictures by the address they are served from, each with its size and a function
 * that draws it. The land is drawn by one routine, and layout, season and view flags decide how it
 * looks; the plain season and every entry of THEMES pass through the same helpers, which differ
 * only in how they build addresses. All lists are merged into one object, so two equal addresses
 * would silently leave just the later picture. Sizes are read at once, but a land is painted only
 * when its draw is called.
 */
import { GOLD, PLUM } from '../base/colours.ts';
import { at } from '../base/svg.ts';
import type { Picture, Pictures } from '../picture.ts';
import { CHAT_HILLS, chatHills } from './chat-hills.ts';
import { FRAMES, type Layout, LAYOUTS } from './frames/frames.ts';
import { FRIEND_CLOTH, friendCloth } from './friend-cloth.ts';
import { land, type View } from './land.ts';
import { emblem, logo } from './logo.ts';
import { RED, THREAD } from './materials.ts';
import { peoplePictures } from './people.ts';
import { kite } from './props/kite.ts';
import { pillow } from './props/pillow.ts';
import { REPORT_HILLS, reportHills } from './report-hills.ts';
import { plain } from './seasons/plain.ts';
import type { Season } from './seasons/season.ts';
import { halloween } from './seasons/halloween.ts';
import { THEMES } from './seasons/seasons.ts';
import { secondWallCloud, sponsoredWallCloud, WALL_CLOUD, wallCloud } from './wall-cloud.ts';
import { bigWool, drifting, smallWool } from './wool.ts';

/**
 * The size handed out is the frame's own, in CSS pixels, while land works in land units and scales
 * to that size itself. Leaving out the flags gives the full view by day, with clouds, houses and
 * props.
 */
function view(layout: Layout, season: Season, how: View = {}): Picture {
  const { width, height, density } = FRAMES[layout];
  return { width, height, density, draw: () => land(FRAMES[layout], season, how) };
}

/** The pictures of all layouts or seasons in one list. */
const each = <T>(list: T[], pictures: (one: T) => Pictures): Pictures =>
  Object.fromEntries(list.flatMap((one) => Object.entries(pictures(one))));

/** Games and the profile page know the sky by this address. */
const SKY = { w320: 'img/scenes/sky_w320.jpg', w768: 'img/scenes/sky_w768.jpg', browser: 'img/browser/sky_bg.jpg' };

/** Pictures of a season that look the same in every layout; `name` gives each its address. */
const pieces = (season: Season, name: (piece: string) => string): Pictures => ({
  [name('cloud_platform')]: { ...WALL_CLOUD, draw: () => wallCloud(season) },
  [name('cloud_platform_2')]: { ...WALL_CLOUD, draw: () => secondWallCloud(season) },
  [name('cloud_platform_commercial')]: { ...WALL_CLOUD, draw: () => sponsoredWallCloud(season) },
  [name('one2one_background_v2')]: { ...CHAT_HILLS, density: 1, draw: () => chatHills(season) },
  [name('cafe_pattern')]: { ...FRIEND_CLOTH, draw: () => friendCloth(season.cafe) },
  [name('friends_pattern')]: { ...FRIEND_CLOTH, draw: () => friendCloth(season.friends) },
});

/**
 * One season's pictures: three views for each layout and six pieces shared by all layouts, so 3 x
 * 3 + 6 = 15 addresses. For the folder assets/themes/x, the layout w320 gives
 * assets/themes/x/w320/sky_bg_theme.jpg, and a piece gives
 * assets/themes/x/cloud_platform_theme.png.
 */
const theme = (folder: string, season: Season): Pictures => ({
  ...each(LAYOUTS, (layout) => ({
    [`${folder}/${layout}/loading_bg_theme.jpg`]: view(layout, season, { windy: true }),
    [`${folder}/${layout}/sleeping_bg_theme.jpg`]: view(layout, season, { asleep: true }),
    [`${folder}/${layout}/sky_bg_theme.jpg`]: view(layout, season, { low: true }),
  })),
  ...pieces(season, (piece) => `${folder}/${piece}_theme.png`),
});

/**
 * The plain season has the same views as a theme under addresses of its own, with the low view
 * taken from SKY. The size of an entry must leave room for its art: the small logo is 490 x 0.35 =
 * 171.5 wide and starts at 6, so it ends at 177.5 of 184.
 */
export const scenePictures: Pictures = {
  ...each(LAYOUTS, (layout) => ({
    [`img/scenes/landing_${layout}.jpg`]: view(layout, plain, { windy: true }),
    [`img/scenes/sleeping_${layout}.jpg`]: view(layout, plain, { asleep: true }),
    [SKY[layout]]: view(layout, plain, { low: true }),
  })),
  // Empty land, for games and the profile page
  'img/w640/login_bg.jpg': view('w320', plain, { empty: true }),
  'img/w768/login_bg.jpg': view('w768', plain, { empty: true }),
  ...pieces(plain, (piece) => `img/scenes/${piece}.png`),
  ...peoplePictures,
  'img/icon.png': { width: 64, height: 64, density: 3, draw: () => emblem },
  'img/scenes/logo.png': { width: 490, height: 156, draw: () => logo },
  'lookbook/img/avatar_download_logo.png': { width: 184, height: 62, density: 1, draw: () => at(6, 4, 0.35, logo) },
  'img/scenes/wool_big.png': { width: 432, height: 180, draw: () => bigWool },
  'img/scenes/wool_small.png': { width: 290, height: 130, draw: () => smallWool },
  'img/scenes/wool.png': { width: 162, height: 92, draw: () => drifting() },
  'img/scenes/wool_halloween.png': { width: 162, height: 92, draw: () => drifting(halloween.wool) },
  'img/scenes/kite_red.png': { width: 84, height: 236, draw: () => at(42, 54, 1, kite(RED, GOLD)) },
  'img/scenes/kite_plum.png': { width: 84, height: 236, draw: () => at(42, 54, 1, kite(PLUM, THREAD)) },
  'img/scenes/pillow.png': { width: 554, height: 218, draw: () => pillow(554, 218) },
  'img/scenes/pillow_w320.png': { width: 320, height: 192, draw: () => pillow(320, 192) },
  ...each(Object.entries(THEMES), ([name, season]) => theme(`assets/themes/${name}`, season)),
  'reports/img/hills.png': { ...REPORT_HILLS, draw: () => reportHills },
};
