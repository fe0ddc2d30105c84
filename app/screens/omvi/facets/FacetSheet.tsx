import { BottomSheet } from 'app/components/bottom-sheet/BottomSheet';
import type { IBottomSheetHandle } from 'app/components/bottom-sheet/IBottomSheetProps';
import { I18n } from 'app/config/translations/I18n';
import { os } from 'app/platform/os';
import { WellbeingColors } from 'mobile-ui/colors/WellbeingColors';
import { unit } from 'mobile-ui/grid/unit';
import { Icon } from 'mobile-ui/icons/Icon';
import { IconName } from 'mobile-ui/icons/IconName';
import { mobileUITranslation } from 'mobile-ui/mobileUITranslation';
import { useScreenDimensions } from 'mobile-ui/responsive/useScreenDimensions';
import { TabView } from 'mobile-ui/tab-view/TabView';
import { Touchable } from 'mobile-ui/touchable/Touchable';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { generateCategoryRoute, type KnownFacet } from '../rules/facetDetails';
import { FacetTabBar } from './FacetTabBar';
import { TabFacetScene } from './TabFacetScene';

export interface IFacetSheetHandle {
  /** Opens the sheet on the facet with this index, whichever tab was shown last. */
  open(index: number): void;
}

const HANDLE_HEIGHT = unit(4);

/** The details of the facets, one tab for each. */
export function FacetSheet({ category, ref }: { category: KnownFacet[]; ref: Ref<IFacetSheetHandle> }) {
  const sheet = useRef<IBottomSheetHandle>(null);
  const [currentIndex, setCurrentIndex] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const statusBarHeight = os.name === 'android' ? StatusBar.currentHeight || unit(3) : 0;
  const openHeight = useScreenDimensions().height - unit(6) - statusBarHeight;

  useImperativeHandle(ref, () => ({
    open(index) {
      setCurrentIndex(index);
      setIsOpen(true);
      sheet.current?.snapTo(1);
    },
  }));

  // The tabs exist only while the sheet is up, so every opening shows them from their tops.
  const renderContent = () =>
    isOpen && (
      <View style={{ height: openHeight - HANDLE_HEIGHT }}>
        <TabFacetDetails
          category={category}
          currentIndex={currentIndex}
          onIndexChange={setCurrentIndex}
          onClose={() => sheet.current?.snapTo(0)}
        />
      </View>
    );

  return (
    <BottomSheet
      ref={sheet}
      label={I18n.t('OMVI.RESULT.BY_CATEGORY')}
      snapPoints={[0, openHeight]}
      enabledContentGestureInteraction={false}
      renderContent={renderContent}
      onClose={() => setIsOpen(false)}
    />
  );
}

interface ITabFacetDetailsProps {
  category: KnownFacet[];
  currentIndex: number;
  onIndexChange: (index: number) => void;
  onClose: () => void;
}

function TabFacetDetails({ category, currentIndex, onIndexChange, onClose }: ITabFacetDetailsProps) {
  const tabs = { routes: generateCategoryRoute(category), index: currentIndex, onIndexChange };
  return (
    <>
      <Touchable
        accessibilityLabel={mobileUITranslation('CLOSE')}
        hitSlop={20}
        style={styles.close}
        onPress={onClose}
        testID="FacetSheet-close"
      >
        <Icon name={IconName.Close} size={28} color={WellbeingColors.SheetClose} />
      </Touchable>
      <FacetTabBar {...tabs} />
      <TabView {...tabs} renderScene={({ item }) => <TabFacetScene item={item} />} />
    </>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-start', marginBottom: unit(1.5), marginHorizontal: unit(2) },
});
