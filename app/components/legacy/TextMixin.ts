export enum TextMixin {
  BodyTextStrong = 'bts',
  H1Strong = 'h1s',
}
