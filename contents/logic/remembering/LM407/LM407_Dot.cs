namespace Tovana.Contents.Logic.LM407.Script;

/// <summary>A dot of a lock, which glows when a line has reached it.</summary>
public sealed class LM407_Dot : Component
{
    public const float Size = 46;

    private const float Reach = 64;

    private SpriteRenderer _look = null!;

    public static Color None { get; } = Color.White;
    public static Color Success { get; } = Color.Rgb(0xF9FF2F);
    public static Color Fail { get; } = Color.Rgb(0xFF6B6B);

    public Color Color
    {
        get => _look.Color;
        set => _look.Color = value;
    }

    public static LM407_Dot Add(Node parent, Vector2 at, int order)
    {
        var look = parent.Picture(s_dot, at, Size, order);
        look.Node.Area(new(Reach));
        return look.Node.Add<LM407_Dot>(dot => dot._look = look);
    }

    private static readonly Picture s_dot = Picture.Draw("dot of a lock", 92, 92, static p =>
    {
        p.Fill(Shape.Circle(44), Color.White.WithAlpha(0.35f));
        p.Fill(Shape.Circle(32), Color.White);
    });
}
