namespace Tovana.Modules.Common.Trovik;

/// <summary>A line, and what characters play with it.</summary>
/// <param name="sound">The line's key.</param>
/// <param name="animation">What each of them plays.</param>
/// <param name="delay">A pause after it, when another one follows.</param>
/// <param name="aniSyncFrontOffset">How long after the beginning of the line they begin, where they play as long as it is.</param>
/// <param name="aniSyncBackOffset">How much longer than the line they go on there.</param>
public readonly record struct Trovik_Talk(string sound, Trovik_CharAniNameExTuple[] animation, float delay = 0, float aniSyncFrontOffset = 0, float aniSyncBackOffset = 0);
