namespace Tovana.Contents.Logic.Patterns;

/// <summary>The effects of a <see cref="HopStage"/>.</summary>
/// <param name="Hop">Each hop.</param>
/// <param name="Blink">The gap asks for something.</param>
/// <param name="Choice">Each choice pops up.</param>
/// <param name="Wrong">A choice isn't the right one.</param>
/// <param name="Right">The right one fills the gap.</param>
/// <param name="Open">The chest opens.</param>
/// <param name="Joy">What was in it comes out.</param>
/// <param name="Smoke">It is put on in a cloud of smoke.</param>
/// <param name="Oh">Is heard from whoever hops when a choice is wrong.</param>
/// <param name="Cheer">Is heard from whoever hops when the way leads on; nothing without it.</param>
/// <param name="Sigh">Is heard from whoever hops while the child thinks; nothing without it.</param>
public sealed record HopSounds(string Hop, string Blink, string Choice, string Wrong, string Right, string Open, string Joy, string Smoke, string Oh, string Cheer = "", string Sigh = "");
