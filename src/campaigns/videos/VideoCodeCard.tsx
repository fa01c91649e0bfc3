/*
 * Draws a card that opens the sheet for video codes, with a button of its own for a tutorial
 * video. Card and sheet share the same works, so what a reload brings is there for both.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { succeeds } from '@/app/requests/succeeds';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { CardFace, PressableCard } from '@/ui/PressableCard';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { WorksProps } from '../progress/WorksProps';
import { VideoCodeSheet } from './VideoCodeSheet';

/** Leads to where creators give the brand the codes by which it can promote their videos. */
export function VideoCodeCard({ works }: Pick<WorksProps, 'works'>) {
  // A hook, so it has to run before the early return. The sheet needs the page for its
  // submissions.
  const page = useNavigation();
  if (works.notRejected.length === 0) return null;
  const open = () => {
    // Not awaited: the sheet opens at once with the works known so far, and as an observer it can
    // follow what the reload changes.
    succeeds(works.load());
    PageOverlay.show(<VideoCodeSheet page={page} works={works} />);
  };
  return (
    <PressableCard style={styles.card} onPress={open}>
      <CardFace>
        <View style={styles.head}>
          <Text style={styles.title}>{I18n.t('mission.freeVideoPromote')}</Text>
          <Image source={require('@/res/home/Mission/missionRight.png')} tintColor={BLUE} />
        </View>
        <Text style={styles.text}>{I18n.t('mission.copyVideoCode')}</Text>
      </CardFace>
      <UIButtonWithSingleText
        text={I18n.t('mission.howGetVideoCode')}
        btnStyle={styles.help}
        textStyle={styles.link}
        onPress={showTutorial}
      />
    </PressableCard>
  );
}

/**
 * The address is built at each press, so it follows the file host of the environment then in use.
 */
const showTutorial = () =>
  NavigationService.navigate('MediaViewerPage', {
    isVideo: true,
    url: `${ApiEnvironment.getFileHost()}/file/video_code_tutorial.mp4`,
  });

/**
 * The styles below read this while the module loads, so it must stay above them. The component
 * reads it later, when it is drawn.
 */
const BLUE = '#7DB5FF';

const styles = StyleSheet.create({
  card: {
    padding: 10,
    paddingBottom: 0,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: BLUE,
    backgroundColor: '#F3F8FF',
  },
  head: { ...Styles.between, gap: 8, marginBottom: 6 },
  title: { ...Styles.size_12, flexShrink: 1, fontWeight: '500' },
  text: { ...Styles.size_12, color: Colors.gray_666 },
  help: { alignSelf: 'flex-start', minHeight: 44 },
  link: { ...Styles.size_12, color: Colors.red_FA0C43 },
});
