import type { ImageProps } from 'expo-image';
import { Component } from 'react';
import { Picture } from './Picture';

type Props = {
  url: string;
  onLoadEnd?: () => void;
  /** Gives one side; the other follows from the picture. */
  style?: ImageProps['style'];
};

/** A picture from the server whose proportions nobody knows beforehand. */
export class AutoSizeImage extends Component<Props> {
  state = { aspectRatio: 1 }; // a picture without any height would never load

  render() {
    const { style, ...props } = this.props;
    const { aspectRatio } = this.state;
    return <Picture {...props} style={[{ aspectRatio }, style]} onLoad={this._measure} />;
  }

  /** Some pictures have no size of their own. */
  _measure: ImageProps['onLoad'] = ({ source: { width, height } }) => {
    if (width && height) this.setState({ aspectRatio: width / height });
  };
}
