/*
 * Builds a dark, scrolling page of three boxes, each with explanations and a button that leads on.
 * The page provides one `Look`, from which the boxes and their rows take their colors by context,
 * while the styles here read the same object directly. A press either navigates to another page or
 * opens a `ProcessSheet` above this one. Only the second box depends on the user, through
 * `invitationBonus`.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { gradient } from '@/ui/gradient';
import { Look, lookOf } from '@/ui/Look';
import { NavBar } from '@/ui/NavBar';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { GuideButton } from './GuideButton';
import { GuideRow } from './GuideRow';
import { invitationBonus } from './invitationBonus';
import { type Process, ProcessSheet } from './ProcessSheet';
import { TitleBox } from './TitleBox';

/** Three ways to earn more, each with the page where it begins. */
export const IncomeGuidePage = observer(function IncomeGuidePage() {
  // The boxes, `look` and `styles` are declared further down. That works because they are read on
  // rendering, when the whole module has run.
  return (
    <Look value={look}>
      <View style={styles.page}>
        <NavBar white title="" />
        <PageScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.ways}>
          <View style={styles.head}>
            <Text style={styles.heading}>{I18n.t('income.howGetMoreMoney')}</Text>
            <Image source={require('@/res/income/pic.png')} style={styles.picture} />
          </View>
          <Promotion />
          <Invitation />
          <Campaigns />
        </PageScroll>
      </View>
    </Look>
  );
});

/**
 * Taken off its object once, when the module loads, so it is called without `this`.
 */
const { navigate } = NavigationService;
const showProcess = (process: Process) => PageOverlay.show(<ProcessSheet process={process} />);

/**
 * The rows with a press lead on; the last four have none and form a table whose first row is the
 * heading. Rows that belong together are wrapped in a `View`, since `TitleBox` puts a gap of 16
 * between its direct children.
 */
const Promotion = () => (
  <TitleBox title={I18n.t('income.howFirst')}>
    <View style={styles.texts}>
      <Text style={styles.title}>{I18n.t('income.tiktokOrder')}</Text>
      <Text style={styles.text}>{I18n.t('income.selectProduct')}</Text>
    </View>
    <View>
      <GuideRow title={I18n.t('income.rankRule')} onPress={() => navigate('LevelPage')} />
      <GuideRow title={I18n.t('income.orderProcess')} onPress={() => showProcess('affiliation')} />
    </View>
    <GuideButton title={I18n.t('income.startOrder')} onPress={() => navigate('home')} />
    <View>
      <GuideRow title={I18n.t('income.competitorRank')} detail={I18n.t('income.cashbackPercent')} />
      <GuideRow title="L1" detail="-" />
      <GuideRow title="L2" detail={I18n.t('income.TwoHigherThanFirst')} />
      <GuideRow title="L3" detail={I18n.t('income.thirdHigherThanTwo')} />
    </View>
    <Text style={styles.note}>{I18n.t('income.increaseRank')}</Text>
  </TitleBox>
);

/**
 * An observer of its own: MobX tracks what a component reads while it renders itself, so the
 * page's observer does not cover the user data that is read in here.
 */
const Invitation = observer(() => {
  // `text` and `note` are translation keys, not finished texts. `invitationBonus` returns either
  // rules or a note, not both, so one of the two optional parts is shown.
  const { picture, text, note, onRules } = invitationBonus();
  return (
    <TitleBox title={I18n.t('income.howSecond')}>
      <Image source={picture} style={styles.percent} />
      <Text style={styles.bonus}>{I18n.t(text)}</Text>
      {onRules && <GuideRow title={I18n.t('marbel.seeRule')} onPress={onRules} />}
      <GuideButton title={I18n.t('income.inviteFriend')} onPress={() => navigate('InvitePage', { showNav: true })} />
      {note && <Text style={styles.note}>{I18n.t(note)}</Text>}
    </TitleBox>
  );
});

const Campaigns = () => (
  <TitleBox title={I18n.t('income.howThird')}>
    <Text style={styles.title}>{I18n.t('income.follow')}</Text>
    <GuideRow title={I18n.t('income.drawProcessJoin')} onPress={() => showProcess('campaign')} />
    <GuideButton title={I18n.t('my.lookDetail')} onPress={() => navigate('CampaignListPage')} />
  </TitleBox>
);

/**
 * Made once, so the context value stays the same object on each rendering and does not make its
 * readers render again. It has to stand above `styles`, which reads it at once.
 */
const look = lookOf(true);

/**
 * The page's gradient ends after 420px in `look.page`, which is also the background color, so no
 * edge shows where it stops.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: look.page, ...gradient(`linear-gradient(#5A1B38, ${look.page} 420px)`) },
  ways: { gap: 16, paddingHorizontal: 12 },
  head: {
    ...Styles.between,
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 12,
    ...gradient('linear-gradient(90deg, rgba(255, 255, 255, 0.14), rgba(255, 255, 255, 0.02))'),
  },
  heading: { ...Styles.size_20, flexShrink: 1, fontWeight: '700', color: look.text },
  picture: { width: 105, height: 85 },
  texts: { gap: 4 },
  title: { ...Styles.size_16, fontWeight: '600', textAlign: 'center', color: look.text },
  text: { ...Styles.size_12, textAlign: 'center', color: look.faintText },
  percent: { alignSelf: 'center' },
  bonus: { lineHeight: 20, textAlign: 'center', color: look.text },
  note: { ...Styles.size_12, textAlign: 'center', color: look.faintText },
});
