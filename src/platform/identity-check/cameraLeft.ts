/** Thrown when the guest closes the camera, to tell that from a failure. */
export class CameraLeft extends Error {
  constructor() {
    super('The guest left the camera');
  }
}
