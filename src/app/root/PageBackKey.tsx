import { Component } from 'react';
import { navigationRef } from '@/app/navigation/NavigationService';
import { onBackKey } from '@/platform/backKey';

/** Leads back from a page by the back key, unless something newer takes it: a sheet, or the page itself. */
export class PageBackKey extends Component {
  private stop?: () => void;

  componentDidMount() {
    this.stop = onBackKey(() => {
      if (!navigationRef.canGoBack()) return false;
      navigationRef.goBack();
      return true;
    });
  }

  componentWillUnmount() {
    this.stop?.();
  }

  render() {
    return null;
  }
}
