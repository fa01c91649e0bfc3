/** What comes of some work, or `late` when it takes longer than that, in milliseconds. */
export function inTime<Result, Late>(work: Promise<Result>, limit: number, late: Late) {
  let timer: ReturnType<typeof setTimeout>;
  const tooLong = new Promise<Late>((resolve) => {
    timer = setTimeout(resolve, limit, late);
  });
  return Promise.race([work, tooLong]).finally(() => clearTimeout(timer));
}
