import type { ComponentProps } from 'react';
import { Text } from '@/ui/Text';
import { useStyles } from '@/ui/useStyles';
import { SlideWrap } from './SlideWrap';
import { StoryHeading } from './StoryHeading';
import { StoryPicture } from './StoryPicture';
import { summaryStyles } from './summaryStyles';

type Props = ComponentProps<typeof StoryPicture> & { title?: string; text?: string };

/** A slide that asks nothing: a picture, a heading and a text. */
export function StorySlide({ title, text, ...picture }: Props) {
  const styles = useStyles(summaryStyles);
  return (
    <SlideWrap style={styles.slide}>
      <StoryPicture {...picture} />
      {title && <StoryHeading>{title}</StoryHeading>}
      {text && <Text style={styles.words}>{text}</Text>}
    </SlideWrap>
  );
}
