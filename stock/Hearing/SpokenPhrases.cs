namespace Tovana.Stock;

/// <summary>
/// What a child may say at some place. A phrase that is missing is taken for one that sounds like it, so all that may come belongs here:
/// all twelve hours, also when three are asked for.
/// </summary>
/// <param name="Choices">What counts.</param>
/// <param name="Others">What may be said as well, and must not be taken for one of the choices.</param>
public sealed record SpokenPhrases(IReadOnlyList<string> Choices, IReadOnlyList<string> Others)
{
    private static readonly string[] s_numbers = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve"];

    public SpokenPhrases(params IReadOnlyList<string> choices) : this(choices, []) { }

    /// <summary>"One o'clock" to "twelve o'clock".</summary>
    public static IReadOnlyList<string> Hours { get; } = [.. s_numbers.Select(static number => $"{number} o'clock")];

    /// <summary>"Half past one" to "half past twelve".</summary>
    public static IReadOnlyList<string> HalfHours { get; } = [.. s_numbers.Select(static number => $"half past {number}")];

    /// <summary>What children say when nobody has asked them: for microphones that open by themselves.</summary>
    public static IReadOnlyList<string> Anything { get; } =
        ["hello", "mama", "yes", "no", "um", "okay", "oh no", "look", "I don't know", "what is that", "come here", "bye bye"];
}
