import { DeprecatedBody } from './DeprecatedBody';
import { DeprecatedBody2 } from './DeprecatedBody2';
import { DeprecatedCaption } from './DeprecatedCaption';
import { DeprecatedHeader } from './DeprecatedHeader';
import { DeprecatedSubheader } from './DeprecatedSubheader';
import { DeprecatedSubheader2 } from './DeprecatedSubheader2';
import { DeprecatedTitle } from './DeprecatedTitle';
import type { IDeprecatedTextProps } from './FixedText';

const variations = {
  Body: DeprecatedBody,
  Body2: DeprecatedBody2,
  Caption: DeprecatedCaption,
  Header: DeprecatedHeader,
  Subheader: DeprecatedSubheader,
  Subheader2: DeprecatedSubheader2,
  Title: DeprecatedTitle,
};

function TextByVariation({
  variation = 'Body',
  ...props
}: IDeprecatedTextProps & { variation?: keyof typeof variations }) {
  const Variation = variations[variation] ?? DeprecatedBody;
  return <Variation {...props} />;
}

/** The texts of older screens. New code uses `Text`. */
export const DeprecatedText = Object.assign(TextByVariation, variations);
