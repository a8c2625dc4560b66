using Tovana.Contents.Logic.LS605.Scripts;

namespace Tovana.Contents.Logic.LS605;

/// <summary>A hole in the road, and the house behind it.</summary>
/// <param name="Friend">Who lives there.</param>
/// <param name="Color">The colour of blocks and roof.</param>
/// <param name="Blocks">What fills the hole.</param>
/// <param name="Loose">The order in which all blocks lie there.</param>
/// <param name="Strays">Halves of other holes.</param>
/// <param name="Fright">What somebody says at the hole.</param>
/// <param name="Task">What the narrator says then.</param>
/// <param name="Wrong">Why a block doesn't fit. One that belongs into another part of the hole is <see cref="Elsewhere"/>.</param>
/// <param name="Joy">What the friend says about the mended road.</param>
/// <param name="Home">What the friend says when it sees its house.</param>
/// <param name="Bye">And when it stands there.</param>
public sealed record LS605Stop(
    SkeletonData Friend, Color Color, Shape[] Blocks, int[] Loose, Shape[] Strays, string Fright, string Task, string Wrong, string Joy, string Home, string Bye)
{
    /// <summary>What is said about a block that fits another part of the hole.</summary>
    public string Elsewhere => Strays.Length > 0 ? LS605_SoundKey.other_half : Wrong;
}
