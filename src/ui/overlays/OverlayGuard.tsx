import { Component, type ReactNode } from 'react';

type Props = {
  /** Closes what can't be drawn. */
  onFailure: () => void;
  children: ReactNode;
};

/** Keeps a sheet or box that breaks from taking the page below with it. */
export class OverlayGuard extends Component<Props> {
  state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  componentDidCatch() {
    this.props.onFailure();
  }

  render() {
    return this.state.failed ? null : this.props.children;
  }
}
