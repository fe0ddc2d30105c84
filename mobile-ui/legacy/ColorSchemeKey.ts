export enum ColorSchemeKey {
  Surface = 'Surface',
  Primary = 'Primary',
  Success = 'Success',
  Danger = 'Danger',
}
