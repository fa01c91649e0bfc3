/** Whether a sheet closes that a finger lets go of: it was moved far enough, or fast. Distances in points, by second. */
export function isDraggedShut(distance: number, speed: number, height: number) {
  const enough = 0.2 * height;
  const target = distance + 0.05 * speed; // where it would glide to
  return distance >= enough || target >= enough + 50 || (speed > 3000 && target > 0);
}
