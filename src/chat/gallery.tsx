import { press, shown } from '@/ui/gallery/shown';
import { AdoptionSuggestionBanner } from './banners/AdoptionSuggestionBanner';

/** The invitations to the chat. */
export const chat = [
  shown('AdoptionSuggestionBanner', {
    outfits: (
      <AdoptionSuggestionBanner
        text="Message AI Stylist to get outfit you’re dreaming of"
        buttonText="GET OUTFIT"
        graphics="animatedLook"
        onPress={press}
      />
    ),
    clothes: (
      <AdoptionSuggestionBanner
        text="Message me & I'll reveal the item that aligns with your Style"
        buttonText="TRY NOW"
        graphics="bottoms"
        onPress={press}
      />
    ),
  }),
];
