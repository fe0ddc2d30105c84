import { SubscriptionCard } from 'app/components/subscriptions/SubscriptionCard';
import { Story } from 'app/storybook/Story';
import { DeprecatedHeader } from 'mobile-ui/typography/deprecated/DeprecatedHeader';
import { DeprecatedSubheader } from 'mobile-ui/typography/deprecated/DeprecatedSubheader';
import { StyleSheet } from 'react-native';

const NINE_LINES = ['Extra Content', ...[2, 3, 4, 5, 6, 7, 8, 9].map((number) => `Extra Content ${number}`)];

const lines = (texts: string[]) => texts.map((text) => <DeprecatedSubheader key={text}>{text}</DeprecatedSubheader>);

export function SubscriptionCardStories() {
  return (
    <Story>
      <SubscriptionCard
        type="corporate"
        title="Some title goes here"
        contentStyle={styles.centred}
        collapsibleElement={lines(['Extra Content', 'More Extra Content'])}
        startCollapsed={false}
      >
        <DeprecatedHeader>Corporate Card</DeprecatedHeader>
      </SubscriptionCard>
      <SubscriptionCard
        type="premium"
        contentStyle={styles.centred}
        collapsibleElement={lines(NINE_LINES)}
        startCollapsed
      >
        <DeprecatedHeader>Premium Card</DeprecatedHeader>
      </SubscriptionCard>
      <SubscriptionCard type="regular" contentStyle={styles.centred}>
        <DeprecatedHeader>Credits Card</DeprecatedHeader>
      </SubscriptionCard>
    </Story>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
