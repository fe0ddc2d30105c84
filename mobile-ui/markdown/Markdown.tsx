import Renderer, {
  createMarkdownIt,
  type MarkdownStyleMap,
  type RenderRules,
} from '@ronradtke/react-native-markdown-display';
import { LoggerService } from 'app/config/logging/LoggerService';
import { urlOpener } from 'app/platform/urlOpener';
import { Link } from 'mobile-ui/link/Link';
import { getFontFamily } from 'mobile-ui/typography/getFontFamily';
import { Text } from 'react-native';

interface IMarkdownProps {
  children: string;
  /** Styles for each kind of node. Text inherits those of the nodes around it, so `body` styles plain text. */
  style?: MarkdownStyleMap;
  /** Other ways to draw single kinds of node. */
  rules?: RenderRules;
  /** Called with each pressed link, which opens in any case. */
  onLinkPress?: (link: string) => void;
}

// Left to itself, the renderer builds a new parser each time it draws.
const PARSER = createMarkdownIt();

/** Wraps the markdown renderer, for texts with a look of their own. Heavy: keep it off the first screens. */
export function Markdown({ children, style, rules, onLinkPress }: IMarkdownProps) {
  // Left to itself the renderer would call React Native's `Linking`, which misses the app's own links.
  function openLinkedPicture(link: string) {
    onLinkPress?.(link);
    urlOpener.open(link).catch((error) => LoggerService.error(error, { scope: 'Markdown.openLinkedPicture' }));
    return false;
  }

  const kitRules: RenderRules = {
    link: (node, words, _parents, styles) => (
      <Link key={node.key} link={node.attributes.href} style={styles.link} onPress={(link = '') => onLinkPress?.(link)}>
        {words}
      </Link>
    ),
    // The renderer's own code block needs a syntax highlighter and an icon font, which are left out of the bundle.
    fence: (node, _children, _parents, styles) => (
      <Text key={node.key} style={styles.code_block}>
        {node.content.trimEnd()}
      </Text>
    ),
  };

  return (
    <Renderer
      markdownit={PARSER}
      style={{ ...faces(), ...style }}
      rules={{ ...kitRules, ...rules }}
      onLinkPress={openLinkedPicture}
    >
      {children}
    </Renderer>
  );
}

// Bold and italic are fonts of their own. If `fontWeight` asked for bold as well, Android would take the system's font.
function faces(): MarkdownStyleMap {
  return {
    body: { fontFamily: getFontFamily({ weight: 400 }) },
    strong: { fontFamily: getFontFamily({ weight: 600 }), fontWeight: 'normal' },
    em: { fontFamily: getFontFamily({ italic: true }) },
  };
}
