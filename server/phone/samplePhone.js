// Runs in the page before the application does, and plays the phone for it: `src/platform/samplePhone.ts`.
{
  const listeners = new Set();

  globalThis.samplePhone = {
    ...globalThis.samplePhone,

    async open(link) {
      const { ok } = await fetch('/_control/open', { method: 'POST', body: link });
      if (!ok) throw new Error(`No app for ${link}`);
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

    onLink(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },

    /** For the control page and the journeys. */
    handOver(link) {
      for (const listener of listeners) listener(link);
    },
  };

  // On a wide window the phone lies in a frame, beside the controls. Scripted browsers get the application alone.
  if (top === self && innerWidth >= 500 && !navigator.webdriver) location.replace(`/_control${location.search}`);
}
