import { MyBenefitsScreen } from './MyBenefitsScreen';

export const benefitsScreens = {
  MyBenefitsScreen: () => MyBenefitsScreen,
};
