import vm from 'node:vm';
import { Clock } from './Clock.mjs';
import { expo } from './expo.mjs';
import { nativeModules, silent } from './reactNative.mjs';
import { Screen } from './Screen.mjs';

/**
 * A phone that runs a packed application: what a phone does with views, time, network and stored values is plain
 * JavaScript here. All above that is the true script of the package, with React Native's own renderer.
 */
export class Phone {
  clock = new Clock();
  screen = new Screen(this.clock);
  stored = new Map([['language_setting', '"en"']]);
  keychain = new Map();
  files = new Set();
  clipboard = '';
  /** What its screen was last opened with. */
  link = null;
  /** The player of the video that was opened last. */
  video;
  /** What has gone wrong since this was last emptied. */
  errors = [];
  _callable = {};
  _surface = 1;
  _requests = 0;

  /** `store` is where its user pays. */
  constructor(platform, script, store) {
    this.isIOS = platform === 'ios';
    this.store = store;
    this._script = new vm.Script(script, { filename: `${platform}.js` });
    this._load();
  }

  _load() {
    this.screen.clear();
    const otherThreads = new Proxy({}, { get: () => () => [] }); // those of the animation library
    this._engine = vm.createContext({
      ...this.clock.globals,
      nativeFabricUIManager: silent(this.screen.renderer),
      nativeModuleProxy: {},
      nativeLoggingHook() {}, // errors come by `ExceptionsManager`
      __turboModuleProxy: nativeModules(this),
      __workletsModuleProxy: otherThreads,
      __reanimatedModuleProxy: otherThreads,
      expo: expo(this),
      RN$Bridgeless: true,
      RN$registerCallableModule: (name, getModule) => Object.assign(this._callable, { [name]: getModule }),
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      // What the phones' engine has beside the language.
      HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
      TextEncoder,
      btoa,
      atob,
    });
    this._script.runInContext(this._engine);
  }

  start = () => {
    this._surface += 10;
    this._engine.RN$AppRegistry.runApplication('main', { rootTag: this._surface, initialProps: {}, fabric: true }, 1);
  };

  /** The phone has ended the application, for want of memory, and the user is back. */
  restart = () => {
    this.clock.stopAll();
    this.link = null;
    this._load();
    this.start();
  };

  /** Android ends a screen and keeps the script, such as when the size of texts changes. `start` makes a new one. */
  endScreen = () => {
    this.link = null;
    this._engine.RN$stopSurface(this._surface);
  };

  /** A script that doesn't listen yet can ask for the link later. */
  follow = (url) => {
    this.link = url;
    this._emit('url', { url });
  };

  goBack = () => {
    if (!this.isIOS) return this._emit('hardwareBackPress');
    const page = this.screen.views().findLast(({ viewName }) => viewName === 'RNSScreen');
    this.screen.tell(page, 'topDismissed', { dismissCount: 1 }); // a swipe from the edge
  };

  /** Meanwhile the phone stops the video, and needs the memory of web pages for something else. */
  visitAnotherApplication = () => {
    this.video?.pause();
    const lost = this.isIOS ? 'topContentProcessDidTerminate' : 'topRenderProcessGone';
    for (const view of this.screen.views()) if (view.viewName === 'RNCWebView') this.screen.tell(view, lost);
    const states = this.isIOS ? ['inactive', 'background', 'inactive', 'active'] : ['background', 'active'];
    for (const app_state of states) this._emit('appStateDidChange', { app_state });
  };

  _emit = (event, data) => this.clock.after(0, () => this._callable.RCTDeviceEventEmitter().emit(event, data));

  fetch = async (address, request) => {
    this._requests++;
    try {
      const answer = await fetch(address, request);
      return { status: answer.status, headers: answer.headers, content: await answer.text() };
    } finally {
      this._requests--;
    }
  };

  /** Lets time pass, and waits for the answers to what the application asks meanwhile. */
  async pass(milliseconds) {
    const end = this.clock.now + milliseconds;
    do await new Promise(setImmediate);
    while (this._runNext(end) || this._requests);
    this.clock.now = end;
  }

  _runNext(end) {
    try {
      return this.clock.runNext(end);
    } catch (error) {
      this.errors.push(error.stack);
      return true;
    }
  }
}
