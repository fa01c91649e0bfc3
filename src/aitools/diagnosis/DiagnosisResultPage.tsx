/*
 * Shows the answer of a finished check as a scrolling column of cards. The record arrives as
 * `data` in the route, and this page sends no request for it. Every card reads the same record,
 * and its `creatorStatus` also decides whether the marketplace banner stands among them. The
 * scroll view and the bar over it share one `ScrollOffset`, so that the bar can follow the
 * scrolling.
 */
import { Component } from 'react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { asRecord } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { PageFoot } from '@/ui/PageFoot';
import { PictureBar } from '@/ui/PictureBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { AudienceCard } from './AudienceCard';
import { CoreDataCard } from './CoreDataCard';
import { MarketplaceBanner } from './MarketplaceBanner';
import { ResultHeader } from './ResultHeader';
import { ValueCard } from './ValueCard';
import { WeightCard } from './WeightCard';

/** What a check of the user's TikTok account has found out. */
export class DiagnosisResultPage extends Component<PageProps<'DiagnosisResultPage'>> {
  /**
   * Read once, when the page is created, so later params change nothing. Route data is checked at
   * run time here and not taken on its type.
   */
  private result = asRecord(this.props.route.params?.data);
  private scrolled = new ScrollOffset();

  componentDidMount() {
    // Without a record there is nothing to show, so the start page takes this one's place.
    if (!this.result) NavigationService.replacePage(this.props.route, 'DiagnosisStartPage');
  }

  render() {
    const { result } = this;
    // The first render comes before `componentDidMount`, so it has to cope with a missing record
    // itself.
    if (!result) return null;
    return (
      <View style={Styles.container}>
        <this.scrolled.renderScroll showsVerticalScrollIndicator={false} bounces={false}>
          <ImageBackground
            source={require('@/res/my/dialogsis/top_bg.png')}
            style={styles.top}
            imageStyle={styles.picture}
          >
            <ResultHeader result={result} />
            <ValueCard result={result} />
          </ImageBackground>
          {!result.creatorStatus && <MarketplaceBanner />}
          <WeightCard result={result} />
          <CoreDataCard result={result} />
          <AudienceCard result={result} />
          <PageFoot>
            <Text style={styles.source}>{I18n.t('diagnosis.smartDataCenter')}</Text>
          </PageFoot>
        </this.scrolled.renderScroll>
        <PictureBar
          unshaded
          pictureTitle={I18n.t('diagnosis.analysisAkun')}
          title={I18n.t('diagnosis.analysisAkun')}
          scrolled={this.scrolled.value}
          fade={[0, 100]}
        />
      </View>
    );
  }
}

/**
 * `picture` fixes the height of the image alone; the header and the value card in front of it may
 * grow taller.
 */
const styles = StyleSheet.create({
  top: { width: '100%' },
  picture: { height: 283 },
  source: { ...Styles.size_12, marginTop: 12, textAlign: 'center', color: Colors.gray_999 },
});
