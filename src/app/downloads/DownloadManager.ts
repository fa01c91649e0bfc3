import { makeAutoObservable } from 'mobx';
import { I18n } from '@/app/I18n';
import { secureAddress } from '@/app/tools/webAddress';
import { download } from '@/platform/download';
import { gallery } from '@/platform/gallery';
import { openSettings } from '@/platform/openSettings';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Toast } from '@/ui/overlays/Toast';
import { fileName } from './fileName';

export enum DownloadStatus {
  /** Never asked for, or the gallery didn't take it. */
  DOWNLOAD_NULL,
  DOWNLOAD_PROGRESS,
  DOWNLOAD_FINISH,
  DOWNLOAD_ERROR,
}

const { DOWNLOAD_NULL, DOWNLOAD_PROGRESS, DOWNLOAD_FINISH, DOWNLOAD_ERROR } = DownloadStatus;

/** Saves pictures and videos to the gallery. Every page that shows one sees how far it is: by its address. */
class DownloadStore {
  private downloads = new Map<string, { status: DownloadStatus; progress: number }>();
  private running = new Map<string, Promise<boolean>>();

  constructor() {
    makeAutoObservable<this, 'running'>(this, { running: false });
  }

  checkStatus(url: string) {
    return this.downloads.get(url)?.status ?? DOWNLOAD_NULL;
  }

  /** From 0 to 1. */
  checkProgress(url: string) {
    return this.downloads.get(url)?.progress ?? 0;
  }

  /** Whether the file has arrived in the gallery. If not, the user knows why. Whoever asks meanwhile waits for the same. */
  downloadUrl(url: string) {
    const running = this.running.get(url) ?? this.download(url).finally(() => this.running.delete(url));
    this.running.set(url, running);
    return running;
  }

  private async download(url: string) {
    this.set(url, DOWNLOAD_PROGRESS);
    // In whole percents, so that pages aren't drawn again for every piece that arrives.
    const status = await save(url, (fraction) => this.set(url, DOWNLOAD_PROGRESS, Math.round(fraction * 100) / 100));
    this.set(url, status, status === DOWNLOAD_FINISH ? 1 : 0);
    return status === DOWNLOAD_FINISH;
  }

  /** Forgets what is finished or has failed. What is still running stays in sight. */
  clearData() {
    for (const [url, { status }] of this.downloads) if (status !== DOWNLOAD_PROGRESS) this.downloads.delete(url);
  }

  private set(url: string, status: DownloadStatus, progress = 0) {
    this.downloads.set(url, { status, progress });
  }
}

export const DownloadManager = new DownloadStore();

async function save(url: string, onProgress: (fraction: number) => void) {
  if (!(await gallery.isOpen())) {
    const button = { title: I18n.t('component.turnOn'), onPress: openSettings };
    showAlert({ title: I18n.t('component.photoPermission'), buttons: [button] });
    return DOWNLOAD_NULL;
  }
  const file = await download(secureAddress(url), fileName(url), onProgress).catch(() => undefined);
  const isAdded = await (file && gallery.add(file))?.then(
    () => true,
    () => false, // the phone's own failure
  );
  file?.remove();
  if (isAdded) return DOWNLOAD_FINISH;
  Toast.info(I18n.t('component.downloadFailed'));
  return file ? DOWNLOAD_NULL : DOWNLOAD_ERROR;
}
