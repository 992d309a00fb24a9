/** What becomes of a film that a network shows. */
export interface AdFilmEvents {
  onStart: () => void;
  onSeen: () => void;
  onClose: () => void;
}

/** Shows a film over everything, as the networks do it on a phone: nothing of the page can be reached meanwhile. */
export function showAdFilm(network: string, clip: string, { onStart, onSeen, onClose }: AdFilmEvents): void {
  const screen = document.createElement('div');
  screen.style.cssText =
    'position:fixed;inset:0;z-index:9999;background:#000;color:#fff;font:600 15px sans-serif;display:grid;place-items:center';
  const film = document.createElement('video');
  film.src = `/vi/${clip}/film.mp4`;
  film.playsInline = true;
  film.style.maxWidth = '100%';
  const name = document.createElement('span');
  name.textContent = `Ad by ${network}`;
  name.style.cssText = 'position:absolute;top:14px;left:14px';
  const close = document.createElement('button');
  close.textContent = 'Close';
  close.style.cssText = 'position:absolute;top:8px;right:8px;min-width:64px;height:44px;color:#000';
  close.addEventListener('click', () => {
    screen.remove();
    onClose();
  });
  film.addEventListener('playing', onStart, { once: true });
  film.addEventListener('ended', onSeen);
  screen.append(film, name, close);
  document.body.append(screen);
  film.play().catch((error: unknown) => console.log('Device: the ad does not play', error));
}
