import { Text } from 'mobile-ui/typography/Text';
import { useTextComponent } from 'mobile-ui/typography/useTextComponent';
import type { IFuzzySearchHighlight } from './FuzzySearchResult';

/** Callers spread the hit into these props. */
interface FuzzySearchResultTextProps {
  /** The field of the hit that holds its text. */
  labelKey: string;
  highlights?: IFuzzySearchHighlight[];
  /** The name of a `Text` style. */
  textComponent?: string;
  testID?: string;
  [field: string]: unknown;
}

const SEGMENT_COLOR = '#303640';

/** A hit's text with the parts that matched in bold. */
export function SearchResultText({
  labelKey,
  highlights,
  textComponent = 'Body1',
  testID = 'SearchResultText',
  ...hit
}: FuzzySearchResultTextProps) {
  const Label = useTextComponent(textComponent) ?? Text.Body1;
  if (!highlights?.length) return <Label testID={testID}>{String(hit[labelKey] ?? '')}</Label>;

  return (
    <Label testID={testID}>
      {highlights.map(({ text, highlighted }, position) => {
        const id = `${testID}-${position}`;
        return (
          <Label key={id} testID={id} weight={highlighted ? 'bold' : '400'} color={SEGMENT_COLOR}>
            {text}
          </Label>
        );
      })}
    </Label>
  );
}
