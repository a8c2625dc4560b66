namespace Tovana.Contents.Logic.LM601;

/// <summary>Somebody plays some drums in some place.</summary>
/// <param name="Drums">From the left.</param>
/// <param name="Order">The places of the drums that are beaten.</param>
/// <param name="Look">What is said before the child listens, when it shall play, and when it has done so.</param>
public sealed record DrumRound(Backdrop Where, SkeletonData Drummer, DrumKind[] Drums, int[] Order, string Look, string Question, string Told);
