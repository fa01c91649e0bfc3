/*
 * Shows the pictures in a row that scrolls sideways, with the button for more behind it. The list
 * belongs to the page, which hears of each press and hands over a new one.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { MediaFile } from '@/platform/PickedMedia';
import { UIButton } from '@/ui/buttons/UIButton';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Picture } from '@/ui/display/Picture';

type Props = {
  /**
   * The address of each serves as its key, so no two may share one.
   */
  pictures: MediaFile[];
  /**
   * Gets the very object from the list, so that the page can find it by identity.
   */
  onPress: (picture: MediaFile) => void;
  /** Without it there can be no more. */
  onAdd?: () => void;
};

/** The pictures of a new post, side by side. The button that adds some stays in sight. */
export const PictureStrip = ({ pictures, onPress, onAdd }: Props) => (
  <View style={[styles.row, styles.gap]}>
    {pictures.length > 0 && (
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.gap}
      >
        {pictures.map((picture, index) => (
          <UIButton
            key={picture.uri}
            accessibilityLabel={`${I18n.t('spoken.picture')} ${index + 1}`}
            onPress={() => onPress(picture)}
          >
            <Picture url={picture.uri} style={styles.picture} />
          </UIButton>
        ))}
      </ScrollView>
    )}
    {onAdd && (
      <UIButtonWithImage
        source={require('@/res/community/add.png')}
        label={I18n.t('community.photo')}
        onPress={onAdd}
      />
    )}
  </View>
);

/**
 * The strip is no wider than its pictures, so the button follows the last one. Once the row is
 * full, only the strip shrinks.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 16 },
  strip: { flexGrow: 0, flexShrink: 1 },
  gap: { gap: 8 },
  picture: { width: 88, height: 88, borderRadius: 8 },
});
