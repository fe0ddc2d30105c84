export const ReceptionTestID = {
  Container: 'ReceptionTestID-Container',
  NavBar: 'ReceptionTestID-NavBar',
  NavBarProgress: 'ReceptionTestID-NavBarProgress',
  ReasonsScreen: 'ReceptionTestID-ReasonsScreen',
  TherapyScreen: 'ReceptionTestID-TherapyScreen',
  MedicinesScreen: 'ReceptionTestID-MedicinesScreen',
  WhichMedicineScreen: 'ReceptionTestID-WhichMedicineScreen',
  DifficultiesScreen: 'ReceptionTestID-DifficultiesScreen',
  NextButton: 'ReceptionTestID-NextButton',
  SendButton: 'ReceptionTestID-SendButton',
  CloseButton: 'ReceptionTestID-CloseButton',
} as const;
