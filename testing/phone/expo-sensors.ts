type Reading = { x: number; y: number; z: number };

const listeners = new Set<(reading: Reading) => void>();

/** Sends a reading of the sensor. Without a call there are none, as on a phone whose sensors are off. */
export const measure = (reading: Reading) => listeners.forEach((hear) => hear(reading));

export const Accelerometer = {
  setUpdateInterval() {},
  addListener(listener: (reading: Reading) => void) {
    listeners.add(listener);
    return { remove: () => void listeners.delete(listener) };
  },
};
