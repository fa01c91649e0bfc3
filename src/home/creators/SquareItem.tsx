import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { formatFansNum } from '@/app/tools/counts';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { SquareCreator } from '../records';
import { SquareProductItem } from './SquareProductItem';
import { roughCount, roughRevenue } from './salesTexts';

/** A creator of the ranking, with roughly what they sell, and their best products. */
export const SquareItem = memo(function SquareItem({ creator }: { creator: SquareCreator }) {
  const { categoryList = [], salesGoodsList = [], salesQuantity, salesGmv } = creator;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Avatar head={creator.userHead} size={48} />
        <View style={styles.names}>
          <Text style={styles.name} numberOfLines={1}>
            {creator.userName}
          </Text>
          <Text style={styles.grey} numberOfLines={1}>
            @{creator.tiktokUserName}
          </Text>
        </View>
        <View style={styles.followers}>
          <Text style={styles.grey}>{I18n.t('follower')}</Text>
          <Text style={styles.name}>{formatFansNum(creator.followers)}</Text>
        </View>
      </View>
      <View style={styles.details}>
        {creator.introduce ? <Text style={styles.introduce}>{creator.introduce}</Text> : null}
        {categoryList.length > 0 && (
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tags}>
            {categoryList.map(({ categoryName }) => (
              <Text key={categoryName} style={styles.tag}>
                {categoryName}
              </Text>
            ))}
          </ScrollView>
        )}
        <View style={styles.row}>
          {renderFigure('Terjual', roughCount(salesQuantity))}
          {renderFigure('GMV', roughRevenue(salesGmv))}
        </View>
      </View>
      {salesGoodsList.length > 0 && (
        <View style={styles.products}>
          {salesGoodsList.map((product) => (
            <SquareProductItem key={product.id} item={product} />
          ))}
        </View>
      )}
    </View>
  );
});

/** These titles are the same in all languages. */
const renderFigure = (title: 'Terjual' | 'GMV', value: string) => (
  <View style={styles.figure}>
    <Text style={styles.grey}>{title}</Text>
    <Text style={styles.name}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 8, marginBottom: 8, padding: 16, backgroundColor: Colors.white },
  row: { ...Styles.row, gap: 10 },
  names: { flex: 1, gap: 4 },
  name: { fontWeight: '500' },
  grey: { ...Styles.size_12, color: Colors.gray_808080 },
  followers: { alignItems: 'flex-end', gap: 4 },
  details: { gap: 8, marginLeft: 58 },
  introduce: { ...Styles.size_12, color: Colors.gray_666 },
  tags: { gap: 6 },
  tag: {
    ...Styles.size_10,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 2,
    color: '#5B6B8C',
    backgroundColor: '#EEF2F8',
  },
  figure: { flex: 1, gap: 2 },
  products: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 10,
    padding: 12,
    borderRadius: 4,
    backgroundColor: Colors.gray_F7F7F7,
  },
});
