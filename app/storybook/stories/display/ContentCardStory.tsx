import { ContentCard, ContentCardSizes } from 'app/components/content/cards/ContentCard';
import { SAMPLES } from 'app/storybook/SAMPLES';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet } from 'react-native';

export function ContentCardStory() {
  const card = { title: 'Meditate to keep your balance and stay healthy', onPress() {}, style: styles.spaced };
  return (
    <>
      <ContentCard
        {...card}
        size={ContentCardSizes.S}
        imageUrl={SAMPLES.portrait(1)}
        time="14 min"
        icon="video"
        completion={75}
      />
      <ContentCard {...card} size={ContentCardSizes.M} imageUrl={SAMPLES.portrait(2)} time="25 min" />
    </>
  );
}

const styles = StyleSheet.create({ spaced: { marginBottom: unit(1) } });
