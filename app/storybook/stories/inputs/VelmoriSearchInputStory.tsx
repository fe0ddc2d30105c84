import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriSearchInput } from 'mobile-ui/inputs/VelmoriSearchInput';
import { Text } from 'mobile-ui/typography/Text';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

const SEARCH_PAUSE_MS = 200;
const SPINNER_MS = 230;

export function VelmoriSearchInputStory() {
  const [keyword, setKeyword] = useState('');
  const [debounced, setDebounced] = useState('');
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    const pause = setTimeout(() => setDebounced(keyword), SEARCH_PAUSE_MS);
    return () => clearTimeout(pause);
  }, [keyword]);

  // A key that changes nothing, such as Shift, starts the spinner too: it must end all the same.
  useEffect(() => {
    if (!isLoading) return;
    const spin = setTimeout(() => setIsLoading(false), SPINNER_MS);
    return () => clearTimeout(spin);
  }, [keyword, isLoading]);

  function clear() {
    setKeyword('');
    setDebounced('');
  }

  return (
    <Story>
      <Section title="Search Input" dark>
        <VelmoriSearchInput
          accessibilityLabel="Input search reasons"
          placeholder="Type something here...."
          placeholderTextColor={Color.White}
          forceShowPlaceholder
          autoCapitalize="none"
          returnKeyType="done"
          value={keyword}
          isLoading={isLoading}
          onKeyPress={() => setIsLoading(true)}
          onChangeText={setKeyword}
          onClear={clear}
        />
      </Section>
      <Section title="Debounce keyword">
        <Text.Body1 style={styles.line}>{debounced}</Text.Body1>
      </Section>
      <Section title="Keyword">
        <Text.Body1 style={styles.line}>{keyword}</Text.Body1>
      </Section>
    </Story>
  );
}

const styles = StyleSheet.create({ line: { minHeight: unit(3) } });
