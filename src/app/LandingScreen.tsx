import { SplashScreenWithStatus } from './SplashScreenWithStatus';

export default function LandingScreen() {
  return <SplashScreenWithStatus status="Loading" />;
}
