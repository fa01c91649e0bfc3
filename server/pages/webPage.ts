import { html } from 'hono/html';

type Content = ReturnType<typeof html>;

/**
 * A web page as the application shows it. On a phone the application knows the page and hears it through
 * `ReactNativeWebView`. A browser has no such thing: there the page posts everything to the frame around it.
 */
export const webPage = (title: string, content: Content) => html`<!doctype html>
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <title>${title}</title>
  <style>
    body { max-width: 640px; margin: 0 auto; padding: 20px 16px; font: 15px/1.5 sans-serif; color: #252525 }
    h1 { margin: 0 0 12px; font-size: 20px }
    h2 { margin: 20px 0 4px; font-size: 16px }
    p { margin: 0 0 12px }
    img { width: 100%; border-radius: 12px; background: #f6f6fa }
    button, a.button { display: block; box-sizing: border-box; width: 100%; margin: 10px 0; padding: 12px; border: 0; border-radius: 8px; background: #fe2e55; color: #fff; font: inherit; text-align: center; text-decoration: none }
  </style>
  <script>
    const isPhone = 'ReactNativeWebView' in globalThis;
    const post = (message) => (isPhone ? ReactNativeWebView : parent).postMessage(message, '*');
    const ask = (message) => post(JSON.stringify(message));
    if (!isPhone) {
      post({ address: location.href, title: document.title });
      // Pages that the frame keeps in mind would come between the application's own.
      onclick = (event) => {
        const link = event.target.closest('a')?.href;
        if (!link) return;
        event.preventDefault();
        if (link.startsWith('http')) location.replace(link);
        else post({ link });
      };
    }
  </script>
  ${content}`;

/** A button that posts a message to the application. */
export const askButton = (label: string, message: object) =>
  html`<button onclick="${`ask(${JSON.stringify(message)})`}">${label}</button>`;
