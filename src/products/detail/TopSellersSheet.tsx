/*
 * Lists the sellers in the order they were given, each with name, TikTok name and follower count.
 * It works on the list handed over when it was opened and loads nothing itself.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { FollowerCount } from '@/ui/display/FollowerCount';
import { PersonRow } from '@/ui/display/PersonRow';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { HotUser } from '../records';

/**
 * The most rows the sheet shows. Of 22 sellers, 20 get a row and the closing note follows. With
 * exactly 20 there is no note.
 */
const SHOWN = 20;

/** The sheet with the best sellers of a product. */
export function TopSellersSheet({ hotUserList }: { hotUserList: HotUser[] }) {
  return (
    <Sheet title={I18n.t('goods.bestSale')}>
      {hotUserList.slice(0, SHOWN).map(({ userHead, userName, tiktokUserName, followers }, index) => (
        <PersonRow
          key={index}
          head={userHead}
          name={userName}
          tiktok={tiktokUserName}
          right={<FollowerCount count={followers} />}
          style={styles.row}
        />
      ))}
      {hotUserList.length > SHOWN && <Text style={styles.end}>{I18n.t('goods.showTopCreators')}</Text>}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 8 },
  end: { ...Styles.size_12, padding: 12, textAlign: 'center', color: Colors.gray_999 },
});
