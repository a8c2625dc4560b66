namespace Tovana.Contents.Logic.DotLines;

/// <summary>The effects of a <see cref="DotsStage"/>.</summary>
/// <param name="Appear">The dots come.</param>
/// <param name="Touch">The child takes a dot, or the hand shows that.</param>
/// <param name="Connect">A line has reached a dot.</param>
/// <param name="Wrong">A line has missed out a dot, or goes along one that is there already.</param>
/// <param name="Right">All dots are joined.</param>
/// <param name="Back">A line that has joined nothing is gone again.</param>
public sealed record DotSounds(string Appear, string Touch, string Connect, string Wrong, string Right, string Back);
