import { os } from 'app/platform/os';
import { unit } from 'mobile-ui/grid/unit';
import { useOnLayout } from 'mobile-ui/hooks/useOnLayout';
import { ListTableEditableContext } from 'mobile-ui/list-table/EditableTableContext';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { createElement, Fragment, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import type { INavBarProps } from './INavBarProps';
import { NavBackButton } from './NavBackButton';
import { NavButton } from './NavButton';
import { NavContainer } from './NavContainer';
import { NavTitle } from './NavTitle';
import { useNavBarTheme } from './useNavBarTheme';

const BUTTON_WIDTH = unit(7);

// As separate children, so that screens need not give their buttons keys.
const inOrder = (buttons: readonly ReactNode[] = []) => createElement(Fragment, null, ...buttons);

/** The top bar of a screen. While lists are being edited, every bar offers "select all" in place of its buttons. */
export function NavBar(props: INavBarProps) {
  const { title, editable, showBackButton = true, forceLeftAlignmentOfTitle = false, testID = 'NavBar' } = props;
  const { statusBar, background, elementsColor, labelColor } = useNavBarTheme(props);
  const { editing, selectAll, selectedItems = [], ...table } = useContext(ListTableEditableContext);
  const [rightSection, onRightLayout] = useOnLayout();

  const isIos = os.name === 'ios';
  // On iOS the left section is as wide as the right one, which keeps the title in the middle.
  const mirroredWidth = forceLeftAlignmentOfTitle ? BUTTON_WIDTH : (rightSection.width ?? BUTTON_WIDTH);
  const shownTitle =
    editable && editing ? mobileUITranslation('EDITOR.EDITING_LABEL', { selected: selectedItems.length }) : title;

  // One button for both steps, so that it keeps the keyboard focus.
  const editButton = (
    <NavButton
      label={mobileUITranslation(editing ? 'NAV_BAR.CANCEL' : 'NAV_BAR.EDIT')}
      labelColor={labelColor}
      onPress={editing ? table.finishEditing : table.startEditing}
      testID={`${testID}-${editing ? 'cancel' : 'edit'}`}
    />
  );

  return (
    <NavContainer
      statusBar={statusBar}
      background={background}
      showShadow={props.showShadow}
      showBorderBottom={props.showBorderBottom}
      containerStyles={props.style}
      isModal={props.isModal}
      useSafeArea={props.useSafeArea}
      disableStatusBar={props.disableStatusBar}
      testID={testID}
    >
      <View testID={`${testID}-buttons-container`} style={[styles.section, isIos && { minWidth: mirroredWidth }]}>
        {editing ? (
          <NavButton
            label={mobileUITranslation('EDITOR.SELECT_ALL')}
            labelColor={labelColor}
            onPress={selectAll ? table.unSelectAll : table.setSelectAll}
            testID={`${testID}-select-all-button`}
          />
        ) : (
          <>
            {showBackButton && (
              <NavBackButton {...props} elementsColor={elementsColor} testID={`${testID}-back-button`} />
            )}
            {inOrder(props.leftButtons)}
          </>
        )}
      </View>
      {shownTitle ? (
        <NavTitle
          title={shownTitle}
          color={elementsColor}
          forceLeft={forceLeftAlignmentOfTitle}
          style={props.titleStyle}
          testID={`${testID}-title`}
        />
      ) : null}
      {!title && props.titleComponent}
      {!props.disableRightButtons && (
        <View onLayout={onRightLayout} style={[styles.section, styles.right, isIos && { minWidth: BUTTON_WIDTH }]}>
          {editable ? editButton : !editing && inOrder(props.rightButtons)}
        </View>
      )}
    </NavContainer>
  );
}

const styles = StyleSheet.create({
  section: { flexDirection: 'row', alignSelf: 'stretch', alignItems: 'center', justifyContent: 'space-between' },
  right: { paddingRight: unit(1) },
});
