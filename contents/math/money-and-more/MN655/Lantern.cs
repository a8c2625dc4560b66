namespace Tovana.Contents.Math.MN655;

/// <summary>A lantern beside a road. It is dark until somebody lights it.</summary>
public sealed class Lantern : Component
{
    private const float Height = 110, Seconds = 0.6f;

    private static readonly Color s_dark = Color.Rgb(0x5A6488);

    private SpriteRenderer _lantern = null!, _glow = null!;

    public static Lantern Add(Node road, Vector2 at, int order)
    {
        var node = new Node("lantern", road) { LocalPosition = new(at, 0) };
        return node.Add<Lantern>(own =>
        {
            (own._glow, own._lantern) = (node.Picture(s_glow, default, order: order - 1), node.Picture(Pictures.Get("red-paper-lantern"), default, Height, order));
            (own._glow.Color, own._lantern.Color) = (Color.White.WithAlpha(0), s_dark);
        });
    }

    public void Light()
    {
        _lantern.ColorTo(Color.White, Seconds);
        _glow.FadeTo(1, Seconds);
    }

    private static readonly Picture s_glow = Picture.Draw("glow of a lantern", 340, 340, static p =>
    {
        for (var radius = 165; radius > 40; radius -= 20)
            p.Fill(Shape.Circle(radius), Color.Rgb(0xFFD98A, 0.1f));
    });
}
