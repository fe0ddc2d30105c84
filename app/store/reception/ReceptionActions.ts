import { actionTypes } from 'app/store/actionTypes';

export const ReceptionActions = actionTypes(['SET_INVITATION', 'SET_COMPLETE_RECEPTION'], 'ReceptionActions::');
