/*
 * Lets the user report a post. The page takes the post's id from the route, loads the reasons, and
 * keeps the chosen one and the text in its state until both are there to be sent. Sending goes
 * through `submit`, which gets the route to close and the texts for either outcome. Without a
 * usable id nothing is loaded and an empty page is shown.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { submit } from '@/app/requests/submit';
import { isNotEmptyStr } from '@/app/tools/texts';
import { asList, asNumber, asRecord } from '@/app/tools/untrusted';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { ChoiceList } from '@/ui/forms/ChoiceList';
import { FormScroll } from '@/ui/forms/FormScroll';
import { EmptyState } from '@/ui/lists/EmptyState';
import { TryAgain } from '@/ui/loading/TryAgain';
import { NavBar } from '@/ui/NavBar';
import { CommunityApi } from '../CommunityApi';
import type { ComplaintReasons } from '../records';
import { ChoicePlaceholders } from './ChoicePlaceholders';
import { DescriptionInput } from './DescriptionInput';

/**
 * Neither `reasons` nor `failed` means that loading goes on. The text is kept apart from both, so
 * a new try doesn't lose it.
 */
type State = { reasons?: ComplaintReasons; failed: boolean; chosen?: number; text: string };

/** Reports a post: for one of the reasons that the server knows, and in the user's own words. */
export class ComplaintPage extends Component<PageProps<'ComplaintPage'>, State> {
  /**
   * 0 stands for a post that isn't known, and is what `render` and `componentDidMount` test for.
   */
  private postId = asNumber(asRecord(this.props.route.params?.postData)?.id) ?? 0;
  state: State = { failed: false, text: '' };

  componentDidMount() {
    if (this.postId) this._load();
  }

  render() {
    return (
      <View style={styles.page}>
        <NavBar title="" hideBottomLine />
        {this.postId ? this._renderForm() : <EmptyState />}
      </View>
    );
  }

  _renderForm() {
    const { chosen, text } = this.state;
    // Compared with undefined and not tested for truth, so that a reason with the id 0 would count
    // as chosen.
    const isComplete = chosen !== undefined && isNotEmptyStr(text);
    return (
      <FormScroll contentContainerStyle={styles.form}>
        {this._renderReasons()}
        <DescriptionInput value={text} onChange={(text) => this.setState({ text })} />
        <View style={styles.foot}>
          <MainButton title={I18n.t('confirm')} disabled={!isComplete} onPress={this._send} />
        </View>
      </FormScroll>
    );
  }

  _renderReasons() {
    const { reasons, failed, chosen } = this.state;
    if (failed) return <TryAgain onPress={this._load} />;
    if (!reasons) return <ChoicePlaceholders />;
    const choices = asList(reasons.complaintOptionVOLists).map(({ id, optionsTitle }) => ({
      key: id,
      name: optionsTitle,
    }));
    return <ChoiceList choices={choices} chosen={chosen} onChoose={(chosen) => this.setState({ chosen })} />;
  }

  /**
   * An arrow function, as it is handed to `TryAgain` without its object. Clearing `failed` brings
   * the placeholders back. An answer of null becomes `{}`, or they would stay for good.
   */
  _load = () => {
    this.setState({ failed: false });
    CommunityApi.getComplaintReasons().then(
      (reasons) => this.setState({ reasons: reasons ?? {} }),
      () => this.setState({ failed: true }),
    );
  };

  _send = () => {
    const { navigation, route } = this.props;
    const { reasons, chosen, text } = this.state;
    // The focus is checked too, so that a press while the page is being left sends nothing. The
    // other two checks also narrow the types for what follows.
    if (!reasons || chosen === undefined || !navigation.isFocused()) return;
    const { complaintCode, complaintType } = reasons;
    const complaint = { complainIdLists: [chosen], complaintCode, complaintType, extContent: text };
    submit(navigation, {
      name: `complaint of post ${this.postId}`,
      content: complaint,
      // The post's id is added only here. `content` goes without it, while `name` carries it.
      send: () => CommunityApi.complain({ ...complaint, sourceId: this.postId }),
      closes: route,
      success: I18n.t('community.complaintSuccess'),
      refusal: () => I18n.t('community.complaintFailed'),
    });
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  form: { flexGrow: 1, paddingHorizontal: 16 },
  foot: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 24 },
});
