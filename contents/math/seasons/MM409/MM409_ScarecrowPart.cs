namespace Tovana.Contents.Math.MM409;

/// <summary>A part for a scarecrow.</summary>
public sealed class MM409_ScarecrowPart : FigurePart;
