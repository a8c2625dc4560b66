namespace Tovana.Modules.LostNumbers;

/// <summary>A cloud with a face, which shows how it likes what the child does.</summary>
internal sealed class FriendlyCloud : Component
{
    private const float MoodSeconds = 1.6f;

    private int _changes;

    /// <summary>Laughs for a while, or from now on.</summary>
    public void Laugh(bool forGood = false) => Show(s_laughing, forGood).Forget();

    /// <summary>Is sad for a moment.</summary>
    public void Cry() => Show(s_crying).Forget();

    public static FriendlyCloud Add(Node parent, Vector2 at, float height, int order) => parent.Picture(s_calm, at, height, order).Node.Add<FriendlyCloud>();

    private async Task Show(Picture face, bool forGood = false)
    {
        var change = ++_changes;
        var renderer = Node.Get<SpriteRenderer>()!;
        Node.Pulse(1.08f);
        Look(face);
        if (forGood)
            return;
        await Wait.Seconds(MoodSeconds, Lifetime.Token);
        if (change == _changes)
            Look(s_calm);

        void Look(Picture picture) => renderer.Sprite = new Sprite(picture) { PixelsPerUnit = renderer.Sprite!.PixelsPerUnit };
    }

    private static readonly Picture s_calm = Draw("calm", static p => p.Stroke(Mouth(0, 14), Colors.Ink, 7));

    private static readonly Picture s_laughing = Draw("laughing", static p =>
    {
        p.Fill(Shape.Pie(new(0, -12), 26, 180, 180), Color.Rgb(0xB5384F));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -32), new(26, 12))), Color.Rgb(0xFF8FA3));
    });

    private static readonly Picture s_crying = Draw("crying", static p =>
    {
        p.Stroke(Mouth(-34, -12), Colors.Ink, 7);
        foreach (var x in new[] { -66, 66 })
            p.Fill(Shape.Soft(new(x, -8), new(x + 11, -34), new(x, -44), new(x - 11, -34)), Color.Rgb(0x6CC4FF));
    });

    private static Shape Mouth(float y, float bend) => Shape.Draw(o => o.Move(-20, y - 8).Curve(0, y - 8 - (bend * 1.6f), 20, y - 8));

    private static Picture Draw(string mood, Action<Painter> mouth) => Picture.Draw($"{mood} cloud", 420, 230, p =>
    {
        foreach (var (lift, color) in new[] { (-8f, Color.Rgb(0xC9DDF2)), (0f, Color.White) })
            foreach (var (x, y, r) in new[] { (-130f, -34f, 62f), (130f, -34f, 62f), (-62f, 12f, 78f), (66f, 8f, 74f), (0f, 22f, 82f), (0f, -36f, 66f), (-70f, -40f, 60f), (70f, -40f, 60f) })
                p.Fill(Shape.Circle(new(x, y + lift), r), color);
        foreach (var x in new[] { -46, 46 })
        {
            p.Fill(Shape.Ellipse(Rect.Around(new(x, 14), new(18, 24))), Colors.Ink);
            p.Fill(Shape.Circle(new(x + 3, 19), 4), Color.White);
            p.Fill(Shape.Ellipse(Rect.Around(new(x * 1.75f, -10), new(34, 20))), Color.Rgb(0xFFB3C1).WithAlpha(0.8f));
        }
        mouth(p);
    });
}
