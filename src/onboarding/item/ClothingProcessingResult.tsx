import { useState } from 'react';
import type { UserClothingItem } from '@/api/records';
import { strings } from '@/i18n/strings';
import { Pager } from '@/ui/Pager';
import { LooksSlide } from './LooksSlide';
import { MatchSlide } from './MatchSlide';
import { ResultPage } from './ResultPage';
import { SaveItemSlide } from './SaveItemSlide';
import { SimilarItemsSlide } from './SimilarItemsSlide';

interface Props {
  garment: UserClothingItem;
  /** Ends the onboarding. */
  onFinish: () => void;
}

/** Shows step by step what the app does with the garment that the user has chosen. */
export function ClothingProcessingResult({ garment, onFinish }: Props) {
  const [page, setPage] = useState(0);
  const pages = [
    { title: strings.clothingProcessing_match, content: <MatchSlide garment={garment} /> },
    { title: strings.clothingProcessing_looks, content: <LooksSlide garment={garment} /> },
    { title: strings.clothingProcessing_similar, content: <SimilarItemsSlide garment={garment} /> },
    { title: strings.clothingProcessing_save, content: <SaveItemSlide garment={garment} /> },
  ];
  const isLast = page === pages.length - 1;
  return (
    <Pager
      page={page}
      keys={pages.map((_, i) => i)}
      renderPage={(i) => (
        <ResultPage
          title={pages[i].title}
          buttonText={i === pages.length - 1 ? strings.addToWardrobe : strings.next}
          onPress={isLast ? onFinish : () => setPage(page + 1)}
        >
          {pages[i].content}
        </ResultPage>
      )}
    />
  );
}
