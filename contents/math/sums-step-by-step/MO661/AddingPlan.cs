namespace Tovana.Contents.Math.MO661;

/// <summary>
/// Three sums with things. The first fits into a column without carrying, the first two numbers of the second make ten, and the third goes
/// past ten.
/// </summary>
public sealed record AddingPlan(CounterLook Look, Func<Vector2, Picture> SmallBox, int[] First, int[] Second, int[] Third, AddingPlace[] Scenery);

/// <summary>Where a sum is found, and who looks on: from the floor, and at another place when the numbers are alone.</summary>
public sealed record AddingPlace(Backdrop Backdrop, SkeletonData Friend, Vector2 BesideThings, Vector2 BesideNumbers);
