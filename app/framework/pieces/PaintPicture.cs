using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A picture in white pieces with numbers. Each can be touched in its own shape, and painted.</summary>
public sealed class PaintPicture : Component
{
    /// <summary>Its pieces; those before others come later.</summary>
    public IReadOnlyList<PaintedPiece> Pieces { get; private set; } = [];

    public bool IsPainted => Pieces.All(static piece => piece.IsPainted);

    internal static PaintPicture Add(Node parent, Painting painting, Vector2 at, float height, int order)
    {
        var picture = new Node(painting.Name, parent) { LocalPosition = new(at, 0) }.Add<PaintPicture>();
        picture.Pieces = [.. painting.Pieces.Select((piece, i) => PaintedPiece.Add(picture.Node, piece, height, order + (i * 3)))];
        if (painting.Details is { } details)
            picture.Node.Picture(details, Vector2.Zero, height, order + (painting.Pieces.Count * 3));
        return picture;
    }
}
