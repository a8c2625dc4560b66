namespace Tovana.Modules.Common.Trovik;

/// <summary>What a character goes on doing, and a pause before the next one begins.</summary>
public readonly record struct Trovik_LoopTalk(string characterKey, string animationName, float delay = 0);
