/** For the component catalogue (`app/storybook`) and its samples. */
export const CatalogueColors = {
  rule: '#e0e0e0',
  controlsLabel: '#666666',
  outOfBounds: '#ff6699',
  titleRule: '#707870',
  invertedGround: '#241249',
  tileBorder: '#252525',
  iconsTitle: '#111',
  chosenIcon: '#ff6600',
  chosenIconGround: '#eee',
  formGround: '#e6e2e7',
  good: '#2BB472',
  fair: '#FCBF0E',
  bad: '#E8322A',
};
