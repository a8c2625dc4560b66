namespace Tovana.Contents.Math.Polygons;

/// <summary>A box that has to be filled.</summary>
/// <param name="Plan">Its lid.</param>
/// <param name="Missing">Which pieces of the lid are missing.</param>
/// <param name="Offer">What the child chooses from, from left to right.</param>
/// <param name="Side">How long a side is.</param>
/// <param name="Task">The key of what the child is asked.</param>
/// <param name="Ending">The key of what is said about the full lid.</param>
internal sealed record LidRound(LidPlan Plan, int[] Missing, Polygon[] Offer, float Side, string Task, string Ending);
