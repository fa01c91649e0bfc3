import { nativeApplicationVersion } from 'expo-application';

/** The version of the application that the store installed. */
export const installedVersion = nativeApplicationVersion ?? '';
