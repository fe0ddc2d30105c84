import { upperFirst } from 'app/utils/letterCase';
import { Button } from 'mobile-ui/corvel/Button';
import { IconButton } from 'mobile-ui/corvel/IconButton';
import { Text } from 'mobile-ui/corvel/Text';
import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OnBothGrounds } from './OnBothGrounds';
import { HStack } from './stacks';

const VARIANTS = ['solid', 'outline', 'ghost'] as const;
type Variant = (typeof VARIANTS)[number];

interface IButtonState {
  label?: string;
  icon?: 'plus';
  disabled?: boolean;
  isLoading?: boolean;
}

const DISABLED = { label: 'Disabled', disabled: true };
const BUTTON_STATES: IButtonState[] = [
  {},
  { label: 'Width Icon', icon: 'plus' },
  DISABLED,
  { label: 'Disabled Icon', disabled: true, icon: 'plus' },
  { label: 'Loading', isLoading: true },
];

export function ButtonStory() {
  return (
    <ButtonTable title="Forms | Button" sizes={['lg', 'md', 'sm']} states={BUTTON_STATES}>
      {(props) => <Button {...props} text={`Button ${props.variant}`} />}
    </ButtonTable>
  );
}

export function IconButtonStory() {
  return (
    <ButtonTable title="Forms | Icon Button" sizes={['lg', 'md', 'sm', 'xs']} states={[{}, DISABLED]}>
      {(props) => <IconButton {...props} icon="plus" accessibilityLabel={`Add, ${props.variant}`} />}
    </ButtonTable>
  );
}

interface IButtonTableProps<Size> {
  title: string;
  sizes: Size[];
  states: IButtonState[];
  children: (props: Omit<IButtonState, 'label'> & { size: Size; variant: Variant; inverted: boolean }) => ReactNode;
}

/** For each state a row of the three variants in each size. */
function ButtonTable<Size extends string>({ title, sizes, states, children }: IButtonTableProps<Size>) {
  return (
    <OnBothGrounds title={title} alignItems={undefined} paddingX={3} space={8}>
      {(inverted) => (
        <>
          <Row>{(variant) => <Text inverted={inverted}>{upperFirst(variant)}</Text>}</Row>
          {states.map(({ label, ...state }) => (
            <Fragment key={label ?? 'plain'}>
              {label && (
                <Text mt={5} textAlign="center" inverted={inverted}>
                  {label}
                </Text>
              )}
              {sizes.map((size) => (
                <Row key={size}>{(variant) => children({ ...state, size, variant, inverted })}</Row>
              ))}
            </Fragment>
          ))}
        </>
      )}
    </OnBothGrounds>
  );
}

function Row({ children }: { children: (variant: Variant) => ReactNode }) {
  return (
    <HStack width="100%" justifyContent="space-around">
      {VARIANTS.map((variant) => (
        <View key={variant} style={styles.cell}>
          {children(variant)}
        </View>
      ))}
    </HStack>
  );
}

// Even columns, unless a button is wider than its third.
const styles = StyleSheet.create({ cell: { minWidth: '30%', alignItems: 'center' } });
