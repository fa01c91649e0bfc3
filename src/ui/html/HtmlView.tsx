/*
 * Turns an HTML text into native views. `readHtml` first reduces it to a flat list of blocks, then
 * each block becomes either a picture or a row with an optional marker and its words. Pieces of
 * text are nested in one `Text`, so that they wrap together as a paragraph. No state is kept, and
 * `memo` spares reading the text again while `html` is the same.
 */
import { memo } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { HtmlPicture } from './HtmlPicture';
import { type HtmlBlock, type HtmlText, readHtml } from './readHtml';

/** Shows an HTML text of whatever origin. Nothing of it is ever run, and its links open in our own web page. */
export const HtmlView = memo(function HtmlView({ html }: { html: string }) {
  return <View style={styles.blocks}>{readHtml(html).map(renderBlock)}</View>;
});

/**
 * Depth counts the lists around a block. The first level isn't indented, as its marker already
 * sets it apart, and the second one moves in by 16.
 */
function renderBlock({ picture, heading, marker, depth, texts }: HtmlBlock, index: number) {
  if (picture) return <HtmlPicture key={index} url={picture} />;
  // A heading only gets its size and colour here. Its weight comes from the pieces, which
  // `readHtml` marks as bold inside a heading.
  const look = heading ? styles.heading : styles.text;
  return (
    <View
      key={index}
      style={[styles.block, { marginLeft: Math.max(0, depth - 1) * 16 }, heading && index > 0 && styles.apart]}
    >
      {marker && <Text style={styles.marker}>{marker}</Text>}
      <Text style={[look, styles.words]}>{texts.map((text, index) => renderText(text, index, look))}</Text>
    </View>
  );
}

/**
 * `link` has passed the check for http and https in `readHtml`, so no other kind of address gets
 * to the web page from here.
 */
const renderText = ({ text, bold, italic, underline, link }: HtmlText, index: number, look: TextStyle) => (
  <Text
    key={index}
    style={[look, bold && styles.bold, italic && styles.italic, underline && styles.underline]}
    onPress={link ? () => NavigationService.navigate('WebViewPage', { url: link }) : undefined}
  >
    {text}
  </Text>
);

const styles = StyleSheet.create({
  blocks: { gap: 6 },
  block: { flexDirection: 'row' },
  /** A heading belongs to what follows. */
  apart: { marginTop: 12 },
  marker: { ...Styles.size_14, minWidth: 16, lineHeight: 20, color: Colors.gray_666 },
  words: { flex: 1 },
  text: { ...Styles.size_14, lineHeight: 20, color: Colors.gray_666 },
  heading: { ...Styles.size_16, color: Colors.black_000 },
  bold: { fontWeight: '600' },
  italic: { fontStyle: 'italic' },
  underline: { textDecorationLine: 'underline' },
});
