/*
 * Keeps uploaded files in memory, in the order of their arrival, and serves them by number.
 */
import { Hono } from 'hono';
import { answer, Refusal } from '../answer';
import { type Api, signedIn } from '../session';

/** The store for the pictures that creators send. */
export function uploads() {
  const pictures: File[] = [];
  return new Hono<Api>()
    .post('/upload', async (c) => {
      signedIn(c);
      const { file } = await c.req.parseBody();
      if (!(file instanceof File)) throw new Refusal(400, 'There is no file');
      // push gives the new length, so numbering starts at 1: the first file gets /upload/1 and is
      // read from index 0. A number without a file is answered as not found.
      return answer(c, { url: `${c.req.url}/${pictures.push(file)}` });
    })
    .get('/upload/:number', async (c) => {
      const picture = pictures[Number(c.req.param('number')) - 1];
      return picture ? c.body(await picture.arrayBuffer(), 200, { 'content-type': 'image/jpeg' }) : c.notFound();
    });
}
