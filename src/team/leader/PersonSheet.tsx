import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  title: string;
  text?: string;
  person: { userHead: string; userName: string; tiktokUserName: string };
  /** How things stand. */
  children?: ReactNode;
  /** What can be done about the person. */
  foot?: ReactNode;
};

/** Asks or tells something about one person. */
export const PersonSheet = ({ title, text, person, children, foot }: Props) => (
  <Sheet title={title} foot={foot}>
    {text && <Text style={styles.text}>{text}</Text>}
    <View style={styles.person}>
      <Avatar head={person.userHead} size={62} />
      <Text style={styles.name}>{person.userName}</Text>
      {!!person.tiktokUserName && <Text style={styles.tiktok}>@{person.tiktokUserName}</Text>}
    </View>
    {children}
  </Sheet>
);

const styles = StyleSheet.create({
  text: { lineHeight: 20, textAlign: 'center', color: Colors.gray_808080 },
  person: { alignItems: 'center', gap: 4, marginVertical: 20 },
  name: { ...Styles.size_16, marginTop: 4, fontWeight: '500' },
  tiktok: { ...Styles.size_12, color: Colors.gray_808080 },
});
