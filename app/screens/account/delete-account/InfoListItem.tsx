import type { DeleteAccountClause } from 'app/config/tables/ClausesList';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { Link } from 'mobile-ui/link/Link';
import { Text } from 'mobile-ui/typography/Text';
import { createElement, Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

interface IInfoListItemProps {
  /** Comes from the remote configuration, which may hold anything. */
  item?: DeleteAccountClause | null;
  /** Runs when a link in the clause is pressed. */
  action?: () => void;
  testID: string;
}

export function InfoListItem({ item, action, testID }: IInfoListItemProps) {
  const link = ({ label, accessibilityLabel }: Extract<DeleteAccountClause, { type: 'link' }>, weight?: '600') => (
    <Link weight={weight} accessibilityLabel={accessibilityLabel} testID={`${testID}-link`} onPress={() => action?.()}>
      {label}
    </Link>
  );

  function boldPart(part: DeleteAccountClause) {
    if (part?.type === 'link') return link(part, '600');
    return part?.type === 'text' ? <Text.Body2 weight="600">{`${part.value} `}</Text.Body2> : null;
  }

  function contentOf(clause: DeleteAccountClause) {
    if (clause.type === 'link') return link(clause);
    if (clause.type !== 'multiple') return clause.value;
    // Passed as separate children, which need no keys: the parts have no ids.
    return createElement(Fragment, null, ...(clause.values ?? []).map(boldPart));
  }

  return (
    <View role="listitem" style={styles.row} testID={testID}>
      <View style={styles.bullet} testID={`${testID}-bullet`} />
      <Text.Body2 height={22} style={styles.text} testID={`${testID}-text`}>
        {item && contentOf(item)}
      </Text.Body2>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: unit(1), marginBottom: unit(3) },
  bullet: { width: 6, height: 6, borderRadius: 3, marginTop: unit(1), backgroundColor: Color.Primary },
  text: { flex: 1 },
});
