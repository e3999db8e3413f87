import { hangerMark } from '../parts/hangerMark';
import { shopRules, usual } from './shopRules';

/*
 * A script that the app runs in a shop's page. It puts a badge on each large picture, tells the app which badge was
 * tapped, and shows the app's result on the badge. The page isn't ours and has none of our code, so the script is
 * plain DOM code in a string, and all data that it needs is inserted into that string.
 */

const svg = (box: string, inside: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}" fill="none" stroke="white" stroke-linecap="round" stroke-linejoin="round">${inside}</svg>`;

const hanger = svg(
  '0 0 28 28',
  `<circle cx="14" cy="14" r="14" fill="#111111" stroke="none"/><g transform="translate(4 5.5)" stroke-width="1.8">${hangerMark
    .map((outline) => `<path d="${outline}"/>`)
    .join('')}</g>`,
);
const thumb = svg(
  '0 0 24 24',
  '<path stroke-width="2" d="M7 10v12M15 5.9 14 10h5.8a2 2 0 0 1 2 2.6l-2.4 8a2 2 0 0 1-2 1.4H4a2 2 0 0 1-2-2v-8a2 2 0 0 1 2-2h2.8a2 2 0 0 0 1.8-1.1L12 2a3.1 3.1 0 0 1 3 3.9Z"/>',
);

/**
 * Puts badges on the page's pictures after one second, and again after each swipe. `label` is the badges' text for
 * screen readers.
 */
export const badgeScript = (shopKey: string, label: string) => `(() => {
  const rules = ${JSON.stringify(shopRules[shopKey] ?? usual)};
  const label = ${JSON.stringify(label)};
  const app = () => window.variablesForInjectedScript;
  const tell = (text) => window.ReactNativeWebView?.postMessage(JSON.stringify(text));

  function follow(picture, path) {
    let element = picture;
    for (const [kind, looks] of path) {
      element = kind === '*' ? element.parentElement : element.parentElement && element.parentElement.closest(kind);
      if (!element || (looks && !element.matches(looks))) return null;
    }
    return element;
  }

  function addressOf(picture) {
    const larger = rules.largest && picture.matches(rules.largest) && picture.srcset.match(/https:\\/\\/\\S+(?=\\s)/g);
    return larger ? larger.pop() : picture.src;
  }

  function idOf(address) {
    if (rules.id) {
      const start = address.indexOf(rules.id[0]) + rules.id[0].length;
      const end = address.lastIndexOf(rules.id[1]);
      return (address.includes(rules.id[0]) && address.slice(start, Math.max(start, end))) || address;
    }
    const file = address.split('/').find((piece) => /\\.(jpg|png)/.test(piece)) || '';
    return file.slice(0, Math.max(file.lastIndexOf('.jpg'), file.lastIndexOf('.png'))) || address;
  }

  function productOf(picture) {
    let link = picture.closest('a');
    while (link && rules.noProduct && link.matches(rules.noProduct)) link = link.parentElement.closest('a');
    return (link?.href || location.href).replace(/#$/, '');
  }

  /** Its address, its id and its product: shops call many a picture "main", so only the last two together name one. */
  const factsOf = (picture) => {
    const address = addressOf(picture);
    return [address, idOf(address), productOf(picture)];
  };

  function awaitResult(picture, address) {
    if (!app().dezovUrResultsReady) return setTimeout(awaitResult, 1000, picture, address);
    if (rules.restores) picture.src = address;
    app().dezovUrResultsReady = false;
    tell('Inject script: ');
  }

  function contentOf(result) {
    if (!result) return '<div style="width:34px;height:34px;padding:3px;box-sizing:border-box">${hanger}</div>';
    const suits = result.suits === 'true';
    const color = suits ? '#F8545D' : '#4F4F4F';
    return '<div style="padding:4px;border-radius:99px;background:rgba(0,0,0,0.4);backdrop-filter:blur(20px);box-shadow:0 2px 8px rgba(0,0,0,0.2)">'
      + '<div style="display:flex;align-items:center;gap:4px;padding:8px;border-radius:99px;background:' + color + '">'
      + '<div style="width:17px;height:17px;transform:rotate(' + (suits ? 0 : 180) + 'deg)">${thumb}</div>'
      + (suits ? '<span>' + Number(result.matchPercent) + '%</span>' : '') + '</div></div>';
  }

  function mark(picture, results) {
    const place = rules.places.find(({ when }) => !when || follow(picture, when));
    const anchor = place && place.at && follow(picture, place.at);
    if (!anchor) return;
    const isInPicture = rules.topInPicture && picture.parentElement.matches('picture');
    const top = place.top || (isInPicture ? rules.topInPicture : 15);

    const badge = document.createElement('div');
    badge.className = badge.id = 'dezovUrIcon';
    badge.setAttribute('role', 'button');
    badge.setAttribute('aria-label', label);
    badge.style.cssText = 'display:flex;flex-direction:row;position:absolute;left:15px;cursor:pointer;font-size:initial;line-height:1;color:white;top:' + top + 'px';
    if (place.zIndex) badge.style.zIndex = place.zIndex;
    badge.innerHTML = contentOf(results.get(factsOf(picture).slice(1).join('?????')));
    badge.addEventListener('click', (event) => {
      event.preventDefault();
      event.stopPropagation();
      const facts = factsOf(picture); // the page may show another picture there by now
      tell('Suits me image URL: ' + facts.join('?????'));
      awaitResult(picture, facts[0]);
    });
    if (place.relative) anchor.style.position = 'relative';
    anchor.insertBefore(badge, place.first ? anchor.firstChild : null);
  }

  function isProduct(picture) {
    const { width, height } = picture.getBoundingClientRect();
    return picture.className !== 'media-image__watermark'
      && !picture.src.endsWith('transparent-background.png')
      && !(rules.skip && picture.matches(rules.skip))
      && height > app().windowHeight * 0.2
      && width > app().windowWidth * 0.3;
  }

  function markAll() {
    document.querySelectorAll('.dezovUrIcon').forEach((badge) => badge.remove());
    const { arrayOfKeysOfMap, arrayOfSuitsValuesOfMap, arrayOfMatchPercentValuesOfMap } = app();
    const results = new Map(arrayOfKeysOfMap.map((id, i) => [
      id,
      { suits: arrayOfSuitsValuesOfMap[i], matchPercent: arrayOfMatchPercentValuesOfMap[i] },
    ]));
    tell('Liked items in Webview: ' + [...results].map(([id, { suits }]) => id + ',' + suits).join());
    [...document.images].filter(isProduct).forEach((picture) => mark(picture, results));
  }

  function listen() {
    let hasMoved = false;
    addEventListener('touchstart', () => { hasMoved = false; });
    addEventListener('touchmove', () => { hasMoved = true; });
    addEventListener('touchend', () => { if (hasMoved) markAll(); });
  }

  setTimeout(() => {
    if (!app().isTouchEventListenersExist) listen();
    app().isTouchEventListenersExist = true;
    markAll();
  }, 1000);
})();
true;`;
