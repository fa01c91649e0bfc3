/*
 * Stacks the sections of a product's page from one record, and leaves out those that have nothing
 * to show. The record may first be the short one from a card and later the full one, so sections
 * appear as their lists arrive. The top sellers and the brokerage rate come as props of their own,
 * beside the record. Nothing is fetched here.
 */
import { memo } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { SectionCard } from '@/ui/SectionCard';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ProductMaterialView } from '../material/ProductMaterialView';
import type { BrokerageRate, GoodsInfo, HotUser } from '../records';
import { AffiliateStepsView } from './AffiliateStepsView';
import { CaseVideoItem } from './CaseVideoItem';
import { CashBackView } from './CashBackView';
import { HotTagsView } from './HotTagsView';
import { ProductBanner } from './ProductBanner';
import { ProductDescView } from './ProductDescView';
import { ProductTitle } from './ProductTitle';
import { RoleCommissionCards } from './RoleCommissionCards';
import { TopSellersRow } from './TopSellersRow';

/**
 * The component is wrapped in memo, so the page can render again without redrawing the sections as
 * long as these four props stay the same objects.
 */
type Props = {
  data: GoodsInfo;
  /** Whether more of it is on its way than what its card knew. */
  loading: boolean;
  /** Missing until it is known whether there are any. */
  hotUserList?: HotUser[];
  /**
   * Handed on to RoleCommissionCards as it comes, null and undefined included.
   */
  brokerageRate?: BrokerageRate | null;
};

/** All that is told of a product, from its pictures to its description. */
export const DetailSections = memo(function DetailSections(props: Props) {
  // An undefined hotUserList still draws the sellers' row, because undefined !== 0 holds. Only a
  // known, empty list removes it, so the row keeps its place while the answer is on its way.
  const { data, loading, hotUserList, brokerageRate } = props;
  // Missing lists become empty ones, so the lengths below can be read from a card's short record
  // too. The defaults stand in for undefined, not for null. The conditions compare with 0 instead
  // of using the bare length, since React Native can't draw a loose 0 outside a Text. Each video's
  // address serves as its key and has to be unique in the list.
  const { productImage, imgList = [], videoList = [], caseVideoList = [], hotTagList = [], introduce } = data;
  return (
    <>
      <ProductBanner cover={productImage} imgList={imgList} />
      <View style={styles.main}>
        <CashBackView data={data} loading={loading} />
        <ProductTitle data={data} loading={loading} />
        <RoleCommissionCards product={data} brokerageRate={brokerageRate} />
      </View>
      {hotUserList?.length !== 0 && <TopSellersRow hotUserList={hotUserList} />}
      <SectionCard title={I18n.t('goods.afiliasiProcess')} renderRight={renderTutorial()}>
        <AffiliateStepsView />
      </SectionCard>
      {caseVideoList.length > 0 && (
        <SectionCard title={I18n.t('goods.videoReference')}>
          <Text style={styles.hint}>{I18n.t('goods.useHighQuality')}</Text>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            style={styles.videos}
            contentContainerStyle={styles.videoRow}
          >
            {caseVideoList.map((video) => (
              <CaseVideoItem key={video.videoUrl} {...video} />
            ))}
          </ScrollView>
        </SectionCard>
      )}
      {hotTagList.length > 0 && <HotTagsView data={hotTagList} />}
      {imgList.length + videoList.length > 0 && <ProductMaterialView data={data} />}
      <ProductDescView info={introduce} />
    </>
  );
});

/**
 * Needs nothing from the props, so it stands outside the component. It is called while rendering,
 * and SectionCard gets the finished element.
 */
const renderTutorial = () => (
  <UIButton style={styles.tutorial} onPress={() => NavigationService.navigate('ShowcaseGuide')}>
    <Text style={styles.tutorialText}>{I18n.t('goods.submissionTutorial')}</Text>
    <Image source={require('@/res/good/info_level.png')} />
  </UIButton>
);

/**
 * The videos' margin of -12 lets the row scroll past the section's inner edge on both sides, and
 * the content's padding of 12 gives it back, so the first cover still starts level with the hint.
 * Change both together.
 */
const styles = StyleSheet.create({
  main: { padding: 12, gap: 12, backgroundColor: Colors.white },
  tutorial: { ...Styles.row, gap: 2, height: 44 },
  tutorialText: { ...Styles.size_12, color: Colors.red_FA0C43 },
  videos: { marginHorizontal: -12 },
  videoRow: { gap: 8, paddingHorizontal: 12 },
  hint: { ...Styles.size_12, marginBottom: 10, color: Colors.gray_666 },
});
