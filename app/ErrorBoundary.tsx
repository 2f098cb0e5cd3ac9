import { Component, type ErrorInfo, type PropsWithChildren } from "react";
import type { appConfig } from "app/core/config/appConfig";
import { ErrorDetails } from "app/ErrorDetails";
import { clearPageAddress } from "app/platform/page";

type ErrorBoundaryProps = PropsWithChildren<{ catchErrors: (typeof appConfig)["catchErrors"] }>;
type ErrorBoundaryState = { error: Error | null; errorInfo: ErrorInfo | null };

/** A screen that fails while being drawn must not leave the patient with a dead app. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  state: ErrorBoundaryState = { error: null, errorInfo: null };

  static getDerivedStateFromError(error: Error) {
    return { error };
  }

  componentDidCatch(_: Error, errorInfo: ErrorInfo) {
    this.setState({ errorInfo });
  }

  resetError = () => {
    // Else a browser would open the screen that failed again.
    clearPageAddress();
    this.setState({ error: null, errorInfo: null });
  };

  render() {
    const { error, errorInfo } = this.state;
    const { catchErrors, children } = this.props;
    if (!error) return children;
    if (catchErrors !== "always" && catchErrors !== "prod") throw error;
    return <ErrorDetails error={error} errorInfo={errorInfo} onReset={this.resetError} />;
  }
}
