import { CloseButton } from 'app/components/content/CloseButton';
import { TypeformEmbed } from 'app/components/web-page/TypeformEmbed';
import { useFormOpening } from 'app/components/web-page/useFormOpening';
import { LoadingSpinner } from 'mobile-ui/buttons/LoadingSpinner';
import { CatalogueColors } from 'mobile-ui/colors/CatalogueColors';
import { Color } from 'mobile-ui/colors/Color';
import { StyleSheet, View } from 'react-native';

interface ITypeformProps {
  url: string;
  /** Covers everything else in its parent. */
  fullscreen?: boolean;
  onFinish: () => void;
  onClose: () => void;
  testID?: string;
}

/** A form of the form service, with a spinner until it has opened and the app's own close button. */
export function Typeform({ url, fullscreen, onFinish, onClose, testID = 'typeform-webview' }: ITypeformProps) {
  const { isOpen, webview } = useFormOpening();
  return (
    <View style={[styles.frame, fullscreen && styles.fullscreen]} testID={testID}>
      <TypeformEmbed url={url} webview={webview} onSubmit={() => onFinish()} />
      {!isOpen && (
        <View style={styles.loading}>
          <LoadingSpinner size={80} />
        </View>
      )}
      <CloseButton onPress={onClose} testID="typeform-close-button" />
    </View>
  );
}

const cover = { position: 'absolute', inset: 0, backgroundColor: Color.White } as const;

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: CatalogueColors.formGround },
  fullscreen: { ...cover, zIndex: 99999 },
  loading: { ...cover, alignItems: 'center', justifyContent: 'center' },
});
