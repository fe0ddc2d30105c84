import type { GenericInfoFeaturesItemData } from 'app/components/generic-info/GenericInfoFeatures';
import { isGlyphName } from 'app/components/widgets/rules/isGlyphName';
import type { JourneyFeaturesDescription } from 'app/services/journeys/guidedJourneyApi';
import { isRecord } from 'app/utils/isRecord';

type Feature = Partial<JourneyFeaturesDescription['features'][number]>;

/** A feature of the server's as an item of an information page. */
export function normalizerJourneyFeaturesDescription(
  { icon, text, boldText, textStyle }: Feature,
  isBoldFirst = false,
): GenericInfoFeaturesItemData {
  const bold = boldText && `**${boldText}**`;
  return {
    icon: isGlyphName(icon) ? icon : undefined,
    text: (isBoldFirst ? [bold, text] : [text, bold]).filter(Boolean).join(' '),
    textStyle: isRecord(textStyle) ? textStyle : undefined,
  };
}
