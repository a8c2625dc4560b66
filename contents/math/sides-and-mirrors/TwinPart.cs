namespace Tovana.Contents.Math.SidesAndMirrors;

/// <summary>A piece of a picture, drawn where it belongs on the half that is complete. The line in the middle goes through the origin.</summary>
internal sealed record TwinPart(string Name, Color Color, Shape Outline, Action<Painter>? Detail = null)
{
    private const float Edge = 6;

    public Vector2 Middle => Outline.Bounds.Center;

    public Vector2 Size => Outline.Bounds.Size + new Vector2(2 * Edge);

    public Picture Piece => Draw(Paint);

    /// <summary>Shows where the piece is missing.</summary>
    public Picture Gap => Draw(p =>
    {
        p.Fill(Outline, Color.White.WithAlpha(0.55f));
        p.Stroke(Outline, Colors.Ink.WithAlpha(0.35f), Edge);
    });

    public void Paint(Painter p)
    {
        p.Fill(Outline, Color);
        if (Detail is not null)
            p.Within(Outline, Detail);
        p.Stroke(Outline, Color.Darker(0.25f), Edge);
    }

    private Picture Draw(Action<Painter> draw) => Picture.Draw(Name, Size.X, Size.Y, p => p.At(-Middle.X, -Middle.Y, draw));
}
