// The first files of the page can't ask for themselves again, so this script does. It stands alone,
// because a browser that opens the page as a file runs no modules. And browsers of 2012 can read it,
// since it tells those that are too old for the game.
var TRIES = 4;
var isFile = location.protocol === 'file:';
// The newest that the game uses without asking.
var isTooOld = !window.structuredClone || !Array.prototype.findLast;

function say(text) {
  var message = document.getElementById('message');
  message.firstElementChild.textContent = text;
  message.classList.add('shown');
}

function reload(event) {
  event.preventDefault();
  location.reload();
}

/** When the page has been read, and its modules have not yet begun. */
function prepareMessage() {
  document.onreadystatechange = null;
  var link = document.querySelector('#message a');
  // The link by itself would open the page as the browser has kept it.
  link.onclick = reload;
  if (!isTooOld) return;
  link.parentNode.classList.add('final');
  say('This browser is too old for the game. Please try a newer one.');
}

function askAgain(lost) {
  var next = document.createElement(lost.tagName);
  var i = 0;
  for (; i < lost.attributes.length; i++) {
    next.setAttribute(lost.attributes[i].name, lost.attributes[i].value);
  }
  lost.replaceWith(next);
}

function onError(event) {
  var lost = event.target;
  // Errors of running scripts come by here, too.
  if (!lost.dataset) return;
  var tries = Number(lost.dataset.tries || 0);
  if (tries < TRIES && !isFile) {
    lost.dataset.tries = tries + 1;
    setTimeout(askAgain, 1000 << tries, lost);
  } else if (lost.tagName === 'SCRIPT' && !isTooOld) {
    say(
      isFile
        ? 'The game cannot be opened as a file. Serve its folder, or allow the app to read files.'
        : 'The game could not be loaded.',
    );
  }
}

document.onreadystatechange = prepareMessage;
addEventListener('error', onError, true);
