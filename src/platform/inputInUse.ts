import { TextInput } from 'react-native';

/** The input that is being typed into, if any. */
export const inputInUse = () => TextInput.State.currentlyFocusedInput();
