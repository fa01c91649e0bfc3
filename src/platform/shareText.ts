import { Share } from 'react-native';

/** Opens the share sheet. The title heads a mail or a preview. */
export async function shareText(text: string, title: string) {
  await Share.share({ message: text, title }, { subject: title, dialogTitle: title });
}
