const TIME_LIMIT = 20000;

/** What a server answers with success, within the time limit. Everything else rejects. */
export async function fetchJson(address: string, request?: RequestInit) {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIME_LIMIT);
  try {
    const response = await fetch(address, { ...request, signal: abort.signal });
    if (!response.ok) throw new Error(`Status ${response.status}`);
    return await response.json();
  } finally {
    clearTimeout(timer);
  }
}
