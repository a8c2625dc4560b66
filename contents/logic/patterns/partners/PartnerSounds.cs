namespace Tovana.Contents.Logic.Patterns;

/// <summary>The effects of a <see cref="PartnerStage"/>.</summary>
/// <param name="Wrong">A picture doesn't belong there.</param>
/// <param name="Right">The right one flies to its place.</param>
/// <param name="Clear">Both pairs are together. What is left out isn't heard.</param>
/// <param name="Landed">It has come there.</param>
/// <param name="Choice">Each picture pops up.</param>
public sealed record PartnerSounds(string Wrong, string Right, string Clear = "", string Landed = "", string Choice = "");
