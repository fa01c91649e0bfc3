let count = 0;

/** What must get to the server as a whole: the application doesn't restart meanwhile. */
export const beingSent = {
  during<Answer>(request: Promise<Answer>) {
    count++;
    return request.finally(() => {
      count--;
    });
  },
  isAnything: () => count > 0,
};
