import { Linking } from 'react-native';

/** Hands an address to the phone, which opens it in a browser or another application. Rejects when none can. */
export async function openAddress(address: string) {
  await Linking.openURL(address);
}
