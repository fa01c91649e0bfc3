/*
 * Shows the route's pictures in a zooming viewer, or a notice if there are none. A long press
 * opens a sheet, the sheet's button saves that picture, and a badge then shows for a second if the
 * saving succeeded.
 */
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { DownloadManager } from '@/app/downloads/DownloadManager';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { asList, asNumber, asText } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { loadLater } from '@/ui/loadLater';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { MediaBar } from './MediaBar';
import { NoMedia } from './NoMedia';
import { SavePictureSheet } from './SavePictureSheet';

/**
 * Made once, outside the class: made while drawing, it would be a new component each time, and the
 * viewer would lose its place.
 */
const ZoomPictures = loadLater(async () => (await import('../gestureViews')).ZoomPictures);

/** Pictures on the whole screen. A long press offers to save one. */
export class PreViewImagesPage extends Component<PageProps<'PreViewImagesPage'>> {
  state = { showSuccess: false };
  /**
   * Read once, when the page is made. An entry without an address keeps its place in the list, so
   * that `index` still counts the same pictures.
   */
  private urls = asList(this.props.route.params?.imageUrls).map((picture) => asText(picture?.url) ?? '');
  private timer?: ReturnType<typeof setTimeout>;

  componentWillUnmount() {
    // A timer still running would set the state of a page that is gone.
    clearTimeout(this.timer);
  }

  render() {
    // With three pictures, an index of 2 is kept, while 3 finds nothing and the viewer begins at
    // the first.
    const index = asNumber(this.props.route.params?.index) ?? 0;
    return (
      <View style={styles.page}>
        {this.urls.length > 0 ? (
          <ZoomPictures urls={this.urls} firstIndex={this.urls[index] ? index : 0} onLongPress={this._offerToSave} />
        ) : (
          <NoMedia />
        )}
        {this.state.showSuccess && (
          <View style={styles.layer}>
            <View style={styles.badge}>
              <Image source={require('@/res/good/success_gou.png')} />
              <Text style={styles.success}>{I18n.t('goods.savePhtoSuccess')}</Text>
            </View>
          </View>
        )}
        <MediaBar />
      </View>
    );
  }

  _offerToSave = (url: string) => PageOverlay.show(<SavePictureSheet onSave={() => this._save(url)} />);

  async _save(url: string) {
    const isSaved = await DownloadManager.downloadUrl(url);
    // A save can take long. Once the user has gone to another page, the badge has nobody to tell.
    if (!isSaved || !this.props.navigation.isFocused()) return;
    this.setState({ showSuccess: true });
    // Gives each save its full second. With saves done at 0 and 700 ms, the badge goes at 1700;
    // the first timer would have hidden it at 1000.
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.setState({ showSuccess: false }), 1000);
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.black_000 },
  layer: { ...StyleSheet.absoluteFill, ...Styles.center, pointerEvents: 'none' },
  badge: {
    ...Styles.center,
    gap: 20,
    width: 190,
    height: 190,
    padding: 10,
    borderRadius: 12,
    backgroundColor: '#49494A',
  },
  success: { ...Styles.size_16, textAlign: 'center', color: Colors.gray_E5E5E5 },
});
