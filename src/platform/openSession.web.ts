/**
 * Shows a sign-in page over the application. A browser can't return to an address of ours,
 * so the page posts it instead; nothing when the user leaves.
 */
export function openSession(address: string, _returnAddress: string) {
  const frame = document.createElement('iframe');
  frame.src = address;
  frame.style.cssText = 'position: fixed; inset: 0; width: 100%; height: 100%; border: 0; background: #fff';
  document.body.append(frame);

  return new Promise<string | undefined>((resolve) => {
    addEventListener('message', function hear({ source, data }) {
      if (source !== frame.contentWindow) return;
      removeEventListener('message', hear);
      frame.remove();
      resolve(data || undefined);
    });
  });
}
