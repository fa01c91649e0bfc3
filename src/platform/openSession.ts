import { openAuthSessionAsync } from 'expo-web-browser';

/** Shows a sign-in page in the phone's browser. Gives the address that it returned to, or nothing when the user left. */
export async function openSession(address: string, returnAddress: string) {
  const result = await openAuthSessionAsync(address, returnAddress);
  return result.type === 'success' ? result.url : undefined;
}
