/*
 * Draws the top of the community page: a picture behind the status bar and the tabs, and below
 * them the rounded edge of the white ground. It doesn't keep the selection itself: a press only
 * reports an index through onSelect, and the look follows the selected prop. As an observer it is
 * drawn again when observable state that it reads through readTips() or rights() changes, so the
 * dot and the button need no props.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { I18n } from '@/app/I18n';
import { PillButton } from '@/ui/buttons/PillButton';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { WhiteStatusBar } from '@/ui/WhiteStatusBar';
import { readTips } from '../readTips';
import { rights } from '../rights';

type Props = {
  /**
   * Labels and React keys at once, so no two may be equal. The dot belongs to index 1, whatever
   * the name there, so the order matters.
   */
  tabs: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
  /**
   * Reached only through the button, which is drawn while rights().may('publish') holds.
   */
  onUpload: () => void;
};

/** The names of both lists, and a button for publishers. A dot says that there are unread tips. */
export const CommunityHeader = observer(function CommunityHeader({ tabs, selected, onSelect, onUpload }: Props) {
  // The inset pads the row of tabs down below the status bar. The picture is positioned
  // absolutely, so the padding doesn't move it and it fills that area too.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <Image source={require('@/res/community/header_bg.png')} resizeMode="cover" style={styles.picture} />
      <WhiteStatusBar />
      <View style={styles.row}>
        {tabs.map((tab, index) => (
          <UIButton
            key={tab}
            accessibilityRole="tab"
            aria-selected={index === selected}
            style={styles.tab}
            onPress={() => onSelect(index)}
          >
            <Text style={[styles.name, index === selected && styles.selected]} numberOfLines={1}>
              {tab}
            </Text>
            {index === 1 && !readTips().isRead && (
              <View role="img" accessibilityLabel={I18n.t('spoken.unread')} style={styles.dot} />
            )}
          </UIButton>
        ))}
        {rights().may('publish') && (
          <View style={styles.right}>
            <PillButton title={I18n.t('community.upload')} onPress={onUpload} />
          </View>
        )}
      </View>
      <View style={styles.sheet} />
    </View>
  );
});

/**
 * The header's margin of -12 takes back the sheet's height of 12, so both must change together.
 */
const styles = StyleSheet.create({
  header: { marginBottom: -12 }, // what follows begins with its white ground
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  row: { ...Styles.row, gap: 16, height: 52, paddingHorizontal: 16 },
  tab: { flexShrink: 1, flexDirection: 'row', justifyContent: 'center', alignItems: 'center', height: 44 },
  name: { flexShrink: 1, color: Colors.gray_B3B3B3 },
  selected: { ...Styles.size_20, fontWeight: '700', color: Colors.white },
  dot: {
    alignSelf: 'flex-start',
    width: 6,
    height: 6,
    marginTop: 10,
    borderRadius: 3,
    backgroundColor: Colors.red_FA0C43,
  },
  right: { marginLeft: 'auto' },
  /** The upper edge of the lists' white ground. */
  sheet: { height: 12, borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: Colors.white },
});
