/**
 * Shows a sign-in page over the application. A browser can't return to an address of ours,
 * so the sample server's page posts the link instead.
 */
export function openSession(address: string, _returnAddress: string) {
  const frame = document.createElement('iframe');
  frame.src = address;
  frame.style.cssText = 'position: fixed; inset: 0; width: 100%; height: 100%; border: 0; background: #fff';
  document.body.append(frame);

  return new Promise<string | undefined>((resolve) => {
    addEventListener('message', function hear({ source, data }) {
      if (source !== frame.contentWindow || !data?.link) return;
      removeEventListener('message', hear);
      frame.remove();
      window.focus(); // the frame had it, and without it nothing is written to the clipboard
      resolve(data.link);
    });
  });
}
