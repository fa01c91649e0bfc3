/*
 * Draws the grid of entry cards on the home page, each with a small preview of the page it opens.
 * Every preview is its own remembered request, loaded on mounting and again by onRefresh. The
 * cards are drawn at once, with empty places where data is not there yet, and as an observer the
 * class follows the data when it comes. In countries with rankings there are four cards, otherwise
 * two.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { View } from 'react-native';
import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import { Remembered } from '@/app/requests/Remembered';
import { succeeds } from '@/app/requests/succeeds';
import { places } from '../places';
import { CreatorHeads } from './CreatorHeads';
import { EntryCard } from './EntryCard';
import { GoodsPictures } from './GoodsPictures';
import { previewBestSellers, previewCreators, previewMarket, previewPicks } from './previews';

/** The ways to products and creators. Not every country has rankings. */
@observer
export class EntryCards extends Component {
  /**
   * Holds an object with pictures and a count, unlike the other previews, which are plain lists of
   * pictures.
   */
  private market = new Remembered('everybody', 'home_market', previewMarket);
  private picks = new Remembered('everybody', 'home_picks', previewPicks);
  /**
   * Decided once, when the component is created. Where the setting is false, this field is false
   * too, and neither the requests nor their cards exist.
   */
  private rankings = countrySetting('hasRankings') && {
    bestSellers: new Remembered('everybody', 'home_best_sellers', previewBestSellers),
    creators: new Remembered('everybody', 'home_creators', previewCreators),
  };

  componentDidMount() {
    this.onRefresh();
  }

  render() {
    // Until the market preview arrives, its text ends without a count and its pictures are
    // undefined, which GoodsPictures replaces by an empty list.
    const { market, picks, rankings } = this;
    return (
      <View style={places.entries}>
        <EntryCard
          title={I18n.t('home.marketProduk')}
          text={`${I18n.t('home.newProduct')} ${market.data?.count ?? ''}`}
          color="#FFE0E7"
          page="SelectionProductPage"
        >
          <GoodsPictures pictures={market.data?.pictures} />
        </EntryCard>
        {rankings && (
          <>
            <EntryCard
              title={I18n.t('home.bsetSeller')}
              text={I18n.t('home.dailyBestSeller')}
              color="#FFEFD0"
              page="HotListPage"
            >
              <GoodsPictures pictures={rankings.bestSellers.data} ranked />
            </EntryCard>
            <EntryCard
              title={I18n.t('home.topChoiceCreator')}
              text={I18n.t('home.choiceCreator')}
              color="#E6E0FF"
              page="TalentSquarePage"
            >
              <CreatorHeads heads={rankings.creators.data} />
            </EntryCard>
          </>
        )}
        <EntryCard
          title={I18n.t('home.vantaroProduct')}
          text={I18n.t('home.bestVantaroProduct')}
          color="#DDF3EA"
          page="PopularPage"
        >
          <GoodsPictures pictures={picks.data} />
        </EntryCard>
      </View>
    );
  }

  /** Each card asks for itself: none waits for another. */
  onRefresh() {
    const { market, picks, rankings } = this;
    // Object.values(false) is an empty array, so without rankings just the first two are loaded.
    // That holds for false, but null or undefined would throw here.
    for (const preview of [market, picks, ...Object.values(rankings)]) succeeds(preview.load());
  }
}
