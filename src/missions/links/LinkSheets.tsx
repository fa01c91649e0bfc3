import { Component } from 'react';
import { Overlay } from '@/ui/overlays/Overlay';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import type { SheetsProps, WorksSheets } from '../progress/WorksProps';

/** Takes new links to videos on a drive, and shows those that were handed in. */
export class LinkSheets extends Component<SheetsProps> implements WorksSheets {
  /** The page's own: what is typed or ticked is still there after a look at the agreement. */
  private sheet = new Overlay();

  render() {
    return <OverlayHost overlay={this.sheet} />;
  }

  /** Here opens the sheet that takes new works. */
  add = () => {};

  /** Here opens the list of those that were handed in. */
  showAll = () => {};
}
