import { Component } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { SearchField } from '@/ui/forms/SearchField';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  placeholder: string;
  /** Gets the text when it is submitted. Until then the list knows nothing of what is typed. */
  onSearch: (text: string) => void;
  onCancel: () => void;
  /** Leaving the field submits the text too. */
  searchesWhenLeft?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The search in a list, which lies in the place of the list's choices. */
export class SearchRow extends Component<Props, { text: string }> {
  state = { text: '' };
  /** Whoever clears the text or cancels leaves the field for that, at least in a browser. */
  private touched = false;

  render() {
    const { placeholder, onCancel, searchesWhenLeft, style } = this.props;
    return (
      <View style={[styles.row, style]} onStartShouldSetResponderCapture={this._noticeTouch}>
        <SearchField
          autoFocus
          placeholder={placeholder}
          value={this.state.text}
          onChangeText={(text) => this.setState({ text })}
          onFocus={() => {
            this.touched = false;
          }}
          onSubmitEditing={this._search}
          onBlur={() => searchesWhenLeft && !this.touched && this._search()}
          style={styles.field}
        />
        <UIButton style={styles.cancel} onPress={onCancel}>
          <Text>{I18n.t('cancel')}</Text>
        </UIButton>
      </View>
    );
  }

  _noticeTouch = () => {
    this.touched = true;
    return false; // whatever was touched takes it
  };

  _search = () => this.props.onSearch(this.state.text.trim());
}

const styles = StyleSheet.create({
  row: { ...Styles.row, paddingLeft: 12, backgroundColor: Colors.white },
  field: { flex: 1 },
  cancel: { ...Styles.center, minHeight: 44, paddingHorizontal: 12 },
});
