/*
 * Streams the answer through a byte counter into a blob and hands that out under an object URL.
 * The blob's first bytes, not the address, decide which extension the name gets.
 */
import type { LocalFile } from './LocalFile';
import { mediaExtension, SIGN_LENGTH } from './mediaExtension';

/** Downloads into the browser's memory. */
export async function download(
  address: string,
  name: string,
  onProgress: (fraction: number) => void,
): Promise<LocalFile> {
  const answer = await fetch(address);
  if (!answer.ok || !answer.body) throw new Error(`Status ${answer.status}`);

  // 0 without the header, and then no progress is reported. With 1000, the first 250 bytes give
  // 0.25.
  const size = Number(answer.headers.get('content-length'));
  let received = 0;
  const counter = new TransformStream<Uint8Array, Uint8Array>({
    transform(chunk, controller) {
      received += chunk.length;
      if (size) onProgress(received / size);
      controller.enqueue(chunk);
    },
  });
  // The headers go along so that the blob takes its type from them.
  const content = await new Response(answer.body.pipeThrough(counter), { headers: answer.headers }).blob();

  const uri = URL.createObjectURL(content);
  // Late, because the browser may still be copying it.
  const remove = () => setTimeout(() => URL.revokeObjectURL(uri), 60_000);
  const beginning = await content.slice(0, SIGN_LENGTH).arrayBuffer();
  return { uri, name: name + mediaExtension(new Uint8Array(beginning)), remove };
}
