/*
 * Lays out steps side by side, each with its picture in a small circle and its translated caption
 * beneath, and puts an arrow before every step but the first. The steps share the width that the
 * arrows leave.
 */
import { Fragment } from 'react';
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * The text key is also the React key of a step, so it must not occur twice in one list.
 */
type Props = { steps: readonly { picture: ImageProps['source']; text: TextKey }[] };

/** How something is done, from left to right. */
export const PictureSteps = ({ steps }: Props) => (
  <View style={styles.row}>
    {steps.map(({ picture, text }, index) => (
      <Fragment key={text}>
        {index > 0 && <Image source={require('@/res/good/step_contect.png')} style={styles.arrow} />}
        <View style={styles.step}>
          <View style={styles.circle}>
            <Image source={picture} />
          </View>
          <Text style={styles.text} numberOfLines={2}>
            {I18n.t(text)}
          </Text>
        </View>
      </Fragment>
    ))}
  </View>
);

/**
 * The radius of 16 is half of the 32 points of width and height, which makes the box round; change
 * them together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  arrow: { marginTop: 8 },
  step: { flex: 1, alignItems: 'center', gap: 6 },
  circle: {
    ...Styles.center,
    width: 32,
    height: 32,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: '#FFB3C6',
    backgroundColor: '#FFF2F5',
  },
  text: { ...Styles.size_10, textAlign: 'center' },
});
