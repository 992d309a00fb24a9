/** A phone's own dialog: it does not stop the client while it is open. */
export function alertDialog(message: string, onClose: () => void, title: string, button = 'OK'): void {
  // A dialog element opened with showModal makes the rest of the page inert, yet the call returns
  // at once, so the client's scripts run on beneath it.
  const dialog = document.createElement('dialog');
  dialog.className = 'clmark device-alert';
  const [heading, text, close] = [
    document.createElement('h2'),
    document.createElement('p'),
    document.createElement('button'),
  ];
  heading.textContent = title;
  text.textContent = message;
  text.style.whiteSpace = 'pre-line';
  close.textContent = button;
  close.addEventListener('click', () => dialog.close());
  dialog.append(heading, text, close);
  // The button and the Escape key both end in this event, so onClose runs and the element goes
  // whichever way is taken.
  dialog.addEventListener('close', () => {
    dialog.remove();
    onClose();
  });
  document.documentElement.append(dialog);
  dialog.showModal();
}
