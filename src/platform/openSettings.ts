import { Linking } from 'react-native';

/** Opens what the phone lets the user decide about this application: permissions above all. */
export const openSettings = () => Linking.openSettings();
