namespace Tovana.Contents.Math.MN401;

/// <summary>As many dots as knocks are asked for; each knock fills one.</summary>
public sealed class KnockDots : Component
{
    private const float Size = 56, Apart = 84, Margin = 30;

    private static readonly Color s_open = Color.Rgb(0xD9DEE8), s_filled = Color.Rgb(0xF2693F);

    private readonly List<SpriteRenderer> _dots = [];

    public static KnockDots Make(Node stage, Vector2 place, int knocks)
    {
        var dots = new Node("knocks", stage) { LocalPosition = new(place, 0) }.Add<KnockDots>();
        dots.Node.Picture(Plate(knocks), Vector2.Zero, Size + (Margin * 2), order: 25);
        for (var i = 0; i < knocks; i++)
        {
            var dot = dots.Node.Picture(Dot, new((i - ((knocks - 1) / 2f)) * Apart, 0), Size, order: 26);
            dot.Color = s_open;
            dots._dots.Add(dot);
        }
        return dots;
    }

    public void Fill(int knocks)
    {
        _dots[knocks - 1].Color = s_filled;
        _dots[knocks - 1].Node.Pulse(1.4f);
    }

    private static Picture Dot { get; } = Picture.Draw("knock", Size, Size, static p => p.Fill(Shape.Circle(Size / 2), Color.White));

    private static Picture Plate(int knocks)
    {
        var (width, height) = ((Apart * (knocks - 1)) + Size + (Margin * 2), Size + (Margin * 2));
        return Picture.Draw($"plate for {knocks} knocks", width, height, p =>
            p.Fill(Shape.Box(Rect.Around(Vector2.Zero, new(width, height)), height / 2), Color.White));
    }
}
