import { Heading } from 'mobile-ui/corvel/Heading';
import { Text } from 'mobile-ui/corvel/Text';
import { OnBothGrounds } from './OnBothGrounds';
import { HStack } from './stacks';

// The points are labels: the theme decides the sizes.
// biome-ignore format: a size to a pair.
const HEADINGS = [['xs', 14], ['sm', 16], ['md', 20], ['lg', 24], ['xl', 30], ['2xl', 36], ['3xl', 48], ['4xl', 60]] as const;
// biome-ignore format: a size to a pair.
const TEXTS = [['2xs', 10], ['xs', 12], ['sm', 14], ['md', 16], ['lg', 18], ['xl', 20], ['2xl', 24], ['3xl', 32], ['4xl', 40], ['5xl', 48], ['6xl', 60]] as const;

export function HeadingStory() {
  return (
    <OnBothGrounds title="Typography | Heading">
      {(inverted) =>
        HEADINGS.map(([size, points]) => (
          <Heading key={size} size={size} inverted={inverted}>{`${size}: ${points}px`}</Heading>
        ))
      }
    </OnBothGrounds>
  );
}

export function TextStory() {
  return (
    <OnBothGrounds title="Typography | Text">
      {(inverted) => (
        <>
          <HStack space={16}>
            <Text fontSize="md" inverted={inverted}>
              Regular
            </Text>
            <Text fontSize="md" inverted={inverted} fontWeight="medium">
              Medium
            </Text>
          </HStack>
          {TEXTS.map(([size, points]) => (
            <HStack key={size} space={16} width="100%" justifyContent="center">
              <Text size={size} inverted={inverted}>{`${size}: ${points}px`}</Text>
              <Text size={size} inverted={inverted} fontWeight="medium">{`${size}: ${points}px`}</Text>
            </HStack>
          ))}
        </>
      )}
    </OnBothGrounds>
  );
}
