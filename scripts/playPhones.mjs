/**
 * Packs the application for both phones, and uses each package on a phone played in Node: every page once, between the
 * first start and the sign-out. `node --import tsx scripts/playPhones.mjs`
 */
import './testSettings.js';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { pageNames } from '../journeys/pageNames';
import { startServer } from '../server/startServer';
import { Phone } from './phone/Phone.mjs';
import { run } from './run.mjs';
import { sampleAddresses } from './sampleAddresses.mjs';

const folder = mkdtempSync(path.join(tmpdir(), 'vantaro-'));
const link = 'vantaro://open?pageName=';
const problems = [];

try {
  for (const platform of ['android', 'ios']) {
    const file = `${folder}/${platform}.js`;
    run(
      `Packing for ${platform}`,
      `CI=1 npx expo export:embed --platform ${platform} --dev false --minify false --bytecode false ` +
        `--unstable-transform-profile hermes-v1 --entry-file index.ts --bundle-output ${file}`,
    );
    await play(platform, readFileSync(file, 'utf8'));
  }
} finally {
  rmSync(folder, { recursive: true });
}
console.log(problems.join('\n') || `Both phones show all ${pageNames.length} pages`);
process.exitCode = problems.length ? 1 : 0;

async function play(platform, script) {
  const { hosts, worlds, control, close } = await startServer();
  const phone = new Phone(platform, withAddresses(script, hosts), control.store);
  const { screen, keychain, errors } = phone;

  const check = (step, holds) => {
    const found = errors.splice(0);
    if (!holds) found.push(`shows ${screen.texts().slice(0, 20).join(' | ')}`);
    for (const view of screen.moved.splice(0))
      found.push(`${screen.texts([view]).slice(0, 5).join(' | ')} is taken off the screen and put back`);
    found.push(...screen.lostTexts().map((text) => `"${text}" stands outside of any Text`));
    problems.push(...found.map((problem) => `${platform}, ${step}: ${problem}`));
  };
  /** Does something, and finds a text afterwards. */
  const step = async (name, act, text) => {
    act();
    await phone.pass(2000);
    check(name, screen.texts().includes(text));
  };

  const [{ token }] = worlds.ID.people.flatMap(({ climb }) => climb.rooms);
  phone.clipboard = JSON.stringify({ token });
  phone.stored.set('reward_dialog_1', '{"todayCount":1}'); // that greeting would cover the home page
  await step('first start', phone.start, 'Start Now');
  await step('leaves the guide', () => screen.press('Start Now'), 'Marketplace Products');
  await step('has copied an invitation, which needs a session', () => {}, 'Log in with TikTok account');
  await step('signs in and accepts it', () => screen.press('Log in with TikTok account'), 'Other campaigns');
  check('keeps the session in the keychain', keychain.size === 1);
  await step('goes back', phone.goBack, 'Marketplace Products');
  await step('follows a link', () => phone.follow(`${link}GoodDetail&id=10`), 'Free sample');
  await step('enlarges a picture', () => screen.press('Picture 1'), 'Close');
  await step('leaves it', phone.goBack, 'Free sample');
  const page = screen.views().findLast(({ viewName }) => viewName === 'RNSScreen');
  check('is left only from the edge', page.props.fullScreenSwipeEnabled === 'false');
  await step('leaves the product', phone.goBack, 'Marketplace Products');

  await step('opens the debug page from the button over all others', () => screen.press('调试页'), 'CalendarSheet');
  await step('leaves it', phone.goBack, 'Marketplace Products');

  await step('opens the prices of coins', () => phone.follow(`${link}RechargeCoinPage`), 'Rp15.000');
  control.rules.push({ path: '_notify', nth: 1, code: 500 });
  await step('pays in vain', () => screen.press('Rp15.000'), 'System is experiencing issues, please try again');
  await step('gets the coins', () => screen.press('Rp15.000'), 'Purchase successful');
  check('ends the purchase', control.store.unfinished.length === 0);

  worlds.ID.people.find(({ token }) => token).role = 'tollan'; // who may publish
  await step('begins a post', () => phone.follow(`${link}PublishPage`), 'Upload');
  await step('adds a picture', () => screen.press('Photo'), 'Choose from the gallery');
  await step('finds it in the gallery', () => screen.press('Choose from the gallery'), 'Picture 1');
  await step('writes', () => screen.write('Add a title', 'Halo'), '4');
  await step('publishes', () => screen.press('Upload'), 'Published successfully, please wait for the review.');
  await phone.pass(2000);
  check('tidies up', phone.files.size === 0);

  await step('begins another one', () => phone.follow(`${link}PublishPage`), 'Upload');
  await step('adds a picture', () => screen.press('Photo'), 'Choose from the gallery');
  await step('finds it in the gallery', () => screen.press('Choose from the gallery'), 'Picture 1');
  await step('writes', () => screen.write('Add a title', 'Halo'), '4');
  await step('adds another picture', () => screen.press('Photo'), 'Take with the camera');
  screen.press('Take with the camera');
  await phone.pass(100);
  await step('is ended behind its camera, and shows the picture all the same', phone.restart, 'Picture 2');
  check('keeps what was written', screen.texts().includes('Halo'));
  await step('leaves the post', () => phone.follow(`${link}home`), 'Marketplace Products');

  const video = `${hosts.files}/videos/lip-tint.mp4`;
  await step('opens a video', () => phone.follow(`${link}Video&isVideo=true&url=${video}`), 'Pause');
  phone.visitAnotherApplication();
  await phone.pass(100);
  check('plays on afterwards', phone.video.playing);
  check('leaves the music on', phone.video.audioMixingMode === 'auto');
  await step('is stopped by a call', phone.video.pause, 'Play');
  await step('opens a post with a video', () => phone.follow(`${link}CommunityDetailPage&id=1`), 'Comment 3');
  await step('opens a web page', () => phone.follow(`${link}WebView&title=Web&url=${hosts.admin}`), 'Web');
  await step('can load it again afterwards', phone.visitAnotherApplication, 'Try again');

  for (const name of ['home', ...pageNames]) {
    phone.follow(`${link}${name}&id=10&title=A`);
    await phone.pass(1500);
    screen.scroll();
    screen.turnTabs();
    await phone.pass(1000);
    check(name, !screen.texts().includes('Oops!'));
    phone.follow(`${link}home`);
    await phone.pass(300);
  }

  await step('opens the settings', () => phone.follow(`${link}SettingPage`), 'Log Out of Vantaro');
  await step('is asked', () => screen.press('Log Out of Vantaro'), 'Logout');
  await step('signs out', () => screen.press('Logout'), 'Marketplace Products');
  check('forgets the session', keychain.size === 0);
  phone.endScreen();
  await phone.pass(100);
  await step('gets a new screen', phone.start, 'Marketplace Products');
  phone.endScreen();
  await phone.pass(100);
  phone.follow(`${link}GoodDetail&id=10`);
  const first = phone.isIOS ? 'Marketplace Products' : 'Free sample';
  await step('gets one for a link that nobody has heard', phone.start, first);
  close();
}

/** The package knows the addresses of `.env`; this world has others. */
function withAddresses(script, hosts) {
  const settings = Object.entries(sampleAddresses(hosts));
  return settings.reduce((result, [name, address]) => result.replaceAll(process.env[name], address), script);
}
