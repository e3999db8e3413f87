import { networkErrorDebugger } from '@/api/api';
import { setIsSlowStaticRef } from '@/api/networkFlags';

/** If this many pictures are being loaded again, the connection is slow. */
const tooMany = 20;

/**
 * Counts the pictures that are being loaded again, each address once. Tells the network provider when there are too
 * many.
 */
export class ImagesLoadingManager {
  loadingImagesMap: Record<string, true> = {};

  setImageLoading(uri: string) {
    this.loadingImagesMap[uri] = true;
    this.mapUpdated();
  }

  imageLoaded(uri: string) {
    delete this.loadingImagesMap[uri];
    this.mapUpdated();
  }

  tooMuchImagesAreLoading = () => Object.keys(this.loadingImagesMap).length >= tooMany;

  private mapUpdated() {
    const isSlow = this.tooMuchImagesAreLoading();
    setIsSlowStaticRef(isSlow);
    if (!isSlow) return;
    networkErrorDebugger.queueReport({
      state: 'static_loading',
      data: this.loadingImagesMap,
      timestamp: Date.now(),
      request_key: Math.random(),
    });
  }
}

export const imagesLoadingManager = new ImagesLoadingManager();
