export enum TextType {
  FieldText = 'ft',
  SmallText = 'sm',
  MediumText = 'md',
  BodyText = 'bt',
  SeparatorText = 'st',
  H5 = 'h5',
  H4 = 'h4',
  H3 = 'h3',
  H2 = 'h2',
  H1 = 'h1',
}
