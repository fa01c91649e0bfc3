/*
 * Opens web pages in a frame within the application and checks what passes between the two. Pages
 * of ours may greet the user, offer sharing, open TikTok or close themselves; a stranger's page
 * gets none of that. The effects outside the browser are read from `server.phone`, as `shared` and
 * `opened`. Further tests cover loading that fails or hangs, the way back, and TikTok's own page
 * for signing in.
 */
import { expect, test } from './journey';
import { signInAs } from './signInAs';

test.describe('a web page of ours', () => {
  // The parameters are percent-encoded: `My%20session` becomes the title "My session" and
  // `%2Fsession` the path /session.
  test.use({ startLink: '/?pageName=CommonWebviewPage&title=My%20session&url=%2Fsession' });

  test('knows the user and acts for them', async ({ page, server }) => {
    const frame = page.frameLocator('iframe');
    await expect(frame.getByText('Hello, Sinta Maharani')).toBeVisible();
    await expect(page.getByText('My session')).toBeVisible();

    await frame.getByText('Offer sharing').click();
    // This button is the application's, outside the frame: the web page can offer sharing, but the
    // user starts it.
    await page.getByRole('button', { name: 'Share' }).click();
    await expect.poll(() => server.phone.shared).toEqual([`Vantaro for creators ${server.hosts.admin}/s/1`]);

    await frame.getByText('Open TikTok').click();
    await expect.poll(() => server.phone.opened).toEqual(['snssdk1233://feed']);

    await frame.getByText('Close').click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });
});

test.describe('a web page that asks for a sign-in', () => {
  test.use({ role: 'nobody', startLink: '/?pageName=CommonWebviewPage&url=%2Fsession' });

  test('is there again afterwards, and knows each user', async ({ page }) => {
    // Signing in can show a frame of its own, as the TikTok test below does, so this one is picked
    // by its title.
    const frame = page.frameLocator('iframe[title=Web]');
    // In the second round somebody is signed in already, and the greeting has to change to the new
    // name.
    for (const name of ['Sinta Maharani', 'Dapur Oma Lis']) {
      await frame.getByText('Sign in').click();
      await signInAs(page, name);
      await expect(frame.getByText(`Hello, ${name}`)).toBeVisible();
    }
    await frame.getByText('Close').click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });
});

test("a stranger's page learns nothing, and nobody does what it asks", async ({ page, server }) => {
  // Encoded as a whole, since the colon and slashes of a full address have to stay within one
  // parameter.
  await page.goto(`${server.hosts.app}/?pageName=CommonWebviewPage&url=${encodeURIComponent(server.hosts.stranger)}`);
  const frame = page.frameLocator('iframe');
  await expect(frame.getByText('I know: nothing')).toBeVisible();

  // `all` takes the buttons that are there at this moment and doesn't wait, which is why the text
  // of the page is awaited first.
  for (const wish of await frame.getByRole('button').all()) await wish.click();
  await frame.getByText('Call us').click();
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  expect(server.phone.opened).toEqual([]);
});

test('a page that fails can be tried again', async ({ page, server }) => {
  server.rules.push({ path: '/notice/7', status: 503 });
  await page.goto(`${server.hosts.app}/?pageName=MsgWebViewPage&url=%2Fnotice%2F7`);
  await expect(page.getByText('Failed to load')).toBeVisible();
  server.rules.length = 0;
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.frameLocator('iframe').getByText('Picked for')).toBeVisible();
});

test('a page stays when only a picture is missing, but none that never comes', async ({ page, server }) => {
  // Installed before the first page is opened, so that its timers obey the clock from the
  // beginning.
  await page.clock.install();
  // Rules go by path, so the host is cut off the picture's address.
  const picture = new URL(server.world.market[6]?.goods.productImage ?? '').pathname;
  server.rules.push({ path: picture, hang: true }, { path: '/notice/8', hang: true });
  const open = (id: number) => page.goto(`${server.hosts.app}/?pageName=MsgWebViewPage&url=%2Fnotice%2F${id}`);
  const text = page.frameLocator('iframe').getByText('Picked for');
  const spinner = page.getByRole('progressbar');

  await open(7);
  await expect(text).toBeVisible();
  await expect(spinner).toBeVisible();
  // The same 21 seconds end differently: notice 7 already shows its text and merely loses the
  // spinner, while notice 8 has delivered nothing and turns into an error.
  await page.clock.fastForward(21_000);
  await expect(spinner).toBeHidden();
  await expect(text).toBeVisible();

  await open(8);
  await expect(spinner).toBeVisible();
  await page.clock.fastForward(21_000);
  await expect(page.getByText('Failed to load')).toBeVisible();
});

test('a notification offers a product for the showcase', async ({ page, server }) => {
  await page.goto(`${server.hosts.app}/?pageName=MsgWebViewPage&url=%2Fnotice%2F7`);
  await page.frameLocator('iframe').getByText('Add to showcase').click();
  await page.getByText('Open TikTok and Add Product').click();
  await expect.poll(() => server.phone.opened).toHaveLength(1);
  const reports = () => server.requests.filter(({ path }) => path.endsWith('/crawl_campaign_product'));
  // Polled, because the report isn't announced by anything on the page.
  await expect.poll(() => reports().map(({ body }) => body)).toEqual([{ id: 7 }]);
});

test('the back key leads back within a web page first', async ({ page, server }) => {
  await page.goto(`${server.hosts.app}/?pageName=WebView&url=%2Fagree%2Fid_agreement.html`);
  const heading = page.frameLocator('iframe').getByRole('heading');
  await page.frameLocator('iframe').getByText('Perjanjian Kampanye').click();
  await expect(heading).toHaveText('Perjanjian Kampanye');
  // A link followed inside a frame adds an entry to the history of the whole tab. The first step
  // back therefore undoes that link, and the second one leaves the web page.
  await page.evaluate(() => history.back());
  await expect(heading).toHaveText('Kebijakan Privasi');
  await page.evaluate(() => history.back());
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
});

test.describe('signed out', () => {
  test.use({ role: 'nobody', startLink: '/?pageName=login' });

  test("TikTok's web page signs in whom its app doesn't", async ({ page }) => {
    const tiktok = page.frameLocator('iframe');
    await page.getByText('Log in with TikTok account').click();
    // A failed attempt must leave the sign-in open, so that a name can still be chosen in the same
    // frame.
    await tiktok.getByText('Fail').click();
    await expect(page.getByRole('button', { name: 'Back' })).toBeVisible();
    await tiktok.getByText('Dapur Oma Lis').click();
    await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  });
});
