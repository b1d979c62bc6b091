/*
 * Loads the legal text for the build's country, parses it as Markdown and draws it in a scrolling
 * card. The screen keeps a single text state that moves from loading to either a document or a
 * failure, and the error view can start the load again. Once loaded, the text is split into
 * blocks, and each block draws its spans as plain text or links.
 */
import { Card } from '@components/Card';
import { CustomText } from '@components/CustomText';
import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { Separator } from '@components/Separator';
import { BUILD_COUNTRY } from '@constants/countries';
import { isIos } from '@constants/device';
import { openOutside } from '@platform/links/openOutside';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { margins } from '@theme/margins';
import { memo, useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { addressOf, type Block, parseMarkdown } from './markdown';

/** The documents. Each is loaded only when it is opened. */
const documents = {
  cl: () => import('./texts/cl'),
  cr: () => import('./texts/cr'),
  es: () => import('./texts/es'),
  gt: () => import('./texts/gt'),
  pa: () => import('./texts/pa'),
  pt: () => import('./texts/pt'),
};

/**
 * Indexed by heading level, so "### 2.1" has level 3 and gets thirdHeadingFont. Levels start at 1,
 * which leaves index 0 empty, and level 2 is empty because MarkdownBlock draws it as a Separator.
 */
const headingFonts = [
  undefined,
  { fistHeadingFont: true },
  undefined,
  { thirdHeadingFont: true },
  { quarterHeadingFont: true },
];

const MarkdownLink = ({ text, href }: { text: string; href: string }) => (
  <CustomText bold oceanGreen onPress={() => openOutside(addressOf(href))} style={styles.link}>
    {text}
  </CustomText>
);

/**
 * Plain spans are returned as bare strings, so this must be rendered inside a text component.
 */
const Spans = ({ spans }: Pick<Block, 'spans'>) =>
  spans.map(({ text, href }, index) =>
    // biome-ignore lint/suspicious/noArrayIndexKey: the texts never change
    href ? <MarkdownLink key={index} text={text} href={href} /> : text,
  );

const MarkdownBlock = ({ kind, level, spans }: Block) => {
  // Separator takes one string, so the spans are joined into plain text here. This case must come
  // before the general heading case.
  if (kind === 'heading' && level === 2) {
    return <Separator text={spans.map(({ text }) => text).join('')} style={styles.section} />;
  }
  if (kind === 'heading')
    return (
      <CustomText {...headingFonts[level]} textProps={{ role: 'heading' }} style={styles.heading}>
        <Spans spans={spans} />
      </CustomText>
    );
  if (kind === 'item')
    return (
      <View style={styles.item}>
        <CustomText style={styles.bullet}>○</CustomText>
        <CustomText primary style={styles.itemText}>
          <Spans spans={spans} />
        </CustomText>
      </View>
    );
  return (
    <CustomText primary>
      <Spans spans={spans} />
    </CustomText>
  );
};

/**
 * Memoized so that the long document is parsed again only when its text changes.
 */
const MarkdownText = memo(({ text }: { text: string }) =>
  // biome-ignore lint/suspicious/noArrayIndexKey: the texts never change
  parseMarkdown(text).map((block, index) => <MarkdownBlock key={index} {...block} />),
);
MarkdownText.displayName = 'MarkdownText';

/** The legal documents that customers accept. */
export const TermsAndConditions = () => {
  // An empty string means loading, null means that loading failed, and anything else is the
  // document.
  const [text, setText] = useState<string | null>('');

  const load = useCallback(async () => {
    // On a retry the state is still null, so this replaces the error view with the loader.
    setText('');
    try {
      // The import is awaited inside the try, so a rejected one ends in the catch. The text is the
      // module's default export.
      setText((await documents[BUILD_COUNTRY]()).default);
    } catch {
      setText(null);
    }
  }, []);

  // load keeps the same identity between renders, so this runs on mount and not after every state
  // change.
  useEffect(() => {
    load();
  }, [load]);

  if (text === null) return <ErrorState handleError={load} />;
  if (text === '') return <Loader />;
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <Card style={styles.card}>
        <MarkdownText text={text} />
      </Card>
    </ScrollView>
  );
};

/** The font of texts that contain links. */
const { fontSize, lineHeight } = fonts.primaryTextAndInputFont;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.wildSand },
  content: { padding: margins.card.around },
  card: { gap: 10, padding: margins.card.within },
  section: { marginTop: 10 },
  heading: { paddingTop: 10 },
  item: { flexDirection: 'row', gap: 10 },
  link: { fontSize, lineHeight },
  /** iPhones draw this character larger than other phones. */
  bullet: isIos ? { fontSize: 10 } : {},
  itemText: { flex: 1 },
});
