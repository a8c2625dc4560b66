namespace Tovana.Modules.Common.BrovanBase;

/// <summary>What the child can write back to a friend, and what comes back then.</summary>
/// <param name="Shows">What stands on its card, and in its message.</param>
/// <param name="Says">The key of what the message says.</param>
/// <param name="Reply">The key of what the friend answers.</param>
/// <param name="Looks">What the friend's message shows.</param>
public sealed record WrittenAnswer(Picture Shows, string Says, string Reply, Picture Looks);
