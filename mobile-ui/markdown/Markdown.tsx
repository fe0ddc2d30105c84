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
  /** By node kind. Text takes over the styles of the nodes around it, so `body` is the plain text. */
  style?: MarkdownStyleMap;
  /** Replace the drawing of node kinds. */
  rules?: RenderRules;
  /** Told of a pressed link, which opens either way. */
  onLinkPress?: (link: string) => void;
}

// Left to itself, the renderer builds a new parser each time it draws.
const PARSER = createMarkdownIt();

/** The one way to the markdown renderer, for texts that need a look of their own. Heavy: keep it off the first screens. */
export function Markdown({ children, style, rules, onLinkPress }: IMarkdownProps) {
  // The renderer's own way of opening would go round the door, and miss the app's own links.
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
    // The renderer's own needs a syntax highlighter and an icon font, which are left out of the bundle.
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

// Each face is a font of its own: asked for a bold or slanted one of it, Android takes the system's font.
function faces(): MarkdownStyleMap {
  return {
    body: { fontFamily: getFontFamily({ weight: 400 }) },
    strong: { fontFamily: getFontFamily({ weight: 600 }), fontWeight: 'normal' },
    em: { fontFamily: getFontFamily({ italic: true }), fontStyle: 'normal' },
  };
}
