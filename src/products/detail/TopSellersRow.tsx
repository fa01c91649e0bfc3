/*
 * Shows a row of overlapping faces and opens a sheet with the sellers when tapped. The row has the
 * same height whether the sellers are unknown, none or many, so the page around it doesn't move
 * when they arrive.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Modal } from '@/ui/overlays/Modal';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { HotUser } from '../records';
import { TopSellersSheet } from './TopSellersSheet';

/**
 * Five sellers give five faces. A sixth adds the round with the dots, which stands for all the
 * rest.
 */
const SHOWN = 5;

/** The faces of those who sell the product best. A tap lists them. Until they are known it keeps their place. */
export function TopSellersRow({ hotUserList = [] }: { hotUserList?: HotUser[] }) {
  // The default makes "not known yet" look like "none": the title without faces, and a row that
  // can't be tapped.
  return (
    <UIButton
      style={styles.row}
      disabled={hotUserList.length === 0}
      onPress={() => Modal.show(<TopSellersSheet hotUserList={hotUserList} />)}
    >
      <Text style={styles.title}>{I18n.t('goods.bestSale')}</Text>
      <View style={styles.faces}>
        {hotUserList.slice(0, SHOWN).map(({ userHead }, index) => (
          <Avatar key={index} head={userHead} size={26} style={styles.face} />
        ))}
        {hotUserList.length > SHOWN && (
          <View style={[styles.face, styles.more]}>
            <Image source={require('@/res/my/team/more.png')} style={styles.dots} />
          </View>
        )}
      </View>
    </UIButton>
  );
}

/**
 * Each face moves 13 to the left, half its width of 26, and so covers half of the one before. The
 * padding of 13 on faces makes up for the first one's shift.
 */
const styles = StyleSheet.create({
  row: { ...Styles.between, height: 50, marginTop: 8, paddingHorizontal: 12, backgroundColor: Colors.white },
  title: { fontWeight: '500' },
  faces: { flexDirection: 'row', paddingLeft: 13 },
  face: { marginLeft: -13, borderWidth: 1, borderColor: Colors.white },
  more: { ...Styles.center, width: 26, height: 26, borderRadius: 13, backgroundColor: '#E9ECFE' },
  dots: { width: 16, height: 16, transform: [{ rotate: '90deg' }] },
});
