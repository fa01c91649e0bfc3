import { requestCameraPermissionsAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { Platform } from 'react-native';

/**
 * Whether camera and gallery may be used. The first time, this asks the user; on iOS some chosen pictures are enough.
 * Android's own gallery needs no permission, and an iPhone's camera asks for the microphone by itself.
 */
export async function mayChooseMedia() {
  const { granted } = await requestCameraPermissionsAsync();
  return granted && (Platform.OS !== 'ios' || (await requestMediaLibraryPermissionsAsync()).granted);
}
