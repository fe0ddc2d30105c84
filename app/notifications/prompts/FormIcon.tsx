import { Image } from 'app/platform/Image';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet } from 'react-native';
import form from './assets/form.svg';

export function FormIcon() {
  return <Image source={form} style={styles.icon} />;
}

const styles = StyleSheet.create({ icon: { width: unit(4), height: unit(4) } });
