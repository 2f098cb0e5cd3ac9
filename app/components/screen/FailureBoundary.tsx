import { Component, type PropsWithChildren, type ReactNode } from "react";
import { showErrorAlert } from "app/api/showErrorAlert";

type FailureBoundaryProps = PropsWithChildren<{
  /** What the children show. Once it is another, they are drawn again. */
  subject?: unknown;
  /** Stands in the children's place. */
  renderFailure: (retry: () => void) => ReactNode;
}>;
type FailureBoundaryState = { hasFailed: boolean; subject: unknown };

/** What fails while being drawn costs itself alone, not what stands around it. */
export class FailureBoundary extends Component<FailureBoundaryProps, FailureBoundaryState> {
  state: FailureBoundaryState = { hasFailed: false, subject: this.props.subject };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  static getDerivedStateFromProps({ subject }: FailureBoundaryProps, state: FailureBoundaryState) {
    return subject === state.subject ? null : { hasFailed: false, subject };
  }

  componentDidCatch(error: unknown) {
    showErrorAlert(String(error));
  }

  retry = () => this.setState({ hasFailed: false });

  render() {
    return this.state.hasFailed ? this.props.renderFailure(this.retry) : this.props.children;
  }
}
