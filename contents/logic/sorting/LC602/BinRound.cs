namespace Tovana.Contents.Logic.LC602;

/// <summary>A few bins, and what they eat.</summary>
/// <param name="Hi">What is said while they roll in.</param>
/// <param name="Question">The task.</param>
/// <param name="Smile">What they say when they are full.</param>
/// <param name="Things">They take on the colours of the bins in turns.</param>
public sealed record BinRound(Backdrop Where, string Hi, string Question, string Smile, BinColour[] Bins, params string[] Things);
