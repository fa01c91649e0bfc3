/*
 * Lays two buttons over each other in a small frame: the picture plays the video, and the dark
 * strip across its foot asks for another cover. It keeps no state, so a new cover shows when the
 * page hands it over.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { MediaFile } from '@/platform/PickedMedia';
import { UIButton } from '@/ui/buttons/UIButton';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { cover?: MediaFile; onPlay: () => void; onSelect: () => void };

/** The picture that stands for a new video, and the way to another one. */
export const CoverView = ({ cover, onPlay, onSelect }: Props) => (
  <View style={styles.frame}>
    <UIButton accessibilityLabel={I18n.t('spoken.play')} onPress={onPlay}>
      <Picture url={cover?.uri} style={styles.picture} />
    </UIButton>
    <UIButton style={styles.select} onPress={onSelect}>
      <Image source={require('@/res/community/image.png')} />
      <Text numberOfLines={2} style={styles.text}>
        {I18n.t('community.selectCover')}
      </Text>
    </UIButton>
  </View>
);

/**
 * The picture gives the frame its size, and the strip is placed within it. Drawn later, the strip
 * takes the presses on the lower 50 of 108, which leaves the upper 58 for playing.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'flex-start', borderRadius: 8, overflow: 'hidden' },
  picture: { width: 80, height: 108 },
  select: {
    ...Styles.center,
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 50,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  text: { ...Styles.size_10, textAlign: 'center', color: '#fff' },
});
