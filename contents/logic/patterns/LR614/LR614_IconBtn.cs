namespace Tovana.Contents.Logic.LR614;

/// <summary>A button for a colour or for a pattern.</summary>
public sealed class LR614_IconBtn : Component
{
    public const float Size = 158;

    public bool isColor;

    internal static Node Add(Node panel, Color color, Vector2 at, int order) => Add(panel, $"colour {color}", true, at, order, p =>
    {
        p.Fill(Shape.Soft(new(-50, 20), new(-20, 50), new(26, 44), new(54, 10), new(36, -40), new(-8, -50), new(-48, -30)), color);
        p.Fill(Shape.Ellipse(Rect.Around(new(-16, 22), new(30, 16))), Color.White.WithAlpha(0.45f));
    });

    internal static Node Add(Node panel, ShapePattern pattern, Vector2 at, int order) => Add(panel, $"pattern {pattern}", false, at, order, p =>
    {
        var cloth = Craft.Box(0, 0, 112, 112, 14);
        p.Fill(cloth, Color.White, pattern, 0.75f);
        p.Stroke(cloth, Color.Rgb(0x9AA5B8), 5);
    });

    private static Node Add(Node panel, string name, bool isColor, Vector2 at, int order, Action<Painter> draw)
    {
        var picture = Picture.Draw(name, Size, Size, p =>
        {
            p.Solid(Shape.Circle(Size / 2), Color.Rgb(0xF7F1E6), 9);
            draw(p);
        });
        var icon = panel.Picture(picture, at, Size, order).Node;
        icon.Area(new(Size));
        icon.Add<LR614_IconBtn>(button => button.isColor = isColor);
        return icon;
    }
}
