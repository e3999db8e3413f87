import { useStartIsOver } from '@/navigation/useStartIsOver';
import { latePart } from '@/ui/latePart';

const BackgroundWork = latePart(async () => (await import('./BackgroundWork')).BackgroundWork);

export const AfterStart = () => useStartIsOver() && <BackgroundWork />;
