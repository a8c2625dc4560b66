namespace Tovana.Modules.Common.Sequences;

/// <summary>The effects of a <see cref="RequestStage"/>.</summary>
/// <param name="Bubble">The wish appears.</param>
/// <param name="Choice">Each choice pops up.</param>
/// <param name="Wrong">A choice isn't what is wanted.</param>
/// <param name="Flight">The right one flies to the friend.</param>
/// <param name="Joy">The friend has it.</param>
/// <param name="Bite">The friend eats it, where it does.</param>
public sealed record RequestSounds(string Bubble, string Choice, string Wrong, string Flight, string Joy, string Bite = "");
