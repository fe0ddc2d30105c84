import { PlaceholderContainer } from 'app/components/placeholder/PlaceholderContainer';
import { PlaceholderSquare } from 'app/components/placeholder/PlaceholderSquare';
import type { RequestResult } from 'app/components/requests/useRequest';
import { I18n } from 'app/config/translations/I18n';
import { unit } from 'mobile-ui/grid/unit';
import { FailureNotice } from 'mobile-ui/list/FailureNotice';
import { StyleSheet } from 'react-native';

/** Shown instead of a step's options: their shape while they load, and a way to try again if none came. */
export function LoadingContent({ request }: { request: RequestResult<unknown> }) {
  if (!request.isLoading && !request.isRefreshing) {
    return <FailureNotice message={I18n.t('MATCHMAKING.FORM.LOAD_FAILED')} onRetry={request.reload} />;
  }
  const row = <PlaceholderSquare width="100%" height={unit(6)} />;
  return (
    <PlaceholderContainer style={styles.rows}>
      {row}
      {row}
      {row}
    </PlaceholderContainer>
  );
}

const styles = StyleSheet.create({ rows: { gap: unit(4), paddingTop: unit(0.5) } });
