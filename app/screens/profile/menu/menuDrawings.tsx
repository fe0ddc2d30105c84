import orlin from 'app/assets/images/orlin.svg';
import { Image } from 'app/platform/Image';
import { Icon } from 'mobile-ui/corvel/Icon';
import { unit } from 'mobile-ui/grid/unit';
import { StyleSheet } from 'react-native';

interface IDrawingProps {
  color: string;
}

const SIZE = unit(3);

export const AttentionDrawing = ({ color }: IDrawingProps) => <Icon name="alert-circle" size={SIZE} color={color} />;
export const DiaryDrawing = ({ color }: IDrawingProps) => <Icon name="mood-smile" size={SIZE} color={color} />;
export const JourneysDrawing = ({ color }: IDrawingProps) => <Icon name="map" size={SIZE} color={color} />;
export const HeartDrawing = ({ color }: IDrawingProps) => <Icon name="heart-fill" size={SIZE} color={color} />;
export const AddPersonDrawing = ({ color }: IDrawingProps) => <Icon name="user-plus" size={unit(2.5)} color={color} />;
export const OrlinDrawing = ({ color }: IDrawingProps) => (
  <Image source={orlin} tintColor={color} style={styles.picture} />
);

const styles = StyleSheet.create({ picture: { width: SIZE, height: SIZE } });
