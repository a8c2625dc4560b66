namespace Tovana.Contents.Coding.Dressing;

/// <summary>What a model does when something about it changes, what is heard then, and what it may say.</summary>
public sealed record Reaction(string Animation, string Sound, params string[] Remarks);
