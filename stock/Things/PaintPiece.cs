namespace Tovana.Stock;

/// <summary>A part of a picture that can be painted: its shape, the colour that suits it, and where a number fits.</summary>
public sealed record PaintPiece(Shape Shape, Color Color, Vector2 Label)
{
    private const float Line = 9;

    /// <summary>How it looks in a colour, or still white, on a sheet as large as the whole picture.</summary>
    public Picture Look(Color? paint = null) => Picture.Draw($"piece {Label} {Color} {paint}", Paintings.Size, Paintings.Size, p =>
    {
        p.Fill(Shape, paint ?? Color.Rgb(0xFFFEFA));
        p.Within(Shape, p => p.Fill(Shape.Cut(Shape.Move(0, 10)), Colors.Ink.WithAlpha(paint is null ? 0.04f : 0.12f)));
        p.Stroke(Shape, paint is { } color ? color.Darker(0.28f) : Color.Rgb(0x9C93B8), Line);
    });
}
