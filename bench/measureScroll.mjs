const SECONDS = 6;

/**
 * Scrolls a page of product cards with the processor slowed four times. What a user feels are the slowest frames: how
 * many there are in a second ends at what the screen can show.
 */
export async function measureScroll(browser, address, products) {
  const page = await browser.newPage({ viewport: { width: 375, height: 812 } });
  const devTools = await page.context().newCDPSession(page);
  await page.addInitScript((products) => Object.assign(globalThis, { products }), products);
  await page.goto(address);
  await page.getByText(products[0].productName).waitFor();

  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const { frames, elements } = await page.evaluate(scrollDown, SECONDS * 1000);
  await devTools.send('HeapProfiler.collectGarbage');
  await devTools.send('Performance.enable');
  const { metrics } = await devTools.send('Performance.getMetrics');
  await page.close();

  const slowest = frames.toSorted((a, b) => b - a).slice(0, Math.ceil(frames.length / 20));
  return {
    'slowest 5 %, ms': Math.round(slowest.reduce((sum, frame) => sum + frame, 0) / slowest.length),
    elements,
    'memory, MB': Math.round(metrics.find(({ name }) => name === 'JSHeapUsedSize').value / 1e6),
  };
}

/** Runs in the page. The list moves as far in a second, however many frames there are. */
async function scrollDown(duration) {
  const POINTS_A_MILLISECOND = 2.4;
  const nextFrame = () => new Promise(requestAnimationFrame);
  const list = [...document.querySelectorAll('div')].find(
    (element) => element.scrollHeight > 2 * element.clientHeight && getComputedStyle(element).overflowY === 'auto',
  );

  const frames = [];
  let elements = 0;
  const start = await nextFrame();
  let last = start;
  while (last - start < duration) {
    const now = await nextFrame();
    frames.push(now - last);
    list.scrollTop += (now - last) * POINTS_A_MILLISECOND;
    elements = Math.max(elements, document.querySelectorAll('*').length);
    last = now;
  }
  return { frames, elements };
}
