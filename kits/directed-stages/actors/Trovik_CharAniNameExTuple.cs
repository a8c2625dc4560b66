namespace Tovana.Modules.Common.Trovik;

/// <summary>What a character plays with a line of a talk, and what it goes on with.</summary>
public readonly record struct Trovik_CharAniNameExTuple(string characterKey, string animationName, string nextLoopAnimationName = "idle");
