/*
 * Draws one creator of the ranking as a card: who they are, their introduction and categories, two
 * rounded sales figures, and a block of products. The exact sales numbers go through roughCount
 * and roughRevenue and are not shown as they are. Being memoised, the card is drawn again when it
 * gets another creator object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ifKnown } from '@/app/tools/texts';
import { Colors } from '@/ui/Colors';
import { FollowerCount } from '@/ui/display/FollowerCount';
import { PersonRow } from '@/ui/display/PersonRow';
import { TagView } from '@/ui/display/TagView';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { SquareCreator } from '../records';
import { SquareProductItem } from './SquareProductItem';
import { roughCount, roughRevenue } from './salesTexts';

/** A creator of the ranking, with roughly what they sell, and their best products. */
export const SquareItem = memo(function SquareItem({ creator }: { creator: SquareCreator }) {
  // The defaults stand in for lists that are undefined, not for null, which map and length below
  // could not take. An empty product list hides the whole grey block, padding included. TagView is
  // keyed by the TikTok name, so it starts afresh if the card is given to another creator.
  const { categoryList = [], salesGoodsList = [], salesQuantity, salesGmv } = creator;
  return (
    <View style={styles.card}>
      <PersonRow
        head={creator.userHead}
        name={creator.userName}
        tiktok={creator.tiktokUserName}
        right={<FollowerCount count={creator.followers} />}
      />
      <View style={styles.details}>
        {creator.introduce ? <Text style={styles.introduce}>{creator.introduce}</Text> : null}
        <TagView key={creator.tiktokUserName} tags={categoryList.map(({ categoryName }) => categoryName)} />
        <View style={styles.figures}>
          {renderFigure('Terjual', ifKnown(salesQuantity, roughCount))}
          {renderFigure('GMV', ifKnown(salesGmv, roughRevenue))}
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
  <View collapsable={false} style={styles.figure}>
    <Text style={styles.grey}>{title}</Text>
    <Text style={styles.name}>{value}</Text>
  </View>
);

/**
 * The details are set in by 58 while the products use the card's full width. Both figures have
 * flex 1, so they share the row equally however long their values are.
 */
const styles = StyleSheet.create({
  card: { ...Styles.card, marginTop: 8, marginHorizontal: 12 },
  name: { fontWeight: '500' },
  grey: { ...Styles.size_12, color: Colors.gray_808080 },
  details: { gap: 8, marginLeft: 58 },
  introduce: { ...Styles.size_12, color: Colors.gray_666 },
  figures: { flexDirection: 'row', gap: 10 },
  figure: { flex: 1, gap: 2 },
  products: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 10,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colors.gray_F7F7F7,
  },
});
