/*
 * Replaces a screen that failed to render with an error message, a way to retry and a button to go
 * back. A flag in the state chooses between the two views, and React sets it through
 * `getDerivedStateFromError`.
 */
import { DesignSystemButton } from '@components/DesignSystemButton';
import { ErrorState } from '@components/ErrorState';
import { crashReporter } from '@platform/crashReporter';
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { Component, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  onGoBack: () => void;
  children: ReactNode;
}

/** Catches an error while a screen renders, so that the rest of the app continues. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  /**
   * React calls this while rendering, so it must have no side effects. Reporting waits for
   * `componentDidCatch`, which runs after the commit.
   */
  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    crashReporter.report(error);
  }

  /**
   * Retrying clears the flag and mounts the children afresh. If they throw again, the error view
   * returns.
   */
  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View style={styles.screen}>
        <ErrorState handleError={() => this.setState({ hasFailed: false })} />
        <DesignSystemButton large secondary title={strings.BACK()} onPress={this.props.onGoBack} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: 20, backgroundColor: colors.white },
});
