const ROUNDS = 7;

/**
 * How long each application takes until it shows something, and until its tabs can be pressed where it has any, with
 * the processor slowed four times. Ratios are to the first paint of the last application.
 */
export async function measureStart(browser, addresses) {
  const starts = Object.entries(addresses).map(([name, address]) => ({ name, address, rounds: [] }));
  // In turns, so that whatever else the machine does slows all of them.
  for (let round = 0; round < ROUNDS; round++)
    for (const { address, rounds } of starts) rounds.push(await start(browser, address));

  const median = ({ rounds }, time) => rounds.map((round) => round[time]).sort((a, b) => a - b)[Math.floor(ROUNDS / 2)];
  const least = median(starts.at(-1), 'paint');
  const figure = (start, time) => {
    const milliseconds = median(start, time);
    return milliseconds && `${Math.round(milliseconds)} ms (${(milliseconds / least).toFixed(2)})`;
  };
  return Object.fromEntries(
    starts.map((start) => [
      start.name,
      { 'first paint': figure(start, 'paint'), 'tabs ready': figure(start, 'ready') },
    ]),
  );
}

async function start(browser, address) {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.addInitScript(tellTimes);
  const told = page.waitForEvent('console', (message) => message.type() === 'debug');
  await page.goto(address);
  const [times] = (await told).args();
  const answer = await times.jsonValue();
  await page.close();
  return answer;
}

/** Runs in the page from its first moment: Playwright's own questions slow a start, and wait until all has loaded. */
function tellTimes() {
  localStorage.setItem('guide', '1'); // whoever has used the application before lands on its start page
  requestAnimationFrame(function look() {
    const paint = performance.getEntriesByName('first-contentful-paint')[0]?.startTime;
    const tab = document.querySelector('[role=tab]'); // at first an outline, which is hidden from readers
    if (!paint || tab?.closest('[aria-hidden=true]')) requestAnimationFrame(look);
    else console.debug({ paint, ready: tab && performance.now() });
  });
}
