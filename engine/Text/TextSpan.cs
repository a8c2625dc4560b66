namespace Tovana.Engine;

/// <summary>A part of a text with one look.</summary>
internal readonly record struct TextSpan(string Text, Color? Color, float Scale, int Link);
