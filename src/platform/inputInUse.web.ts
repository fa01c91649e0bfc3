import type { HostInstance } from 'react-native';

/** The input that is being typed into, if any. */
export const inputInUse = () => document.querySelector(':is(input, textarea):focus') as unknown as HostInstance | null;
