import { Spinner } from 'mobile-ui/corvel/Spinner';
import { Text } from 'mobile-ui/corvel/Text';
import { OnBothGrounds } from './OnBothGrounds';
import { HStack } from './stacks';

export function SpinnerStory() {
  return (
    <OnBothGrounds title="Feedback | Spinner">
      {(inverted) => (
        <>
          {!inverted && (
            <HStack space={16} marginBottom={5}>
              <Text>Small</Text>
              <Text>Large</Text>
            </HStack>
          )}
          <HStack space={16} alignItems="center">
            <Spinner size="small" inverted={inverted} />
            <Spinner size="large" inverted={inverted} />
          </HStack>
        </>
      )}
    </OnBothGrounds>
  );
}
