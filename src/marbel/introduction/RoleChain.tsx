/*
 * Stacks the roles in the order given and draws a short vertical link above each one but the
 * first, so three roles get two links. Names and texts serve as React keys, so a name may occur
 * once in a chain and a text once in a role.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { lookOf } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ChainRole } from './introductions';

/** The roles that share what a sale brings, from the top down. */
export const RoleChain = ({ roles }: { roles: readonly ChainRole[] }) => (
  <View>
    {roles.map(({ icon, name, texts }, place) => (
      <View key={name}>
        {place > 0 && <View style={styles.link} />}
        <View style={styles.role}>
          <Image source={icon} />
          <View style={styles.texts}>
            <Text style={styles.name}>{I18n.t(name)}</Text>
            {texts.map((text) => (
              <Text key={text} style={styles.text}>
                {I18n.t(text)}
              </Text>
            ))}
          </View>
        </View>
      </View>
    ))}
  </View>
);

const { text, faintText } = lookOf(true);

/**
 * The link's centre lies 31 + 1 = 32 from the left, the middle of an icon 64 wide; icons of
 * another width need another margin.
 */
const styles = StyleSheet.create({
  role: { ...Styles.row, gap: 16 },
  link: { width: 2, height: 20, marginVertical: 4, marginLeft: 31, borderRadius: 1, backgroundColor: '#FFC24B' },
  texts: { flex: 1, gap: 4 },
  name: { ...Styles.size_16, fontWeight: '700', color: text },
  text: { color: faintText },
});
