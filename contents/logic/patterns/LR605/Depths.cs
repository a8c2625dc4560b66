namespace Tovana.Contents.Logic.LR605;

/// <summary>What one would see of the earth and of the sea if they were cut open.</summary>
internal static class Depths
{
    public const float Height = 430;

    /// <summary>How far beside a hollow its way comes to the light.</summary>
    public const float WayOut = 70;

    private static readonly Color s_soil = Color.Rgb(0xA9744A), s_sand = Color.Rgb(0xF0CB98);

    /// <summary>Grass, and the earth below it with a hollow.</summary>
    /// <param name="hollow">Where there is room for somebody; as large as nothing, there is none.</param>
    public static Picture Earth(Color grass, Rect hollow) => Picture.Draw($"earth {grass} {hollow}", Backdrop.Width, Height, p =>
    {
        var (left, top) = (-Backdrop.Width / 2, Height / 2);
        p.Fill(Shape.Box(new(left, -top, Backdrop.Width, Height - 16)), Paint.Linear(new(0, top), new(0, -top), s_soil, s_soil.Darker(0.35f)));
        for (var i = 0; i < 44; i++)
        {
            var at = new Vector2(left + (i * 55) + 20, -top + 40 + ((i * 137) % 310));
            p.Fill(Shape.Ellipse(Rect.Around(at, new(30 + (i * 17 % 34), 20 + (i * 11 % 16)))), i % 3 == 0 ? Color.Rgb(0xC9B8A4) : s_soil.Darker(0.2f));
        }
        if (hollow.Width > 0)
        {
            // A way leads up to the light.
            p.Stroke(Shape.Draw(o => o.Move(hollow.Left + 60, hollow.Center.Y).Curve(hollow.Left - 40, hollow.Top, hollow.Left - 20, top - 60, hollow.Left - WayOut, top)), s_sand, 54);
            p.Fill(Shape.Box(hollow, 70), s_sand);
        }
        p.Fill(Shape.Box(new(left, top - 44, Backdrop.Width, 44)), grass.Darker(0.12f));
        for (var x = left; x < -left; x += 48)
            p.Fill(Shape.Ellipse(new(x, top - 66, 50, 46)), grass.Darker(0.12f));
        p.Fill(Shape.Box(new(left, top - 30, Backdrop.Width, 30)), grass);
    });

    /// <summary>Clear water with plants at the bottom.</summary>
    public static Picture Sea { get; } = Picture.Draw("deep sea", Backdrop.Width, Height, static p =>
    {
        var (left, top) = (-Backdrop.Width / 2, Height / 2);
        var water = Shape.Draw(o =>
        {
            o.Move(left, -top).Line(left, top - 26);
            for (var x = left; x < -left; x += 120)
                o.Curve(x + 40, top + 2, x + 80, top + 2, x + 120, top - 26);
            o.Line(-left, -top).Close();
        });
        p.Fill(water, Paint.Linear(new(0, top), new(0, -top), Color.Rgb(0x59B9E8), Color.Rgb(0x175C94)));
        p.Fill(Shape.Draw(o => o.Move(left, -top).Line(left, 60 - top).Curve(left / 2, 110 - top, 0, 20 - top, -left / 2, 70 - top).Curve(-left * 0.8f, 96 - top, -left, 50 - top, -left, 60 - top).Line(-left, -top).Close()), Color.Rgb(0xE8CF96));
        foreach (var (x, height) in new[] { (-520f, 150f), (-470, 110), (430, 170), (490, 120), (820, 150), (-900, 130) })
            p.Stroke(Shape.Draw(o => o.Move(x, 40 - top).Curve(x - 40, 40 - top + (height * 0.3f), x + 40, 40 - top + (height * 0.6f), x, 40 - top + height)), Color.Rgb(0x3FA56E), 18);
    });
}
