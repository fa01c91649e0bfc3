import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { formatFansNum } from '@/app/tools/counts';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { HotUser } from '../records';

const SHOWN = 20;

/** The sheet with the best sellers of a product. */
export function TopSellersSheet({ hotUserList }: { hotUserList: HotUser[] }) {
  return (
    <Sheet title={I18n.t('goods.bestSale')}>
      {hotUserList.slice(0, SHOWN).map(({ userHead, userName, tiktokUserName, followers }, index) => (
        <View key={index} style={styles.row}>
          <Avatar head={userHead} />
          <View style={styles.names}>
            <Text numberOfLines={1}>{userName}</Text>
            <Text style={styles.note} numberOfLines={1}>
              @{tiktokUserName}
            </Text>
          </View>
          <View style={styles.followers}>
            <Text>{formatFansNum(followers)}</Text>
            <Text style={styles.note}>{I18n.t('follower')}</Text>
          </View>
        </View>
      ))}
      {hotUserList.length > SHOWN && <Text style={styles.end}>{I18n.t('goods.showTopCreators')}</Text>}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 10, paddingVertical: 8 },
  names: { flex: 1, gap: 4 },
  followers: { alignItems: 'flex-end', gap: 4 },
  note: { ...Styles.size_12, color: Colors.gray_999 },
  end: { ...Styles.size_12, padding: 12, textAlign: 'center', color: Colors.gray_999 },
});
