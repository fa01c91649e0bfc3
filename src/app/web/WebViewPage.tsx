import { Component } from 'react';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { asDecodedText } from '@/app/tools/untrusted';
import { webPage } from './adminPages';
import { WebPage } from './WebPage';

/** Any web page. It learns nothing of the user, and all that it can do is to close itself. */
export class WebViewPage extends Component<PageProps<'WebViewPage'>> {
  private address = webPage(this.props.route.params?.url);

  render() {
    const { navigation, route } = this.props;
    return (
      <WebPage
        address={this.address}
        title={asDecodedText(route.params?.title)}
        navigation={navigation}
        onMessage={(text) => text === 'close' && NavigationService.goBack()}
      />
    );
  }
}
