import { LoadingOverlay } from 'mobile-ui/loading/LoadingOverlay';
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DefaultLoading } from './DefaultLoading';
import { EmptyState } from './EmptyState';
import { ErrorState } from './ErrorState';
import type { IContentWrapperProps } from './IContentWrapperProps';
import { TestIDs } from './TestIDs';

const DEFAULT_STATUS_BAR = { barStyle: 'dark-content', backgroundColor: 'rgba(0, 0, 0, 0.2)' } as const;
const ALL_EDGES = ['bottom', 'top', 'left', 'right'] as const;

/** Shows waiting, failure, emptiness or the content, in that order of precedence, the same way on every screen. */
export function ContentWrapper(props: IContentWrapperProps) {
  const { statusBar = DEFAULT_STATUS_BAR, backgroundColor, testID = TestIDs.Content } = props;
  const statusBarSettings = !props.disableStatusBar && <StatusBar {...statusBar} />;

  // Hiding or showing the status bar moves the insets, which only a newly built safe-area view is sure to take up.
  const isStatusBarHidden = props.statusBar?.hidden;
  const [identity, setIdentity] = useState(0);
  useEffect(() => {
    if (isStatusBarHidden !== undefined) setIdentity((last) => last + 1);
  }, [isStatusBarHidden]);

  function renderState() {
    const { retry, children, useSafeArea: keepsSafeArea = true, edges = ALL_EDGES, safeAreaMode = 'padding' } = props;
    if (props.forceChildrenReplacement && props.childrenReplacementComponent) return props.childrenReplacementComponent;
    if (props.isLoading) return props.loadingComponent === undefined ? <DefaultLoading /> : props.loadingComponent;
    if (props.error || props.isEmptyState) {
      return (
        <View style={styles.fill} testID={testID}>
          {props.error ? (
            <ErrorState title={props.messageTitle} message={props.messageError} retry={retry} testID={TestIDs.Error} />
          ) : (
            <EmptyState
              title={props.emptyTitle}
              message={props.emptyMessage}
              retry={props.emptyRetry ?? retry}
              testID={TestIDs.Error}
            />
          )}
        </View>
      );
    }
    if (!keepsSafeArea) return children;
    return (
      <SafeAreaView edges={edges} mode={safeAreaMode} style={[styles.fill, props.style]}>
        {statusBarSettings}
        {children}
      </SafeAreaView>
    );
  }

  return (
    <View key={identity} style={[styles.fill, { backgroundColor }, props.containerStyle]} testID={testID}>
      {props.renderTopComponent}
      {statusBarSettings}
      <LoadingOverlay hidden={!props.isOverlayLoading} />
      {renderState()}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
