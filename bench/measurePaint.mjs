const ROUNDS = 7;

/** How long each application takes until it shows something, with the processor slowed four times. */
export async function measurePaint(browser, addresses) {
  const times = Object.entries(addresses).map(([name, address]) => ({ name, address, paints: [] }));
  // In turns, so that whatever else the machine does slows all of them.
  for (let round = 0; round < ROUNDS; round++)
    for (const { address, paints } of times) paints.push(await firstPaint(browser, address));

  const median = (numbers) => numbers.toSorted((a, b) => a - b)[Math.floor(numbers.length / 2)];
  const smallest = Math.min(...times.map(({ paints }) => median(paints)));
  return Object.fromEntries(
    times.map(({ name, paints }) => [
      name,
      { milliseconds: Math.round(median(paints)), ratio: Number((median(paints) / smallest).toFixed(2)) },
    ]),
  );
}

async function firstPaint(browser, address) {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  // Whoever has used the application before lands on its start page.
  await page.addInitScript(() => localStorage.setItem('guide', '1'));
  await page.goto(address);
  const paint = await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint')[0]?.startTime);
  const time = await paint.jsonValue();
  await page.close();
  return time;
}
