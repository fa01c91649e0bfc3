/**
 * Runs the control page around the frame that holds the phone. `refresh` fetches the server's
 * state and redraws the lists from it; clicks and forms go out through `send`, which refreshes
 * afterwards. Page and frame come from the same origin, so this script can prepare the
 * application's `localStorage` before it loads the frame, and can call the `samplePhone` inside
 * it.
 */
const phone = document.querySelector('iframe');
const find = (id) => document.getElementById(id);
const forms = document.forms;

/** Everything that the server said last. */
let state;
/** Whose session the phone holds. */
let user = sessionStorage.getItem('user');

/**
 * The explicit type keeps a button from submitting a form around it, and the title shows the whole
 * text where the row cuts it off.
 */
function button(text, onclick) {
  const element = document.createElement('button');
  Object.assign(element, { type: 'button', textContent: text, title: text, onclick });
  return element;
}

function showList(id, buttons) {
  const rows = buttons.map((content) => {
    const row = document.createElement('li');
    content.className = 'row';
    row.append(content);
    return row;
  });
  find(id).replaceChildren(...rows);
}

/**
 * Refreshes after the server has answered, so that the lists show the change. Calls without a
 * body, such as "later", send none.
 */
async function send(path, body) {
  await fetch(`/_control/${path}`, { method: 'POST', body: JSON.stringify(body) });
  refresh();
}

/** Starts the application as if this creator had used the phone before; without one, as on a new phone. */
function start(creator) {
  // There are three cases: a creator with a token is signed in, "nobody" has just a country and
  // has seen the guide, and no creator at all means empty storage.
  const country = creator?.country;
  // A language picked by hand wins over the one of the country. On a new phone without a pick none
  // is stored.
  const language = find('language').value || { ID: 'id', TH: 'th' }[country];
  const isPaidFor = (key) => key.startsWith('topup_order_'); // somebody still waits for these coins
  // `Object.keys` lists the keys before the first is removed, so none is skipped.
  for (const key of Object.keys(localStorage).filter((key) => !isPaidFor(key))) localStorage.removeItem(key);
  if (language) localStorage.setItem('language_setting', JSON.stringify(language));
  if (creator) {
    localStorage.setItem('guide', '1');
    localStorage.setItem('COUNTRY', country);
  }
  if (creator?.token) {
    localStorage.setItem('token', creator.token);
    localStorage.setItem('user_info', JSON.stringify(creator.user));
  }
  // This text must be built just as in `showCreators`, which compares the two to mark the pressed
  // button. `sessionStorage` keeps it when the page is reloaded.
  user = creator ? `${creator.role} ${country}` : 'new phone';
  sessionStorage.setItem('user', user);
  // Loads the application only now, since it should find the storage already filled.
  phone.src = '/';
  showCreators();
}

function showCreators() {
  const choice = (name, creator) => {
    const element = button(name, () => start(creator));
    element.title = creator?.user?.name ?? '';
    element.ariaPressed = String(user === (creator ? `${creator.role} ${creator.country}` : 'new phone'));
    return element;
  };
  const rows = Object.entries({ ID: 'Indonesia', TH: 'Thailand' }).map(([country, name]) => {
    const row = document.createElement('div');
    const label = document.createElement('b');
    label.textContent = name;
    const creators = state.creators.filter((creator) => creator.country === country);
    row.append(label, choice('nobody', { role: 'nobody', country }));
    row.append(...creators.map((creator) => choice(creator.role, creator)));
    return row;
  });
  const first = document.createElement('div');
  first.append(choice('a new phone'));
  find('creators').replaceChildren(first, ...rows);
}

/** Whoever gets a shared text opens its page on the phone. */
function receive(text) {
  // Takes the first web address up to the next blank. A text without one changes nothing.
  const [address] = /https?:\S+/.exec(text) ?? [];
  if (address) phone.src = address;
}

function describe({ path, ...effect }) {
  return `${path}  ${JSON.stringify(effect)}`;
}

async function refresh() {
  const answer = await fetch('/_control/state');
  state = await answer.json();
  find('installed').textContent = state.phone.version;
  find('nextPurchase').value = state.nextPurchase;
  const { opened, shared, saved } = state.phone;
  // Opened and saved texts are copied by a click, whereas shared ones are received on the phone.
  const copies = [...opened, ...saved].map((text) => button(text, () => navigator.clipboard.writeText(text)));
  showList('opened', [...shared.map((text) => button(text, () => receive(text))), ...copies]);
  showList(
    'rules',
    state.rules.map((rule) => {
      // The server replaces its whole list, so one rule is removed by sending all the others.
      const others = state.rules.filter((other) => other !== rule);
      return button(`✕ ${describe(rule)}`, () => send('rules', others));
    }),
  );
  // Puts the newest request on top. Reversing in place is harmless, as each refresh parses a new
  // array. A click copies the path into the form for new rules.
  showList(
    'requests',
    state.requests.reverse().map(({ method, path, query, body }) => {
      const details = body ? JSON.stringify(body) : new URLSearchParams(query);
      return button(`${method} ${path} ${details}`, () => {
        forms.trouble.path.value = path;
      });
    }),
  );
}

for (const name of ['hasApps', 'galleryOpen'])
  find(name).onchange = ({ target }) => send('phone', { [name]: target.checked });

find('later').onclick = () => send('later');

find('invite').onclick = async () => {
  const answer = await fetch(`/_control/invitation/${localStorage.getItem('COUNTRY') ?? 'ID'}`);
  phone.contentWindow.samplePhone.handOver(await answer.text());
};
find('nextPurchase').onchange = ({ target }) => send('nextPurchase', target.value);
find('payInCash').onclick = () => send('payInCash');

// The token is read at the click and not before, so the event hits whoever is signed in by then.
for (const element of document.querySelectorAll('[data-event]'))
  element.onclick = () => send('event', { token: localStorage.getItem('token'), event: element.dataset.event });

forms.link.onsubmit = (event) => {
  event.preventDefault();
  phone.contentWindow.samplePhone.handOver(forms.link.elements.link.value);
};

forms.versions.onsubmit = (event) => {
  event.preventDefault();
  send('versions', Object.fromEntries(new FormData(forms.versions)));
};

forms.trouble.onsubmit = (event) => {
  event.preventDefault();
  const { path, effect } = forms.trouble;
  // The new rule goes in front of the existing ones, which must be sent along to survive.
  send('rules', [{ path: path.value, ...JSON.parse(effect.value) }, ...state.rules]);
};

// Hands this page's own query on to the application.
phone.src = `/${location.search}`;
// `showCreators` reads `state`, which is empty until the first refresh is done.
await refresh();
showCreators();
// These fields are filled once and not by `refresh`, which would otherwise overwrite every second
// what somebody is typing.
for (const name of ['hasApps', 'galleryOpen']) find(name).checked = state.phone[name];
Object.assign(forms.versions.published, { value: state.published });
Object.assign(forms.versions.oldestAllowed, { value: state.oldestAllowed });
// Asks once a second, but rests while the tab is hidden.
setInterval(() => document.hidden || refresh(), 1000);
