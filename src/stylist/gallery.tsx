import type { Score } from '@/api/records';
import { press, shown } from '@/ui/gallery/shown';
import { CosmeticsBanner } from './CosmeticsBanner';
import { HangerCircle } from './HangerCircle';
import { AddItemsBanner } from './home/AddItemsBanner';
import { AdviceOnItemBanner } from './home/AdviceOnItemBanner';
import { ChatSuggestionHorizontalList } from './home/ChatSuggestionHorizontalList';
import MatchesMovedModal from './home/MatchesMovedModal';
import { Verdict } from './MatchBanner';
import { MatchingWith } from './match/MatchingWith';
import { StyleInvitation } from './match/StyleInvitation';
import { WebWidgetOldScreen } from './older/WebWidgetOldScreen';
import { ButtonForCard } from './parts/ButtonForCard';
import { LoaderShoppingAssistantList, ShopWithYou } from './ShopWithYou';
import { OnlineShoppingModal } from './webshop/OnlineShoppingModal';

const score = (value: number, details: Partial<Score['details']>): Score => ({
  score: value,
  match: value >= 50,
  weights: { color: 40, shape: 25, print: 20, fabric: 15 },
  details: { color: true, shape: true, print: true, fabric: true, ...details },
  message_1: '',
  message_4: '',
});

/** How well a garment suits the user. */
export const matches = [
  shown('MatchBanner', {
    'a full match': <Verdict scoreCompatibility={score(100, {})} />,
    'a match in part': <Verdict scoreCompatibility={score(65, { print: false, fabric: false })} />,
    'none, and the shape is not judged': <Verdict scoreCompatibility={score(20, { color: false, shape: null })} />,
    'waited for': <Verdict />,
    'for who has no types yet': <StyleInvitation />,
  }),
  shown('MatchingWith', {
    'three garments': <MatchingWith amountOfMatchedItems={3} onPress={press} isLoading={false} />,
    none: <MatchingWith isLoading={false} />,
  }),
  shown('HangerCircle', {
    plain: <HangerCircle />,
    large: <HangerCircle iconStyle={{ width: 50, height: 50 }} iconSize={26} />,
  }),
  shown('ShopWithYou', { shops: <ShopWithYou />, 'waited for': <LoaderShoppingAssistantList /> }),
  shown('OnlineShoppingModal', { content: <OnlineShoppingModal /> }),
  shown('WebWidgetOldScreen', { 'in no tab any more': <WebWidgetOldScreen /> }),
];

/** Invitations on the home screen and in the shop's tab. */
export const invitations = [
  shown('AddItemsBanner', { plain: <AddItemsBanner /> }),
  shown('AdviceOnItemBanner', { plain: <AdviceOnItemBanner /> }),
  shown('ButtonForCard', { plain: <ButtonForCard text="Start" onPress={press} /> }),
  shown('ChatSuggestionHorizontalList', { plain: <ChatSuggestionHorizontalList /> }),
  shown('CosmeticsBanner', { plain: <CosmeticsBanner /> }),
  shown('MatchesMovedModal', { plain: <MatchesMovedModal /> }),
];
