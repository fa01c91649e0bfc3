import { asList } from '@/app/tools/untrusted';

/** What servers write for something that a record lacks. */
const NOTHING: unknown[] = [null, 'null', '[]'];

/** Only what is undefined gets the defaults that the code gives it. A null among a list's items is none. */
export function withoutNulls<Value>(value: Value): Value;
export function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(withoutNulls);
  if (typeof value !== 'object' || value === null) return value;
  const fields = Object.entries(value).filter(([, field]) => !NOTHING.includes(field));
  return Object.fromEntries(
    fields.map(([name, field]) => [name, name === 'placeholderStrList' ? inPlace(field) : withoutNulls(field)]),
  );
}

/** These are filled into a text, each at its own place. */
const inPlace = (values: unknown[]) => asList(values).map((value) => value ?? '');
