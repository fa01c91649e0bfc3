/*
 * Lets the user write a comment in a sheet above the page. The text isn't kept in the component
 * but in drafts, at the place that the thread names for what is answered: each change is written
 * there and read back into the input. That is why sending passes no text along; publish gets only
 * the remark and finds the draft at the same place.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { TextInput } from '@/ui/forms/TextInput';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { CommentThread, Remark } from './CommentThread';
import { drafts } from './drafts';

type Props = {
  thread: CommentThread;
  /** What is answered, if it isn't the post itself. */
  answered?: Remark;
};

/** Where a comment is written. Only its button and the return key send it; whatever else closes it keeps the draft. */
const CommentSheet = observer(({ thread, answered }: Props) => {
  const close = useContext(CloseOverlay);
  // The sheet closes first, and publish runs only if close() returns something truthy.
  const send = () => close() && thread.publish(answered);
  const place = thread.placeOf(answered);
  const { nickname = '' } = answered?.comment ?? {};
  return (
    <Sheet hideClose style={styles.sheet}>
      <View style={styles.row}>
        <View style={styles.box}>
          <TextInput
            autoFocus
            multiline
            blurOnSubmit
            returnKeyType="done"
            maxLength={280}
            placeholder={answered ? `${I18n.t('community.reply')} @${nickname}` : I18n.t('community.goComment')}
            value={drafts.read(place)}
            onChangeText={(text) => drafts.write(place, text)}
            onSubmitEditing={send}
            style={styles.input}
          />
        </View>
        <UIButton style={styles.button} onPress={send}>
          <View style={styles.face}>
            <Text style={styles.send}>{I18n.t('community.confirm')}</Text>
          </View>
        </UIButton>
      </View>
    </Sheet>
  );
});

/**
 * Without answered the comment is meant for the post itself.
 */
export const openCommentSheet = (thread: CommentThread, answered?: Remark) =>
  PageOverlay.show(<CommentSheet thread={thread} answered={answered} />, { closesBesideOnly: true });

/**
 * One line of 17 and twice the padding of 8.5 make the box 34 high, just like the button's face;
 * when a second line makes it grow, flex-end keeps the button at the bottom. The button's padding
 * of 5 widens the area that can be pressed, and its margin of -5 takes that height back from the
 * layout.
 */
const styles = StyleSheet.create({
  sheet: { paddingTop: 12 },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  box: { flex: 1, paddingVertical: 8.5, paddingHorizontal: 12, borderRadius: 8, backgroundColor: Colors.gray_F2F2F2 },
  input: { maxHeight: 34, fontSize: 14, lineHeight: 17 }, // two lines
  button: { marginVertical: -5, paddingVertical: 5 },
  face: { ...Styles.center, height: 34, paddingHorizontal: 18, borderRadius: 17, backgroundColor: Colors.red_FA0C43 },
  send: { color: Colors.white },
});
