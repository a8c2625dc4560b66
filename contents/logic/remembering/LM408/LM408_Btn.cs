namespace Tovana.Contents.Logic.LM408;

/// <summary>A button with a sign, which sounds like a bell of its own.</summary>
public sealed class LM408_Btn : BaseClickItem
{
    private const float Size = 64, IconSize = 50;

    public IconEnum iconEnum;
    public Color color;

    /// <summary>The key of its note.</summary>
    public string note = "";

    public static LM408_Btn Add(Node parent, IconEnum icon, Color color, string note, Vector2 at, int order)
    {
        var button = parent.Picture(Draw(color), at, Size, order).Node;
        button.Picture(LM408_IconData.Get(icon), new(0, 3), IconSize, order + 1);
        button.Name = $"{icon}";
        button.Area(new(Size));
        return button.Add<LM408_Btn>(own => (own.iconEnum, own.color, own.note) = (icon, color, note));
    }

    private static Picture Draw(Color color) => Picture.Draw($"button of a lock {color}", 128, 128, p =>
    {
        p.Fill(Shape.Box(new(-62, -62, 124, 118), 30), color.Darker(0.3f));
        p.Fill(Shape.Box(new(-62, -50, 124, 112), 30), color);
        p.Fill(Shape.Box(new(-46, 42, 92, 10), 5), Color.White.WithAlpha(0.35f));
    });
}
