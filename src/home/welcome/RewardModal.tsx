/*
 * Shows the picture of a dialog item as one large button, with a closing cross below. The cross
 * stays invisible until the picture has finished loading or the patience has run out, whichever is
 * first. A press on the picture closes the modal through the overlay's context and then opens what
 * the item leads to.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { AutoSizeImage } from '@/ui/display/AutoSizeImage';
import { CloseCross } from '@/ui/overlays/CloseCross';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import type { AppDialogItem } from '../records';
import { openDialog } from './openDialog';

/** How long a slow picture may hide the way out, in milliseconds. */
const PATIENCE = 3000;

type Props = { item: AppDialogItem; page: Page };

/** A picture that leads somewhere, with a cross below it as soon as it stands still. */
export class RewardModal extends Component<Props> {
  static contextType = CloseOverlay;
  state = { canClose: false };
  /**
   * The arrow function is needed: fields are set in order, and _allowClosing is assigned further
   * down, so passing it directly would hand over undefined.
   */
  private timer = setTimeout(() => this._allowClosing(), PATIENCE);

  componentWillUnmount() {
    // Keeps the timer from setting state on a modal that was closed within the three seconds.
    clearTimeout(this.timer);
  }

  render() {
    // The cross is hidden by opacity rather than left out, so its space is kept and the picture
    // doesn't move when it appears.
    return (
      <View style={styles.dialog} role="dialog" aria-modal>
        <UIButton accessibilityLabel={I18n.t('spoken.activity')} style={styles.picture} onPress={this._open}>
          <AutoSizeImage url={this.props.item.img} style={styles.clear} onLoadEnd={this._allowClosing} />
        </UIButton>
        <View collapsable={false} style={!this.state.canClose && styles.hidden}>
          <CloseCross />
        </View>
      </View>
    );
  }

  _allowClosing = () => this.setState({ canClose: true });

  _open = () => {
    const { item, page } = this.props;
    const close = this.context as () => boolean;
    // Closing comes first, and its answer decides: on false nothing is opened.
    if (close()) openDialog('dialog', item, page);
  };
}

const styles = StyleSheet.create({
  dialog: { width: '92%', maxWidth: 400 },
  picture: { justifyContent: 'flex-end', minHeight: 330 },
  clear: { backgroundColor: Colors.clear },
  hidden: { opacity: 0 },
});
