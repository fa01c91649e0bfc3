/*
 * Checks `mediaExtension` with the beginnings of real files and with short made-up ones, down to
 * no bytes at all.
 */
import { readFileSync } from 'node:fs';
import { mediaExtension, SIGN_LENGTH } from './mediaExtension';

/**
 * Cut as the downloads cut it, so a longer sign would fail here.
 */
const inFile = (file: string) => readFileSync(file).subarray(0, SIGN_LENGTH);

test.each([
  ['a photo', inFile('server/content/videos/add-product.jpg'), '.jpg'],
  ['a video', inFile('server/content/videos/add-product.mp4'), '.mp4'],
  ['a drawing', inFile('src/res/app/icon.png'), '.png'],
  ['an iPhone’s video', Buffer.from('\0\0\0\x14ftypqt  '), '.mov'],
  ['a web page', Buffer.from('<!doctype html>'), ''],
  ['an empty file', Buffer.from(''), ''],
])('%s', (_, beginning, extension) => expect(mediaExtension(beginning)).toBe(extension));
