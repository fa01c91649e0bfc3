/*
 * Draws a video with its description and code, and beside the code either a pen or a paste button.
 * The pen switches to pasting, and a press elsewhere on the row switches back. The code isn't kept
 * here: it comes with the work, and onPaste leaves the change to the owner.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { isEmptyStr } from '@/app/tools/texts';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { TaskWork } from '../records';

/**
 * onPaste gets no arguments, so the owner has to know which work is meant and fetch the code
 * itself.
 */
type Props = { work: TaskWork; onPaste: () => void };

/** A video and its code. One that has a code gets another only after a press on the pen. */
export function VideoCodeRow({ work: { img, description, code }, onPaste }: Props) {
  const [isEditing, setEditing] = useState(false);
  // Without a code the paste button shows whatever isEditing says, as there is nothing to replace
  // by mistake.
  const hasCode = !isEmptyStr(code);
  // A Pressable is by default one single element for screen readers, which would hide the pen and
  // the paste button inside it; hence accessible is false.
  return (
    <Pressable accessible={false} style={styles.row} onPress={() => setEditing(false)}>
      <Picture url={img} askWidth={250} style={styles.picture} />
      <View style={styles.words}>
        <Text numberOfLines={2}>{description}</Text>
        <View style={styles.code}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.field}>
            <Text style={!hasCode && styles.noCode}>{hasCode ? code : I18n.t('mission.connetVideoCode')}</Text>
          </ScrollView>
          {hasCode && !isEditing ? (
            <UIButtonWithImage
              source={require('@/res/my/edit_tiktok.png')}
              tintColor={Colors.gray_999}
              label={I18n.t('my.edit')}
              btnStyle={styles.edit}
              onPress={() => setEditing(true)}
            />
          ) : (
            <UIButtonWithSingleText
              text={I18n.t('mission.paste')}
              btnStyle={styles.paste}
              textStyle={styles.pasteText}
              onPress={onPaste}
            />
          )}
        </View>
      </View>
    </Pressable>
  );
}

/**
 * The field takes the free width and can shrink, so a long code scrolls sideways instead of
 * pushing the button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 12, borderTopWidth: 1, borderColor: Colors.gray_F2F2F2 },
  picture: { width: 84, height: 112, borderRadius: 4 },
  words: { flex: 1, justifyContent: 'space-between' },
  code: { ...Styles.row, gap: 8, borderBottomWidth: 1, borderColor: Colors.gray_D9D9D9 },
  field: { flexGrow: 1, flexShrink: 1 },
  noCode: { color: Colors.gray_B3B3B3 },
  edit: { width: 44, height: 44 },
  paste: { minWidth: 44, height: 44 },
  pasteText: { fontWeight: '500', color: Colors.red_FA0C43 },
});
