namespace Tovana.Contents.Math.MO618;

/// <summary>Something that Vuda has drawn, still without colour.</summary>
public sealed class MO618_DrawPaper : SumTarget
{
    private const float PaintSeconds = 2;

    private SpriteRenderer _drawing = null!;
    private Func<Color, Picture> _painted = null!;
    private float _height;

    /// <param name="pale">How it looks without colour.</param>
    /// <param name="painted">How it looks in a colour.</param>
    /// <param name="sum">A whole sum; its answer is asked for.</param>
    public MO618_DrawPaper Draw(SpriteRenderer pale, Func<Color, Picture> painted, float height, string sum, Vector2 sumAt)
    {
        (_drawing, _painted, _height) = (pale, painted, height);
        Ask(sum, sumAt, pale.SortingOrder + 2);
        return this;
    }

    /// <summary>Colour spreads over it.</summary>
    protected override void Dye(Color color)
    {
        var paint = _drawing.Node.Picture(_painted(color), default, _height, _drawing.SortingOrder + 1);
        paint.Color = Color.White.WithAlpha(0);
        paint.FadeTo(1, PaintSeconds);
    }
}
