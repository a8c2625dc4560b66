namespace Tovana.Stock;

/// <summary>A picture in pieces that wait for paint, those behind first, and what is drawn over them: eyes, a smile.</summary>
public sealed record Painting(string Name, IReadOnlyList<PaintPiece> Pieces, Picture? Details = null);
