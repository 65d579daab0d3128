/** The guest has gone back from the camera, so nothing went wrong. */
export class CameraLeft extends Error {
  constructor() {
    super('The guest left the camera');
  }
}
