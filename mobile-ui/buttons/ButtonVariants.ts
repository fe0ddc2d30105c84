export enum ButtonVariants {
  Dark = 'dark',
  Light = 'light',
  Danger = 'danger',
}
