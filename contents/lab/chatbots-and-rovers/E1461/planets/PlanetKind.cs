namespace Tovana.Contents.Exp.E1461;

/// <summary>The sun or a planet.</summary>
/// <param name="Grey">What it looks like under the dust.</param>
/// <param name="At">Its middle.</param>
/// <param name="Height">How large it is.</param>
/// <param name="Line">What is said when it is clean.</param>
/// <param name="Facts">What else there is to know of it.</param>
public sealed record PlanetKind(Picture Look, Picture Grey, Vector2 At, float Height, string Line, params string[] Facts);
