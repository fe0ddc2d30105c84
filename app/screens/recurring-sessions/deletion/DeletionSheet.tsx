import { RecurrenceAT } from 'app/analytics/trackers/RecurrenceAT';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { RecurrenceActionCreator } from 'app/store/recurrence/RecurrenceActionCreator';
import { CloseIcon } from 'mobile-ui/alert-sheet/CloseIcon';
import { unit } from 'mobile-ui/grid/unit';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { Sheet } from 'mobile-ui/sheet/Sheet';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { StyleSheet } from 'react-native';
import { recurringSessionsTranslation as t } from '../recurringSessionsTranslation';
import { DeleteConfirmation } from './DeleteConfirmation';
import { useDeletionAnswers } from './useDeletionAnswers';

export function DeletionSheet({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  const dispatch = useAppDispatch();
  const answers = useDeletionAnswers();

  function onClosed() {
    RecurrenceAT.deleteModalCloseAlert();
    dispatch(RecurrenceActionCreator.setSelectedRecurrence());
  }

  const closeButton = (
    <Touchable
      borderless
      accessibilityLabel={mobileUITranslation('CLOSE')}
      hitSlop={unit(2)}
      style={styles.close}
      onPress={onDismiss}
    >
      <CloseIcon />
    </Touchable>
  );

  return (
    <Sheet
      visible={visible}
      returnsWithScreen
      label={t('MODAL.TITLE')}
      dragFrom="handle"
      header={closeButton}
      onDismiss={onDismiss}
      onClosed={onClosed}
    >
      <DeleteConfirmation answers={answers} onDismiss={onDismiss} />
    </Sheet>
  );
}

const styles = StyleSheet.create({ close: { alignSelf: 'flex-end', marginRight: unit(2.5), borderRadius: unit(2) } });
