// The first files of the page can't ask for themselves again, so this script does. It stands alone,
// because a browser that opens the page as a file runs no modules.
const TRIES = 4;

function askAgain(lost) {
  const next = document.createElement(lost.tagName);
  for (const { name, value } of lost.attributes) next.setAttribute(name, value);
  lost.replaceWith(next);
}

addEventListener(
  'error',
  ({ target }) => {
    // Errors of running scripts come by here, too.
    if (!target.dataset) return;
    const isFile = location.protocol === 'file:';
    const tries = Number(target.dataset.tries ?? 0);
    if (tries < TRIES && !isFile) {
      target.dataset.tries = tries + 1;
      setTimeout(askAgain, 1000 * 2 ** tries, target);
    } else if (target.tagName === 'SCRIPT') {
      const message = document.getElementById('message');
      if (isFile) {
        message.firstElementChild.textContent =
          'The game cannot be opened as a file. Serve its folder, or allow the app to read files.';
      }
      message.classList.add('shown');
    }
  },
  true,
);
