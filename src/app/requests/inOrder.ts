type Call<Answer> = { resolve: (answer: Answer) => void; reject: (failure: unknown) => void; hasFailed: boolean };

/**
 * The same question, which may be asked again before it is answered. A new answer counts for all who have asked before, and
 * no older one comes after it. A failure counts once no later call can be answered either.
 *
 * Where each call asks for something else, such as another tab, it is `onlyLatest`.
 */
export function inOrder<Answer>(ask: () => Promise<Answer>) {
  const calls: Call<Answer>[] = [];
  return () =>
    new Promise<Answer>((resolve, reject) => {
      const call = { resolve, reject, hasFailed: false };
      calls.push(call);
      ask().then(
        (answer) => {
          for (const { resolve } of calls.splice(0, calls.indexOf(call) + 1)) resolve(answer);
        },
        (failure) => {
          call.hasFailed = true;
          while (calls.at(-1)?.hasFailed) calls.pop()?.reject(failure);
        },
      );
    });
}
