import { asList } from '@/app/tools/untrusted';

/** What servers write for something that a record lacks. */
const NOTHING: unknown[] = [null, 'null', '[]'];

/**
 * Only what is undefined gets the defaults that the code gives it. A null among a list's items is none. What is called a
 * list is one: no page has to expect anything else.
 */
export function withoutNulls<Value>(value: Value): Value;
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(withoutNulls);
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).map(([name, field]) => [name, isList(name) ? asList(field) : field]);
  return Object.fromEntries(
    fields
      .filter(([, field]) => !NOTHING.includes(field))
      .map(([name, field]) => [name, name === 'placeholderStrList' ? inPlace(field) : withoutNulls(field)]),
  );
}

const isList = (name: string) => /list\d?$/i.test(name);

/** These are filled into a text, each at its own place. */
const inPlace = (values: unknown[]) => values.map((value) => value ?? '');
