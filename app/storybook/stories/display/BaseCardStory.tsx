import { Story } from 'app/storybook/Story';
import { BaseCard } from 'mobile-ui/cards/BaseCard';
import { getShadow } from 'mobile-ui/legacy/getShadow';
import { ShadowSize } from 'mobile-ui/legacy/ShadowSize';
import { DeprecatedHeader } from 'mobile-ui/typography/deprecated/DeprecatedHeader';
import { StyleSheet } from 'react-native';

export function BaseCardStory() {
  return (
    <Story>
      <BaseCard style={[styles.card, getShadow(ShadowSize.L)]}>
        <DeprecatedHeader>Shadow (L)</DeprecatedHeader>
      </BaseCard>
      <BaseCard style={styles.card}>
        <DeprecatedHeader>Default Shadow (M)</DeprecatedHeader>
      </BaseCard>
    </Story>
  );
}

const styles = StyleSheet.create({ card: { aspectRatio: 2, alignItems: 'center', justifyContent: 'center' } });
