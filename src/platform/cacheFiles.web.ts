import AsyncStorage from '@react-native-async-storage/async-storage';

/** A browser has no files of ours: its store keeps them. */
export const cacheFiles = {
  read: (name: string) => AsyncStorage.getItem(name),
  write: (name: string, text: string) => AsyncStorage.setItem(name, text),
};
