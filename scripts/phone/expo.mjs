import { storeModule } from './store.mjs';

const cache = 'file:///cache';

class EventEmitter {
  _listeners = new Set();
  addListener = (...listener) => {
    this._listeners.add(listener);
    return { remove: () => this._listeners.delete(listener) };
  };
  tell = (event, data) => {
    for (const [name, hear] of this._listeners) if (name === event) hear(data);
  };
  release() {}
}

/** The same for Expo, on which most libraries stand. */
export function expo(phone) {
  const { clock, keychain, files, fetch, follow } = phone;
  class NativeResponse extends EventEmitter {
    get status() {
      return this.answer.status;
    }
    async text() {
      return this.answer.content;
    }
  }
  class NativeRequest extends EventEmitter {
    constructor(response) {
      super();
      this.response = response;
    }
    async start(address, request, body) {
      this.response.answer = await fetch(address, { ...request, body });
    }
    cancel() {}
  }
  class VideoPlayer extends EventEmitter {
    status = 'readyToPlay';
    constructor() {
      super();
      phone.video = this;
    }
    play = () => this._set(true);
    pause = () => this._set(false);
    _set(isPlaying) {
      this.playing = isPlaying;
      clock.after(0, () => this.tell('playingChange', { isPlaying }));
    }
  }

  /** In the gallery lies one picture. */
  const photo = { uri: 'file:///photo.heic', mimeType: 'image/heic', width: 3000, height: 4000, fileSize: 9 };
  class Picture extends EventEmitter {
    resize = ({ width }) => Object.assign(this, { width, height: (width * 4) / 3 });
    renderAsync = async () => this;
    saveAsync = async () => {
      files.add(`${cache}/ImageManipulator/copy.jpg`);
      return { uri: `${cache}/ImageManipulator/copy.jpg`, width: this.width, height: this.height };
    };
  }
  class NativeFile extends EventEmitter {
    size = 9;
    exists = true;
    constructor(uri) {
      super();
      this.uri = uri;
    }
    validatePath() {}
    delete() {
      files.delete(this.uri);
    }
  }
  class FileSystemDirectory extends NativeFile {
    listAsRecords() {
      return [...files].filter((uri) => uri.startsWith(this.uri)).map((uri) => ({ uri }));
    }
  }
  class FileSystemUploadTask extends EventEmitter {
    start = (address, _file, { httpMethod: method, headers }) => fetch(address, { method, headers, body: 'a picture' });
  }

  /** The creator takes the first answer on TikTok's page, which is a yes. It leads back by way of a web page. */
  async function signIn(address) {
    const { content } = await fetch(address);
    const [, answer] = content.match(/<a href="([^"]*)/);
    const { headers } = await fetch(answer.replaceAll('&amp;', '&'), { redirect: 'manual' });
    return headers.get('location');
  }

  const modules = {
    ExpoApplication: { nativeApplicationVersion: '1.0.0' },
    ExpoClipboard: {
      hasStringAsync: async () => phone.clipboard !== '',
      setStringAsync: async (text) => {
        phone.clipboard = text;
      },
      // An iPhone asks the user first.
      getStringAsync: () => new Promise((resolve) => clock.after(3000, () => resolve(phone.clipboard))),
    },
    ExpoCrypto: {
      getRandomValues: (bytes) => crypto.getRandomValues(bytes),
      randomUUID: () => crypto.randomUUID(),
    },
    ExpoCryptoAES: { EncryptionKey: EventEmitter, SealedData: EventEmitter },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoIap: storeModule(phone),
    ExpoImage: {},
    ExpoImageManipulator: { Context: EventEmitter, Image: EventEmitter, manipulate: () => new Picture() },
    ExponentImagePicker: {
      requestCameraPermissionsAsync: async () => ({ granted: true }),
      requestMediaLibraryPermissionsAsync: async () => ({ granted: true, accessPrivileges: 'limited' }),
      launchImageLibraryAsync: async () => ({ canceled: false, assets: [photo] }),
      // Nobody is there any more to hear of the picture: see `restart`.
      launchCameraAsync: () => new Promise(() => files.add(`${cache}/ImagePicker/shot.jpeg`)),
    },
    ExpoMediaLibraryNext: { Asset: EventEmitter, Album: EventEmitter, Query: EventEmitter },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key) => keychain.get(key) ?? null,
      setValueWithKeyAsync: async (value, key) => void keychain.set(key, value),
      deleteValueWithKeyAsync: async (key) => void keychain.delete(key),
    },
    ExpoSplashScreen: { preventAutoHideAsync: async () => true, hide() {} },
    ExpoUpdates: { isEnabled: false, isEmbeddedLaunch: true },
    ExpoVideo: { VideoPlayer },
    ExpoWebBrowser: {
      // On iOS it gives the address that the page returned to; on Android that comes as a link.
      openAuthSessionAsync: async (address) => ({ type: 'success', url: await signIn(address) }),
      openBrowserAsync: async (address) => {
        follow(await signIn(address));
        return { type: 'opened' };
      },
    },
    FileSystem: { cacheDirectory: cache, FileSystemFile: NativeFile, FileSystemDirectory, FileSystemUploadTask },
  };
  return {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject: EventEmitter,
    SharedRef: EventEmitter,
    modules: Object.fromEntries(
      Object.entries(modules).map(([name, parts]) => [name, Object.assign(new EventEmitter(), parts)]),
    ),
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };
}
