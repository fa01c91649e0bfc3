/*
 * Puts the user's picture and TikTok name above the figures of the check. The picture and name
 * come from `UserModel`, the rest from `result`. Without a `creatorStatus` only the followers are
 * shown, and the products and tags are left out.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UserModel } from '@/app/session/UserModel';
import { asList } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { HeaderSpace } from '@/ui/HeaderSpace';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { countText, figureText } from './figures';
import type { CheckResult } from './records';

/** Whose account it is, and what it is known for. */
export const ResultHeader = observer(({ result }: { result: CheckResult }) => {
  const { creatorStatus, followers, promotedProducts, tagList } = result;
  // There is no fallback to `name` as in `AccountHead`: the start page begins a check only with a
  // TikTok name.
  const { head, tiktok } = UserModel.userInfo;
  // The separator is part of this text, so it disappears together with the products.
  const products = `｜${figureText(promotedProducts)} ${I18n.t('diagnosis.product')}`;
  return (
    <View style={styles.header}>
      <HeaderSpace />
      <View style={styles.person}>
        <Avatar head={head} size={64} />
        <View style={styles.texts}>
          <Text style={styles.name}>{tiktok}</Text>
          <Text style={styles.counts}>
            {countText(followers)} {I18n.t('follower')}
            {creatorStatus ? products : ''}
          </Text>
        </View>
      </View>
      {!!creatorStatus && (
        <View style={styles.tags}>
          {asList(tagList).map((tag) => (
            <Text key={tag} style={styles.tag}>
              {tag}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
});

/**
 * The white texts need the picture that the result page lays behind them. On `tag`, the hidden
 * overflow makes the background keep to the round corners.
 */
const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: 16 },
  person: { ...Styles.row, gap: 12, marginTop: 8 },
  texts: { flex: 1, gap: 6 },
  name: { ...Styles.size_18, fontWeight: '600', color: Colors.white },
  counts: { ...Styles.size_12, color: Colors.white },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: {
    ...Styles.size_12,
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 4,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: 'rgba(255, 255, 255, 0.2)',
  },
});
