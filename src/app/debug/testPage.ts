/** A web page that shows what the application posts, and posts what is typed to the application. */
export const testPage = `<!doctype html>
<meta name="viewport" content="width=device-width" />
<style>
  body { font: 16px sans-serif; padding: 20px }
  input, button { font: inherit; padding: 8px }
</style>
<p>Received: <b id="received"></b></p>
<input id="text" value="hello" /> <button onclick="deliverCode(text.value)">Send</button>
<script>
  const deliverCode = (text) => (window.ReactNativeWebView ?? parent).postMessage(text, '*');
  const show = ({ data }) => { received.textContent = data };
  addEventListener('message', show);
  document.addEventListener('message', show); // Android
</script>`;
