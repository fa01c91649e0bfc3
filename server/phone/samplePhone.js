// Runs in the page before the application does, and plays the phone for it: `src/platform/samplePhone.ts`.
{
  const listeners = new Set();
  const returnListeners = new Set();

  /** TikTok's app takes the place of the application, with a way back in the phone's top bar. */
  function openTikTok(profile) {
    const query = new URLSearchParams({ as: localStorage.getItem('token') ?? '', profile });
    const app = document.createElement('dialog');
    app.style =
      'box-sizing: border-box; width: 100%; max-width: none; height: 100%; max-height: none; padding: 0; border: 0; font: 15px sans-serif';
    app.innerHTML = `
      <div style="display: flex; flex-direction: column; height: 100%">
        <button style="align-self: start; min-height: 44px; padding: 0 16px; border: 0; background: none; font: inherit">◂ Vantaro</button>
        <iframe title="TikTok" src="${samplePhone.hosts.tiktok}/app?${query}" style="flex: 1; border: 0"></iframe>
      </div>`;
    app.querySelector('button').onclick = () => app.close();
    app.onkeydown = (event) => event.stopPropagation(); // Escape goes back to the application, and not further
    app.onclose = () => {
      app.remove();
      for (const listener of returnListeners) listener();
    };
    document.body.append(app);
    app.showModal();
  }

  globalThis.samplePhone = {
    ...globalThis.samplePhone,

    async open(link) {
      const { ok } = await fetch('/_control/open', { method: 'POST', body: link });
      if (!ok) throw new Error(`No app for ${link}`);
      const place = /^(tiktok:\/\/$|snssdk1233:\/\/user\/profile\/)(.*)/.exec(link);
      if (place) openTikTok(decodeURIComponent(place[2]));
    },

    async share(text) {
      await fetch('/_control/share', { method: 'POST', body: text });
    },

    async mayUseGallery() {
      const answer = await fetch('/_control/gallery');
      return answer.json();
    },

    async save(name) {
      await fetch('/_control/save', { method: 'POST', body: name });
    },

    async buy(productId, mark) {
      const answer = await fetch('/_control/buy', { method: 'POST', body: JSON.stringify({ productId, mark }) });
      return answer.text();
    },

    async findPurchases() {
      const answer = await fetch('/_control/purchases');
      return answer.json();
    },

    async finishPurchase(token) {
      await fetch('/_control/finishPurchase', { method: 'POST', body: token });
    },

    onLink(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },

    onReturn(listener) {
      returnListeners.add(listener);
      return () => returnListeners.delete(listener);
    },

    /** For the control page and the journeys. */
    handOver(link) {
      for (const listener of listeners) listener(link);
    },
  };

  // On a wide window the phone lies in a frame, beside the controls. Scripted browsers get the application alone.
  if (top === self && innerWidth >= 500 && !navigator.webdriver) location.replace(`/_control${location.search}`);
}
