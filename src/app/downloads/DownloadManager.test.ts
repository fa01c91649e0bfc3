/*
 * Checks both ways into the gallery, the `DownloadManager` with its status and toasts and the
 * silent `saveToGallery`, with the download and the gallery mocked. The store, the toast and the
 * overlay outlive a test, so they are emptied after each one.
 */
import { download } from '@/platform/download';
import { gallery } from '@/platform/gallery';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import { DownloadManager, DownloadStatus } from './DownloadManager';
import { hash } from './fileName';
import { saveToGallery } from './saveToGallery';

jest.mock('@/platform/download', () => ({ download: jest.fn() }));
jest.mock('@/platform/gallery', () => ({ gallery: { isOpen: jest.fn(), add: jest.fn() } }));

jest.useFakeTimers(); // the toasts'

/**
 * Stands for the removal of the downloaded file; its count shows whether the file was cleaned up,
 * also after a failure.
 */
const remove = jest.fn();

beforeEach(() => {
  jest.mocked(download).mockResolvedValue({ uri: 'file:///1.mp4', name: '1.mp4', remove });
  jest.mocked(gallery.isOpen).mockResolvedValue(true);
  jest.mocked(gallery.add).mockResolvedValue();
});

afterEach(() => {
  DownloadManager.clearData();
  Toast.closeToast();
  PageOverlay.hideNoAnimated();
  remove.mockClear();
});

test('shows how far a file is, also after the others were forgotten, until the gallery has it', async () => {
  // Both get their real work when the mocked download is called; until then they do nothing.
  let report = (_: number) => {};
  let arrive = () => {};
  jest.mocked(download).mockImplementation((_, name, onProgress) => {
    report = onProgress;
    return new Promise((resolve) => {
      arrive = () => resolve({ uri: '', name, remove });
    });
  });
  const saved = DownloadManager.downloadUrl('a');
  // The download starts only after the question for permission is answered, one turn later.
  // Without this wait `report` would still be the empty function.
  await Promise.resolve();
  // 50.4 percent is rounded to 50, hence the 0.5 below.
  report(0.504);
  DownloadManager.clearData();
  expect([DownloadManager.checkStatus('a'), DownloadManager.checkProgress('a')]).toEqual([1, 0.5]);
  // The first download is still running, so this call gets its promise; `remove` is therefore
  // called once, not twice.
  const savedAgain = DownloadManager.downloadUrl('a');

  arrive();
  expect(await Promise.all([saved, savedAgain])).toEqual([true, true]);
  expect([DownloadManager.checkStatus('a'), DownloadManager.checkProgress('a')]).toEqual([2, 1]);
  expect(remove).toHaveBeenCalledTimes(1);
});

test('a failed download can be told from a full gallery, and both say so', async () => {
  // Only this one call fails; the next download succeeds again, as `beforeEach` has set it.
  jest.mocked(download).mockRejectedValueOnce(new Error('Status 404'));
  expect(await DownloadManager.downloadUrl('a')).toBe(false);
  expect(DownloadManager.checkStatus('a')).toBe(DownloadStatus.DOWNLOAD_ERROR);
  expect(Toast.text).not.toBe('');

  Toast.closeToast();
  jest.mocked(gallery.add).mockRejectedValueOnce(new Error());
  await DownloadManager.downloadUrl('a');
  expect(DownloadManager.checkStatus('a')).toBe(DownloadStatus.DOWNLOAD_NULL);
  expect(Toast.text).not.toBe('');
  // The failed download left no file to remove, so the one call belongs to the file that the
  // gallery refused.
  expect(remove).toHaveBeenCalledTimes(1);
});

test('without permission nothing is downloaded, and the user learns where to give it', async () => {
  // Calls from the tests before would count otherwise: `beforeEach` sets the result anew but keeps
  // the calls.
  jest.mocked(download).mockClear();
  jest.mocked(gallery.isOpen).mockResolvedValue(false);
  await DownloadManager.downloadUrl('a');
  expect(download).not.toHaveBeenCalled();
  expect(DownloadManager.checkStatus('a')).toBe(DownloadStatus.DOWNLOAD_NULL);
  expect(PageOverlay.element).not.toBeNull();
});

test('a single file is saved without a word, and fails with the reason', async () => {
  await saveToGallery('https://files/1.mp4');
  expect(gallery.add).toHaveBeenLastCalledWith(expect.objectContaining({ uri: 'file:///1.mp4' }));
  expect(remove).toHaveBeenCalledTimes(1);

  jest.mocked(download).mockClear();
  await saveToGallery('file:///photo.jpg');
  expect(gallery.add).toHaveBeenLastCalledWith(expect.objectContaining({ uri: 'file:///photo.jpg' }));
  expect(download).not.toHaveBeenCalled();

  jest.mocked(gallery.add).mockRejectedValueOnce(new Error('Full'));
  await expect(saveToGallery('https://files/1.mp4')).rejects.toThrow('Full');
  // One removal for the first file and one for the refused file; the photo of the phone adds none.
  expect(remove).toHaveBeenCalledTimes(2);
  expect(Toast.text).toBe('');
});

// The empty text leaves the starting number 5381, written in base 64 with the lowest digit first:
// 5, 20, 1, which are F, U and B.
test.each([
  ['abc', 'LUGiL'],
  ['', 'FUB'],
])('the hash of "%s"', (text, letters) => expect(hash(text)).toBe(letters));
