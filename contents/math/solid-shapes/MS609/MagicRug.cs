namespace Tovana.Contents.Math.MS609;

/// <summary>The floor of a magician's room, from above, with a soft rug on it.</summary>
internal static class MagicRug
{
    private const float Width = 1500, Height = 1010;

    private static readonly Color s_floor = Color.Rgb(0x4B3F86);

    public static void Add(Node stage, Color color)
    {
        var floor = Picture.Draw($"magic rug {color}", Backdrop.Width, Backdrop.Height, p =>
        {
            p.Fill(Craft.Box(0, 0, Backdrop.Width, Backdrop.Height), s_floor);
            for (var y = -540; y < 540; y += 120)
                p.Fill(Craft.Box(0, y, Backdrop.Width, 5), s_floor.Darker(0.2f));
            var rug = Craft.Box(0, 0, Width, Height, 90);
            p.Lift(rug, 14);
            p.Fill(rug, color.Lighter(0.2f));
            p.Fill(Craft.Box(0, 0, Width - 50, Height - 50, 70), color.Lighter(0.62f));
            for (var i = 0; i < 26; i++)
                p.Draw(Pictures.Star, Rect.Around(new((i * 617 % 1380) - 690, (i * 389 % 900) - 450), new(26 + (i % 3 * 8))));
        });
        stage.Picture(floor, default, Backdrop.Height);
        foreach (var (thing, at, size, angle) in new[] { ("crystal-ball", new Vector2(-860, 330), 170f, 0f), ("top-hat", new(860, -330), 170, 12), ("crescent-moon", new(-860, -300), 130, -20), ("candle", new(870, 250), 150, 0) })
            stage.Picture(Pictures.Get(thing), at, size, order: 1).Node.LocalAngles = new(0, 0, angle);
    }
}
