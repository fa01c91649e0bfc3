/** Not every browser has a share sheet. */
export async function shareText(text: string, title: string) {
  await navigator.share?.({ text, title });
}
