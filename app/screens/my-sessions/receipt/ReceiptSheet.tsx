import { BottomSheetHeader } from 'app/components/bottom-sheet/BottomSheetHeader';
import { I18n } from 'app/config/translations/I18n';
import { useTranslation } from 'app/config/translations/useTranslation';
import { os } from 'app/platform/os';
import { ButtonSizes } from 'mobile-ui/buttons/ButtonSizes';
import { ButtonVariants } from 'mobile-ui/buttons/ButtonVariants';
import { PrimaryButton } from 'mobile-ui/buttons/PrimaryButton';
import { unit } from 'mobile-ui/grid/unit';
import { VelmoriTextInput } from 'mobile-ui/inputs/VelmoriTextInput';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { Sheet } from 'mobile-ui/sheet/Sheet';
import { DeprecatedSubheader2 } from 'mobile-ui/typography/deprecated/DeprecatedSubheader2';
import { useRef } from 'react';
import { Keyboard, ScrollView, StyleSheet, type TextInput } from 'react-native';
import { type FieldId, getErrorMessage, getFieldLabel } from './receiptRules';
import type { useReceipt } from './useReceipt';

/** The form for the name and the fiscal id that a document must carry. */
export function ReceiptSheet({
  isOpen,
  form,
  errors,
  isSending,
  onEdit,
  onSubmit,
  onClose,
}: ReturnType<typeof useReceipt>['sheet']) {
  const t = useTranslation('SESSION.RECEIPT');
  const { height } = useScreenDimensions();
  const fiscalIdInput = useRef<TextInput>(null);

  const field = (id: FieldId) => ({
    testID: `${id}-input`,
    label: getFieldLabel(id),
    value: form[id],
    error: getErrorMessage(id, errors[id]),
    showErrorOnFocus: true,
    onChangeText: (text: string) => onEdit(id, text),
  });

  function close() {
    Keyboard.dismiss();
    onClose();
  }

  return (
    <Sheet
      visible={isOpen}
      returnsWithScreen
      label={t('REQUEST_INFO_TITLE')}
      snapHeights={[height * (os.name === 'ios' ? 0.94 : 0.88)]}
      dragFrom="handle"
      hasGrip={false}
      header={<BottomSheetHeader headerVariant="close" onPress={close} />}
      onDismiss={close}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <DeprecatedSubheader2 style={styles.title}>{t('REQUEST_INFO_TITLE')}</DeprecatedSubheader2>
        <VelmoriTextInput
          {...field('displayName')}
          message={I18n.t('UTILS.NAME_IS_SHARED')}
          autoCorrect={false}
          returnKeyType="next"
          onSubmitEditing={() => fiscalIdInput.current?.focus()}
        />
        <VelmoriTextInput
          {...field('fiscalId')}
          ref={fiscalIdInput}
          keyboardType="numeric"
          returnKeyType="send"
          onSubmitEditing={() => onSubmit()}
        />
        <PrimaryButton
          testID="update-account-info"
          size={ButtonSizes.L}
          variant={ButtonVariants.Dark}
          text={t('SAVE_BUTTON')}
          loading={isSending}
          disabled={!form.displayName || !form.fiscalId}
          style={styles.save}
          onPress={() => onSubmit()}
        />
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  form: { gap: unit(1), paddingHorizontal: unit(3), paddingBottom: unit(3) },
  title: { fontSize: 19, lineHeight: 28, textAlign: 'center', marginBottom: unit(2) },
  save: { alignSelf: 'center', marginTop: unit(2) },
});
