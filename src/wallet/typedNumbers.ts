// What the fields for numbers take of what is typed or pasted. What can't be meant empties them: nothing is cut in silence.

/** An amount. What counts of it says `wholeNumber`. */
export const typedAmount = (typed: string) => (/^(0|[1-9][\d.]*)$/.test(typed) ? typed : '');

/** An account's number, which can begin with zeros and be longer than any number that can be counted with. */
export const typedAccountNumber = (typed: string) => typed.match(/^(\d*)\.?$/)?.[1] ?? '';
