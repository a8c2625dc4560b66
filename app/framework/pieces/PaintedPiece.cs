using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A piece of a picture: white until somebody paints it. Its collider has its shape, and its node lies in its middle.</summary>
public sealed class PaintedPiece : Component
{
    private const int Corners = 28;
    private const float PaintSeconds = 0.5f, NumberSize = 96;

    private PaintPiece _piece = null!;
    private float _height;
    private Vector2 _middle;
    private int _order;

    /// <summary>The colour that suits it.</summary>
    public Color Color => _piece.Color;

    public bool IsPainted { get; private set; }

    /// <summary>Its number; empty at first, and gone when it is painted.</summary>
    public TextRenderer Number { get; private set; } = null!;

    internal static PaintedPiece Add(Node parent, PaintPiece piece, float height, int order)
    {
        var (scale, middle) = (height / Paintings.Size, piece.Shape.Bounds.Center * (height / Paintings.Size));
        var node = new Node("piece", parent) { LocalPosition = new(middle, 0) };
        var painted = node.Add<PaintedPiece>(own => (own._piece, own._height, own._middle, own._order) = (piece, height, middle, order));
        node.Picture(piece.Look(), -middle, height, order);
        painted.Number = node.Words("", (piece.Label * scale) - middle, NumberSize * scale, Colors.Ink, order + 2);
        node.Add<PolygonCollider>(area => (area.Points, area.IsTrigger) = ([.. piece.Shape.Edge(Corners).Select(corner => (corner * scale) - middle)], true));
        return painted;
    }

    /// <summary>Colour spreads over it: the one that suits it, or another.</summary>
    public Task Paint(Color? color = null)
    {
        IsPainted = true;
        Number.FadeTo(0, PaintSeconds);
        var paint = Node.Picture(_piece.Look(color ?? Color), -_middle, _height, _order + 1);
        paint.Color = Color.White.WithAlpha(0);
        return paint.FadeTo(1, PaintSeconds).Finished(Lifetime.Token);
    }
}
