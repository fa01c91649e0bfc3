/*
 * Holds the typed text and the earlier searches, and leads on to the results. The field and the
 * chips both end in `_search`, which stores the text and then navigates. The list is read again
 * when `whenShown` calls `_showHistory`, and after it was cleared.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { whenShown } from '@/app/navigation/whenShown';
import { Colors } from '@/ui/Colors';
import { showCenterAlert } from '@/ui/overlays/CenterAlert';
import { HistoryView } from './HistoryView';
import { SearchInput } from './SearchInput';
import { type Search, searchHistory } from './searchHistory';

type State = { text: string; searches: Search[] };

/** Where a product's name is typed, or taken from the searches before. */
export class SearchPage extends Component<PageProps<'SearchPage'>, State> {
  state: State = { text: '', searches: [] };
  private stopListening?: () => void;

  componentDidMount() {
    this.stopListening = whenShown(this.props.navigation, this._showHistory);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  /**
   * With "handled" a tap on a chip counts while the keyboard is open; by default the first tap
   * would only close the keyboard.
   */
  render() {
    const { text, searches } = this.state;
    return (
      <View style={styles.page}>
        <SearchInput
          autoFocus
          searchText={text}
          onChangeText={(text) => this.setState({ text })}
          onSearch={() => this._search(text)}
        />
        <ScrollView keyboardShouldPersistTaps="handled">
          <HistoryView searches={searches} onPress={this._search} onClear={this._askToClear} />
        </ScrollView>
      </View>
    );
  }

  _showHistory = async () => this.setState({ searches: await searchHistory.read() });

  _search = async (text: string) => {
    // Only this check trims: " cap " is stored and searched for with its spaces.
    if (!text.trim()) return;
    // Puts the name of a pressed chip into the field; typed text is there already.
    this.setState({ text });
    // `add` catches its own errors, so a failed write doesn't keep the user from the results.
    await searchHistory.add(text);
    // Encoded for the route, so "50% off" travels as "50%25%20off"; `SearchResult` reads it
    // through `asDecodedText`.
    NavigationService.navigate('SearchResult', { searchText: encodeURIComponent(text) });
  };

  _askToClear = () =>
    showCenterAlert({ title: I18n.t('search.tipText'), okText: I18n.t('delete'), confirm: this._clear });

  _clear = async () => {
    // Has to finish before the history is read again, or the old searches could come back into
    // view.
    await searchHistory.clear();
    this._showHistory();
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
});
