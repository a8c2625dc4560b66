namespace Tovana.Modules.Common.Wendo;

/// <summary>What happens when the child has said one of these: a command, as it may be understood.</summary>
public sealed record Reaction(IReadOnlyList<string> answerList, Action onUnderstand);
