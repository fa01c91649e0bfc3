const TIME_LIMIT = 20000;

/** Why there is nothing to read: the HTTP status of an error, else -1. */
export class NoAnswer extends Error {
  constructor(
    readonly status: number,
    readonly isLate = false,
  ) {
    super(isLate ? 'No answer in time' : `No usable answer, status ${status}`);
  }
}

/** What a server answers with success, within the time limit. Everything else rejects with `NoAnswer`. */
export async function fetchJson(address: string, request?: RequestInit) {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), TIME_LIMIT);
  let status = -1;
  try {
    const response = await fetch(address, { ...request, signal: abort.signal });
    if (!response.ok) status = response.status;
    if (response.status === 200) return await response.json();
  } catch {
    // a lost connection, or an answer that is no JSON
  } finally {
    clearTimeout(timer);
  }
  throw new NoAnswer(status, abort.signal.aborted);
}
