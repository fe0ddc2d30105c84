import { CircleButtonStyle, ContentFrameButton } from 'app/components/content/recommendations/ContentFrameButton';
import { EMAIL_REGEX, PASSWORD_MIN_LENGTH } from 'app/config/account/accountFormRules';
import { useTranslation } from 'app/config/translations/useTranslation';
import { os } from 'app/platform/os';
import { textInputTypes } from 'app/services/context-flow/ContextFlowMessage';
import { Color } from 'mobile-ui/colors/Color';
import { defaultTheme } from 'mobile-ui/colors/defaultTheme';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { VelmoriDatePicker } from 'mobile-ui/inputs/VelmoriDatePicker';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { Text } from 'mobile-ui/typography/Text';
import { useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';

interface ITypedReplyProps {
  /** One of `textInputTypes`. */
  type: string;
  /** An earlier answer that did not reach the server: the field starts with it. */
  unsent?: string | Date;
  onSend: (answer: string | Date) => void;
}

const { DATE, EMAIL, PASSWORD } = textInputTypes;
const VERBATIM: TextInputProps = { autoCapitalize: 'none', autoCorrect: false };

/** One field with its send button. The typed text stays until the next question, an error until an answer is sent. */
export function TypedReply({ type, unsent, onSend }: ITypedReplyProps) {
  const t = useTranslation('PELLIX_BOT.REPLY');
  const [text, setText] = useState(typeof unsent === 'string' ? unsent : '');
  const [date, setDate] = useState(unsent instanceof Date ? unsent : undefined);
  const [complaint, setComplaint] = useState('');

  function send() {
    // Keyboards put a space after a suggested address.
    const email = text.trim().toLowerCase();
    if (type === EMAIL && !EMAIL_REGEX.test(email)) return setComplaint(t('INVALID_EMAIL'));
    if (type === PASSWORD && text.length < PASSWORD_MIN_LENGTH) return setComplaint(t('SHORT_PASSWORD'));
    if (!date && !text) return;
    onSend(date ?? (type === EMAIL ? email : text));
    setComplaint('');
  }

  return (
    <View>
      <Text.Caption role="alert" color={Color.Semantic.Danger} style={styles.complaint}>
        {complaint}
      </Text.Caption>
      <View style={styles.row}>
        {type === DATE ? (
          <VelmoriDatePicker
            value={date}
            formatter="DD/MM/YYYY"
            placeholder={t('DATE')}
            donePress={setDate}
            style={styles.date}
          />
        ) : (
          <TextInput
            aria-label={t('FIELD')}
            value={text}
            onChangeText={setText}
            onSubmitEditing={send}
            selectionColor={Color.Primary}
            placeholderTextColor={Color.Text.MediumGray}
            underlineColorAndroid="transparent"
            style={styles.field}
            {...(type === EMAIL && { ...VERBATIM, placeholder: t('EMAIL'), keyboardType: 'email-address' })}
            {...(type === PASSWORD && { ...VERBATIM, secureTextEntry: true })}
          />
        )}
        <ContentFrameButton
          accessibilityLabel={t('SEND')}
          icon={
            <Icon name={os.name === 'ios' ? IconName.SendIOS : IconName.SendAndroid} size={20} color={Color.White} />
          }
          styles={CircleButtonStyle}
          disabled={!date && !text}
          onPress={send}
        />
      </View>
    </View>
  );
}

const theme = defaultTheme();

const styles = StyleSheet.create({
  complaint: { minHeight: unit(2.5) },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: unit(1.5), maxHeight: unit(16) },
  date: { flex: 1 },
  field: {
    flex: 1,
    minWidth: 0,
    minHeight: 52,
    paddingHorizontal: unit(2.5),
    borderWidth: 1,
    borderRadius: unit(1),
    borderColor: theme.old.lightGrey,
    fontFamily: getFontFamily(),
    fontSize: 16,
    color: theme.body,
  },
});
