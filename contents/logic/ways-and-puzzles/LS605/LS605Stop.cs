namespace Tovana.Contents.Logic.LS605;

/// <summary>A hole in the road, and the house behind it.</summary>
/// <param name="Friend">Who lives there.</param>
/// <param name="Color">The colour of blocks and roof.</param>
/// <param name="Blocks">What fills the hole.</param>
/// <param name="Loose">The order in which all blocks lie there.</param>
/// <param name="Strays">Halves of other holes.</param>
/// <param name="Talk">What is said at the hole and before the house.</param>
/// <param name="Bye">What the friend says at its door.</param>
public sealed record LS605Stop(SkeletonData Friend, Color Color, Shape[] Blocks, int[] Loose, Shape[] Strays, RoadTalk Talk, string Bye);
