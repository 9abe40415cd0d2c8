/*
 * Catches errors thrown while the screens below it are drawn. React first sets hasError through
 * getDerivedStateFromError, which brings up the error page, and then calls componentDidCatch to
 * log the failure. The page's reload button clears the flag.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';

import { lazyScreen } from '@/components/loading/lazyScreen';
import { hideBootSplash } from '@/core/bootSplashState';
import { logErrorFromException } from '@/core/logger';

const ErrorPage = lazyScreen(
  async () => (await import('@/components/errorPage/ErrorPage')).ErrorPage,
);

interface ErrorBoundaryProps {
  children: ReactNode;
}

/** Shows a page with a way back in place of screens that failed to draw. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasError: boolean }> {
  constructor(props: ErrorBoundaryProps) {
    super(props);
    this.state = { hasError: false };
    this.onClickReload = this.onClickReload.bind(this);
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    // The failure may come before anything else has hidden the splash, which would then cover the
    // error page.
    hideBootSplash();
    logErrorFromException({
      errorFromExceptionValue: error,
      errorMessageOrigin: 'ERROR_BOUNDARY_ERROR',
      data: { componentStack: componentStack ?? '' },
    });
  }

  override render() {
    if (this.state.hasError) return <ErrorPage onClickReload={this.onClickReload} />;
    return this.props.children;
  }

  static getDerivedStateFromError() {
    return { hasError: true };
  }

  onClickReload() {
    // The children are mounted anew with fresh state; if they throw again, the page comes back.
    this.setState({ hasError: false });
  }
}
