namespace Tovana.Contents.Math.MO667;

/// <summary>What belongs to a bakery: cakes in red and purple, the counter, and boxes.</summary>
internal static class Bakery
{
    private static readonly Color s_sponge = Color.Rgb(0xF3C98B), s_cream = Color.Rgb(0xFFF3DD), s_red = Color.Rgb(0xEF5B63), s_purple = Color.Rgb(0x9A6BE0);
    private static readonly (int X, float Length)[] s_drops = [(-76, 50), (-38, 34), (0, 48), (38, 32), (76, 52)];
    private static readonly (int X, float Length)[] s_runs = [(-76, 40), (-38, 96), (0, 60), (38, 110), (76, 84)];

    /// <summary>It hides the legs of whoever stands behind it.</summary>
    public static Picture Counter => field ??= Picture.Draw("counter", Backdrop.Width, 320, static p =>
    {
        p.Fill(Craft.Box(0, -20, Backdrop.Width, 280), Color.Rgb(0x6CC5B4));
        for (var x = -1150; x <= 1150; x += 100)
            p.Fill(Craft.Box(x, -30, 50, 260), Color.Rgb(0x7FD2C2));
        p.Solid(Craft.Box(0, 130, Backdrop.Width + 40, 52, 10), Color.Rgb(0xF7E3C4), 12);
    });

    /// <summary>Open: cakes go into it.</summary>
    public static Picture Box => field ??= Picture.Draw("cake box", 240, 200, static p =>
    {
        p.Solid(Craft.Box(0, -20, 224, 150, 14), Color.Rgb(0xFFB3C7), 10);
        p.Fill(Craft.Box(0, 48, 224, 24, 8), Color.Rgb(0xE88CA6));
        p.Fill(Shape.Circle(new(0, -26), 34), Color.White);
        p.Draw(Cake(CakeLook.Done, isRed: true), Rect.Around(new(0, -24), new(50, 45)));
    });

    /// <summary>The two colours of all cakes.</summary>
    public static Color Icing(bool isRed) => isRed ? s_red : s_purple;

    public static Picture Cake(CakeLook look, bool isRed) => Picture.Draw($"cake {look} {isRed}", 240, 216, p =>
    {
        var icing = Icing(isRed);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -88), new(230, 34))), Color.Rgb(0xD9E3F0));
        p.At(Craft.Turned(0, 0, look == CakeLook.Wobbly ? -7 : 0), p =>
        {
            p.Solid(Craft.Box(0, -30, 180, 112, 22), s_sponge, 8);
            p.Fill(Craft.Box(0, -34, 180, 20, 8), s_cream);
            var top = look == CakeLook.Plain ? s_cream : icing;
            p.Fill(Craft.Box(0, 22, 190, 44, 22), top);
            if (look == CakeLook.Plain)
                return;
            foreach (var (x, length) in look == CakeLook.Done ? s_drops : s_runs)
                p.Fill(Craft.Box(x, 14 - (length / 2), 30, length, 15), top);
            foreach (var x in look == CakeLook.Done ? new[] { -54, 0, 54 } : [-70])
            {
                p.Fill(Shape.Circle(new(x, 54), 20), s_cream);
                p.Fill(Shape.Circle(new(x, 70), 15), isRed ? Color.Rgb(0xC62F45) : Color.Rgb(0x5B3FB0));
                p.Glint(new(x - 9, 74, 9, 6), 0.6f);
            }
        });
    });
}
