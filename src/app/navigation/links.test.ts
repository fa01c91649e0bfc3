/*
 * Checks which page each kind of link opens, with `NavigationService.navigate` replaced by a stub
 * that only records its calls. `openLink` and `followLink` run for real down to that stub, through
 * `openByName` and `mainPages`. Country, reviewing and the debug panel are shared state that
 * decides which names count.
 */
import { AppModel } from '@/app/AppModel';
import { BuildConfig } from '@/app/BuildConfig';
import { AppEventBus } from '@/app/events/AppEventBus';
import { followLink } from './followLink';
import { NavigationService } from './NavigationService';
import { openLink } from './openLink';

const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => {});

beforeEach(() => {
  navigate.mockClear();
  BuildConfig.showDebugPanel = false;
});

test.each([
  ['https://vantaro.example/a?b=c', 'WebViewPage', { url: 'https://vantaro.example/a?b=c' }],
  ['{"action": "GoodDetail", "params": {"id": 5}}', 'ProductDetailPage', { id: 5 }],
  ['{"action": "Level"}', 'LevelPage', undefined],
])('the link of a banner: %s', (link, ...opened) => {
  openLink(link);
  expect(navigate).toHaveBeenCalledWith(...opened);
});

test('a link into the application brings its parameters as texts', () => {
  followLink('vantaro://open?pageName=GoodDetail&id=12');
  expect(navigate).toHaveBeenCalledWith('ProductDetailPage', { pageName: 'GoodDetail', id: '12' });
});

// `null`, `5` and `[]` are valid JSON but name no action, `{}` isn't a text, and `DebugPage` needs
// the debug panel, which `beforeEach` turns off.
test.each([undefined, '', 'hello', 'null', '5', '[]', '{"action": {}}', '{"action": "DebugPage"}'])(
  'nothing opens by %p',
  (link) => {
    openLink(link);
    followLink(link ?? '');
    followLink('vantaro://open?pageName=LoginTest');
    // `Level` would open by itself; the sign-in answer is dropped before its parameters are read.
    followLink('vantaro://oauthresponse?pageName=Level');
    expect(navigate).not.toHaveBeenCalled();
  },
);

test('a link to the community does nothing where there is none', () => {
  const link = 'vantaro://open?pageName=community';
  AppModel.setReviewing(false);
  followLink(link);
  expect(navigate).toHaveBeenCalledWith('community', { pageName: 'community' });
  AppModel.setCountry('TH');
  followLink(link);
  // Still the one call from before: `mainPages` is asked anew for each link.
  expect(navigate).toHaveBeenCalledTimes(1);
});

test('an invitation waits for the home page', () => {
  const hear = jest.fn();
  const subscription = AppEventBus.register('invited', hear);
  followLink('vantaro://open?pageName=InviteHallPage&token=t1&code=C0DE');
  subscription.remove();
  followLink('vantaro://open?pageName=InviteHallPage&token=t%2F2%3D');
  // The second invitation replaces the first one whole, so the former code is gone, and `t%2F2%3D`
  // is decoded.
  expect(AppModel.actLinkInfo).toEqual({ token: 't/2=', code: null, source: null });
  expect(hear).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
});
