namespace Tovana.Contents.Logic.Patterns;

/// <summary>The effects of a <see cref="PartnerStage"/>.</summary>
/// <param name="Choice">Each picture pops up.</param>
/// <param name="Wrong">A picture doesn't belong there.</param>
/// <param name="Right">The right one flies to its place.</param>
/// <param name="Clear">Both pairs are together.</param>
/// <param name="Landed">It has come there; nothing without it.</param>
public sealed record PartnerSounds(string Choice, string Wrong, string Right, string Clear, string Landed = "");
