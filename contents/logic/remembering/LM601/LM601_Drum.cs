namespace Tovana.Contents.Logic.LM601;

/// <summary>A drum that stands on the ground.</summary>
public sealed class LM601_Drum : BaseClickItem, IHearsChild
{
    public const float Width = 226, Height = 262;

    public DrumKind kind = null!;

    /// <summary>The beat is heard a moment after the touch, and nothing else before it.</summary>
    bool IHearsChild.IsHearing => true;

    public static LM601_Drum Add(Node parent, DrumKind kind, Vector2 at, int order)
    {
        var look = parent.Picture(Draw(kind.Color), at + new Vector2(0, Height / 2), Height, order).Node;
        look.Area(new(Width, Height));
        BrightEdge.Add(look);
        return look.Add<LM601_Drum>(drum => drum.kind = kind);
    }

    private static Picture Draw(Color color) => Picture.Draw($"drum {color}", Width, Height, p =>
    {
        const float Top = 86, Foot = -92;
        var body = Shape.Draw(static o => o.Move(-104, Top).Line(-84, Foot).Curve(-60, -124, 60, -124, 84, Foot).Line(104, Top).Close());
        p.Solid(body, color, 12);
        p.Stroke(Shape.Draw(static o => o.Move(-98, 46).Line(-64, -92).Line(-34, 24).Line(0, -102).Line(34, 24).Line(64, -92).Line(98, 46)), Color.White.WithAlpha(0.75f), 8);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, Top), new(220, 84))), color.Darker(0.22f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, Top + 6), new(212, 76))), Color.Rgb(0xFFF6E2));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, Top + 2), new(150, 46))), Color.Rgb(0xF6E2BF));
    });
}
