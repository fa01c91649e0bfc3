import { Platform, type ViewStyle } from 'react-native';

/** A gradient as a style, in the words of CSS: a view of its own would first have to measure itself. */
export const gradient = (image: string): ViewStyle =>
  Platform.select<object>({ web: { backgroundImage: image }, default: { experimental_backgroundImage: image } });
