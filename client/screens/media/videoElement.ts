import { $, $new, type Elements, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { sessionQuery } from '../../framework/pipe/sessionQuery.ts';

/** The tap that has opened the player must not stop it at once. */
const DEAF_AT_FIRST = 300;

/** Address of a film, or with what its file's name goes on with, of one of its pictures. The realm asks who wants it. */
export function getVideoUrl(key: string, rest = ''): string {
  return `${pavrin.getHostUrlPrefix()}/m/${key}${rest}${sessionQuery()}`;
}

/** Lies on a film that rests. */
export const makePlaySign = (): ElementSet => $new('i', 'play-disc').attr('aria-hidden', 'true');

/** A player without the browser's buttons: a tap on its wrapper stops it and lets it go on. */
export function createVideoElementNoThumb(key: string, wrapper: Elements, width: number): HTMLVideoElement {
  if (key.trim() !== '' && !Number.isNaN(Number(key))) throw new Error(`Invalid video key:${key}`);
  const player = document.createElement('video');
  player.width = width;
  player.playsInline = true;
  player.setAttribute('webkit-playsinline', '');
  player.setAttribute('controlslist', 'nodownload');
  player.preload = 'metadata';
  player.draggable = false;
  player.addEventListener('contextmenu', (event) => event.preventDefault());
  const source = document.createElement('source');
  source.src = getVideoUrl(key);
  source.type = 'video/mp4';
  player.append(source);

  const frame: ElementSet = $(wrapper).append(player).append(makePlaySign());
  for (const event of ['play', 'pause']) {
    player.addEventListener(event, () => frame.toggleClass('playing', event === 'play'));
  }
  const made = performance.now();
  frame.off('click.player').on('click.player', (event) => {
    event.preventDefault();
    event.stopPropagation();
    if (performance.now() < made + DEAF_AT_FIRST) return;
    if (player.paused) startVideo(player);
    else player.pause();
  });
  return player;
}

export function startVideo(player: HTMLVideoElement): void {
  player.play().catch((error: unknown) => console.log('The video does not play', error));
}

/** Stops a player and lets go of what it has loaded, which it otherwise keeps even out of the page. */
export function properlyUnloadVideo(player?: HTMLVideoElement | null): void {
  if (!player) return;
  player.pause();
  player.replaceChildren();
  player.removeAttribute('src');
  player.load();
}
