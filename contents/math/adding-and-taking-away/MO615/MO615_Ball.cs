namespace Tovana.Contents.Math.MO615;

/// <summary>A round paper lantern with a number. It is dark until somebody lights it.</summary>
public sealed class MO615_Ball : Component
{
    public const float Width = 250;

    private const float Height = 330, LightSeconds = 1;

    public int number;
    public Node dark = null!, lit = null!;

    /// <summary>The ring that says whose number is asked for.</summary>
    public Node stroke = null!;

    /// <param name="text">What it shows while it is dark.</param>
    public static MO615_Ball Add(Node parent, int number, string text, Color color, Vector2 at)
    {
        var node = new Node($"lantern {number}", parent) { LocalPosition = new(at, 0) };
        node.Picture(s_rope, new(0, 260), order: 4);
        return node.Add<MO615_Ball>(ball =>
        {
            ball.number = number;
            ball.stroke = node.Picture(s_ring, default, order: 4).Node;
            ball.dark = node.Picture(Draw(text, color, isLit: false), default, Height, order: 5).Node;
            ball.lit = node.Picture(Draw($"{number}", color, isLit: true), default, Height, order: 6).Node;
        });
    }

    public void Light()
    {
        stroke.IsSwitchedOn = false;
        lit.ExFadeActive(true, LightSeconds);
        Node.Pulse(1.2f, LightSeconds);
    }

    protected override void OnCreate() => (stroke.IsSwitchedOn, lit.IsSwitchedOn) = (false, false);

    private static readonly Picture s_rope = Picture.Draw("rope of a lantern", 12, 380, static p => p.Fill(Shape.Box(new(-3, -190, 6, 380)), Color.Rgb(0x4A3B52)));

    private static readonly Picture s_ring = Picture.Draw("ring of a lantern", 270, 270, static p => p.Stroke(Shape.Ellipse(Rect.Around(default, new(216, 192))), Color.Rgb(0xFFE45C), 22));

    private static Picture Draw(string text, Color color, bool isLit) => Picture.Draw($"lantern {text} {color} {isLit}", Width, Height, p =>
    {
        var paper = isLit ? color.Lighter(0.15f) : Color.Lerp(color, Color.Rgb(0x3B2F63), 0.55f);
        if (isLit)
            foreach (var (size, alpha) in new[] { (246f, 0.16f), (224f, 0.22f) })
                p.Fill(Shape.Ellipse(Rect.Around(default, new(size, size * 0.92f))), Color.Rgb(0xFFE9A0).WithAlpha(alpha));
        p.Fill(Shape.Box(new(-3, -150, 6, 60)), Color.Rgb(0xE0A23C));
        p.Fill(Shape.Box(new(-9, -160, 18, 40), 6), Color.Rgb(0xE0A23C));
        var body = Shape.Ellipse(Rect.Around(default, new(200, 176)));
        p.Fill(body, paper);
        p.Within(body, p =>
        {
            if (isLit)
                p.Fill(Shape.Ellipse(Rect.Around(default, new(150, 150))), Color.Rgb(0xFFF6D0).WithAlpha(0.85f));
            foreach (var width in new[] { 70f, 140 })
                p.Stroke(Shape.Ellipse(Rect.Around(default, new(width, 190))), paper.Darker(0.16f).WithAlpha(isLit ? 0.35f : 0.7f), 4);
        });
        foreach (var y in new[] { -88, 88 })
            p.Fill(Shape.Box(new(-42, y - 10, 84, 20), 8), Color.Rgb(0x5A3A4E));
        p.Text(text, Rect.Around(new(0, 2), new(150, 140)), new TextStyle { Font = Fonts.Letters, Size = 118, Color = isLit ? Colors.Ink : Color.White, Align = new(0.5f) });
    });
}
