/*
 * Shows the state of a sample request with a matching picture, and below it the recipient's name,
 * number and address. One state, worked out from the request, picks the picture, the title and
 * whether a remark appears. The address arrives as stored text and is parsed before it is shown.
 */
import { Image, StyleSheet, View } from 'react-native';
import { readAddress } from '@/addresses/addressText';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ReceiveApply } from '../records';
import { detailState } from './applyState';

/**
 * The keys are the states and at the same time the translation keys of their titles, so a new
 * state needs an entry here and a text. Each `require` takes a literal path, because the bundler
 * resolves it at build time.
 */
const pictures = {
  'my.processed': require('@/res/my/detail_type1.png'),
  'my.sent': require('@/res/my/detail_type2.png'),
  completed: require('@/res/my/detail_type3.png'),
  fail: require('@/res/my/detail_type4.png'),
};

/** How far the sample has come, and where it goes. */
export function ApplyReceiver({ apply }: { apply: ReceiveApply }) {
  const state = detailState(apply);
  return (
    <View style={styles.block}>
      <View style={styles.line}>
        <Image source={pictures[state]} style={styles.picture} />
        <Text style={styles.state}>{I18n.t(state)}</Text>
      </View>
      {state === 'fail' && !!apply.remark && <Text style={styles.remark}>{apply.remark}</Text>}
      <View style={styles.receiver}>
        <Image source={require('@/res/my/my_button_6.png')} />
        <View style={styles.words}>
          <Text style={styles.name}>
            {apply.receiveName} <Text style={styles.small}>{apply.receiveNumber}</Text>
          </Text>
          <Text style={styles.small}>{placeText(apply.receiveAddr)}</Text>
        </View>
      </View>
    </View>
  );
}

/** An address on one line, from the country down to the house. */
function placeText(receiveAddr: string) {
  const address = readAddress(receiveAddr);
  // An address that can't be read leaves the line empty, and the rest of the block still shows.
  if (!address) return '';
  // The areas keep the order of the list: 'US', then 'Texas' and 'Austin', then '1 Main St' give
  // 'US Texas Austin 1 Main St'.
  return [address.country, ...address.list.map(({ areaName }) => areaName), address.detail].join(' ');
}

/**
 * `small` sets its weight back to 400 because the number is nested in the name's `Text` and would
 * otherwise inherit 600.
 */
const styles = StyleSheet.create({
  block: { padding: 16, backgroundColor: Colors.white },
  line: { ...Styles.row, gap: 8 },
  picture: { width: 20, height: 20 },
  state: { ...Styles.size_18, fontWeight: '600' },
  remark: { ...Styles.size_12, marginTop: 8, color: Colors.gray_808080 },
  receiver: {
    flexDirection: 'row',
    gap: 8,
    marginTop: 16,
    paddingTop: 16,
    borderTopWidth: 1,
    borderColor: Colors.gray_F2F2F2,
  },
  words: { flex: 1, gap: 6 },
  name: { fontWeight: '600' },
  small: { ...Styles.size_12, fontWeight: '400', color: Colors.gray_666 },
});
