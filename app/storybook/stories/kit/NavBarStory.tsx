/*
 * Shows the navigation bar in its dark, light and editable forms, with various titles, buttons and
 * backgrounds. Shared settings come from one object that is spread into each bar. The editable
 * bars are also tied together by a context whose editing flag lives in the story's state.
 */
import { Header } from 'app/components/legacy/Header';
import { Section } from 'app/storybook/Section';
import { Story } from 'app/storybook/Story';
import { Color } from 'mobile-ui/colors/Color';
import { unit } from 'mobile-ui/grid/unit';
import { ListTableEditableContext } from 'mobile-ui/list-table/EditableTableContext';
import { NavBar } from 'mobile-ui/nav-bar/NavBar';
import { NavButton } from 'mobile-ui/nav-bar/NavButton';
import { NavButtonsIcons } from 'mobile-ui/nav-bar/NavButtonsIcons';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

/**
 * The buttons reach the light bars as finished elements, so each is given its tint here.
 */
const ink = Color.Text.DarkGray;
/**
 * These bars sit in the middle of a page, not at the top of the screen, so safe area and status
 * bar handling are switched off. It is spread first, which lets a prop written after it win.
 */
const bar = { useSafeArea: false, disableStatusBar: true, onGoBack: () => true };

export function NavBarStory() {
  const [editing, setEditing] = useState(false);
  // Both editable bars read this one value, so starting to edit from one of them changes the flag
  // for the other too.
  const table = { editing, startEditing: () => setEditing(true), finishEditing: () => setEditing(false) };

  // Right-hand buttons are passed as arrays, so each element needs its own key.
  return (
    <Story>
      <Section title="Dark theme" style={styles.bars}>
        <NavBar {...bar} title="Minhas sessões" />
        <NavBar
          {...bar}
          title="Como lidar com a ansiedade no trabalho"
          rightButtons={[<NavButton.Heart key="save" />, <NavButton.Share key="share" />]}
        />
        <Header>
          <NavBar
            {...bar}
            title="Diário"
            background="transparent"
            rightButtons={[
              <NavButton.Text key="today" text="Hoje" rightIcon={{ name: 'calendar', color: Color.White }} />,
            ]}
          />
        </Header>
      </Section>
      <Section title="Light theme" style={styles.bars}>
        <NavBar
          {...bar}
          themeColor="light"
          showBorderBottom
          title="Biblioteca"
          rightButtons={[
            <NavButton.Search key="search" tintColor={ink} />,
            <NavButton.HeartFill key="saved" tintColor={ink} />,
          ]}
        />
        <NavBar
          {...bar}
          themeColor="light"
          showShadow
          title="Perfil"
          iconBackButton={NavButtonsIcons.Close}
          rightButtons={[
            <NavButton.Tooltip key="help" tintColor={ink} />,
            <NavButton.Settings key="settings" tintColor={ink} />,
          ]}
        />
        <NavBar
          {...bar}
          themeColor="light"
          title="Filtros"
          showBackButton={false}
          rightButtons={[<NavButton.Close key="close" tintColor={ink} />]}
        />
      </Section>
      <Section title="Editable" style={styles.bars}>
        <ListTableEditableContext value={table}>
          <NavBar {...bar} editable themeColor="light" title="Notificações" />
          <NavBar {...bar} editable title="Notificações" />
        </ListTableEditableContext>
      </Section>
    </Story>
  );
}

/**
 * The negative margin lets the bars reach past the section's sides by unit(2), and the zero
 * padding keeps them from being pushed in again.
 */
const styles = StyleSheet.create({ bars: { padding: 0, marginHorizontal: -unit(2), backgroundColor: 'transparent' } });
