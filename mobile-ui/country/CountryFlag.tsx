/*
 * Shows a country's flag as a remote image, whose address is built from the country's code.
 */
import { Environment } from 'app/config/environment/Environment';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';
import type { CountryData } from './CountryData';

export interface CountryFlagProps {
  countryData: Pick<CountryData, 'code'>;
  width?: number;
  height?: number;
  testID?: string;
}

export function CountryFlag({
  countryData,
  width = unit(2.5),
  height = unit(2),
  testID = 'CountryFlag-Image',
}: CountryFlagProps) {
  // The image names are in lower case, so "PT" asks for `/w80/pt.png`. A code is typed as any
  // string, hence the encoding.
  const uri = `${Environment.FLAG_IMAGES_URL}/w80/${encodeURIComponent(countryData.code.toLowerCase())}.png`;
  return (
    <VelmoriImage
      source={{ uri }}
      resizeMode="contain"
      backgroundColor="transparent"
      style={{ width, height }}
      testID={testID}
    />
  );
}
