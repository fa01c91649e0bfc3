/*
 * Builds a sheet around one person, or two with an arrow between them when a successor is given.
 * Whatever is specific to an occasion comes from the caller: `children` go below the portraits,
 * and `foot` is passed to the sheet.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * Only these three fields are needed, so a fuller record such as the leader's can be passed as it
 * is.
 */
type Person = { userHead: string; userName: string; tiktokUserName: string };

type Props = {
  title: string;
  text?: string;
  person: Person;
  /** Who takes the person's place. Waits for the page on which members change their leader. */
  successor?: Person;
  /** How things stand. */
  children?: ReactNode;
  /** What can be done about the person. */
  foot?: ReactNode;
};

/** Asks or tells something about one person. */
export const PersonSheet = ({ title, text, person, successor, children, foot }: Props) => (
  <Sheet title={title} foot={foot}>
    {text && <Text style={styles.text}>{text}</Text>}
    <View style={styles.people}>
      <Portrait person={person} />
      {successor && <Image source={require('@/res/my/my_route_button.png')} />}
      {successor && <Portrait person={successor} />}
    </View>
    {children}
  </Sheet>
);

/**
 * An empty handle drops the whole line, so no lone '@' appears.
 */
const Portrait = ({ person: { userHead, userName, tiktokUserName } }: { person: Person }) => (
  <View style={styles.person}>
    <Avatar head={userHead} size={62} />
    <Text style={styles.name}>{userName}</Text>
    {!!tiktokUserName && <Text style={styles.tiktok}>@{tiktokUserName}</Text>}
  </View>
);

/**
 * `flex: 1` gives two portraits equal widths with the arrow in the middle; a single one takes the
 * whole row and stays centred.
 */
const styles = StyleSheet.create({
  text: { lineHeight: 20, textAlign: 'center', color: Colors.gray_808080 },
  people: { ...Styles.row, gap: 8, marginVertical: 20 },
  person: { flex: 1, alignItems: 'center', gap: 4 },
  name: { ...Styles.size_16, marginTop: 4, fontWeight: '500', textAlign: 'center' },
  tiktok: { ...Styles.size_12, textAlign: 'center', color: Colors.gray_808080 },
});
