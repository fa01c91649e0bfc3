const constants = (values) => ({ getConstants: () => values });

/** Does nothing when asked for more than is known. */
export const silent = (known) => new Proxy(known, { get: (_, name) => (name in known ? known[name] : () => {}) });

const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
const inPixels = { width: 1170, height: 2532, scale: 3, fontScale: 1, densityDpi: 480 };
const insets = { top: 47, bottom: 34, left: 0, right: 0 };

/** What is there, but has nothing to tell. */
const IDLE = [
  'ImageLoader',
  'KeyboardObserver',
  'NativeReactNativeFeatureFlagsCxx',
  'RNCWebViewModule',
  'RNGestureHandlerModule',
  'StatusBarManager',
  'WorkletsModule',
];

/** What a phone can do besides drawing, by the names under which React Native asks for it. */
export function nativeModules(phone) {
  const { clock, screen, stored, errors } = phone;
  const animations = {
    startAnimatingNode: (_id, _view, _config, end) => clock.after(200, () => end({ finished: true, value: 1 })),
  };
  const links = { getInitialURL: async () => phone.link };

  const modules = {
    DeviceInfo: constants({
      Dimensions: { window: size, screen: size, windowPhysicalPixels: inPixels, screenPhysicalPixels: inPixels },
    }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...size } } }),
    PlatformConstants: constants({ Version: 35, osVersion: '18.0' }),
    AppState: constants({ initialAppState: 'active' }),
    SourceCode: constants({ scriptURL: 'file://main.jsbundle' }),
    NativePerformanceCxx: { now: () => clock.now },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: (act) => clock.after(1, () => act({ timeRemaining: () => 50 })),
      cancelIdleCallback: clock.stop,
    },
    NativeDOMCxx: { ...screen.renderer, linkRootNode: (_surface, handle) => ({ handle }) },
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    LinkingManager: links,
    IntentAndroid: links,
    RNCAsyncStorage: {
      getAllKeys: (tell) => tell(null, [...stored.keys()]),
      multiGet: (keys, tell) =>
        tell(
          null,
          keys.map((key) => [key, stored.get(key) ?? null]),
        ),
      multiSet: (pairs, tell) => tell(pairs.forEach(([key, value]) => void stored.set(key, value))),
      multiRemove: (keys, tell) => tell(keys.forEach((key) => void stored.delete(key))),
    },
    // Whatever React Native reports as fatal closes an application that users have.
    ExceptionsManager: {
      reportException: ({ message, isFatal }) => errors.push(isFatal ? `CLOSES: ${message}` : message),
    },
    ...Object.fromEntries(IDLE.map((name) => [name, constants({})])),
  };
  return (name) => modules[name] && silent(modules[name]);
}
