namespace Tovana.Contents.Exp;

/// <summary>Where hens sleep: a little house on legs, with a ladder up to its door.</summary>
internal static class HenHouse
{
    private const float Width = 460, Height = 440;

    private static readonly Color s_wall = Color.Rgb(0xF2A65A), s_roof = Color.Rgb(0xC9503F), s_wood = Color.Rgb(0x9A623D), s_dark = Color.Rgb(0x5A3830);

    /// <summary>Where a hen stands in the door, seen from the middle of the house.</summary>
    public static Vector2 Sill { get; } = new(0, -105);

    public static Picture Picture { get; } = Picture.Draw("hen house", Width, Height, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -206), new(400, 28))), Colors.Shadow);
        foreach (var x in new[] { -130f, 130 })
            p.Solid(Craft.Box(x, -160, 28, 110, 6), s_wood);
        var wall = Shape.Rounded(12, new(-160, -120), new(160, -120), new(160, 60), new(0, 170), new(-160, 60));
        p.Fill(wall, s_wall);
        p.Within(wall, static p =>
        {
            for (var y = -84; y < 170; y += 38)
                p.Fill(Craft.Box(0, y, 330, 5), s_wall.Darker(0.12f));
        });
        p.Solid(Shape.Draw(static o => o.Move(-58, -114).Line(-58, -30).Curve(-58, 40, 58, 40, 58, -30).Line(58, -114).Close()), s_dark);
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -108), new(106, 34))), Color.Rgb(0xEBCB7A));
        p.Fill(Shape.Circle(new(0, 92), 26), Color.Rgb(0xFFF1C9));
        p.Stroke(Shape.Circle(new(0, 92), 26), s_wood, 9);
        p.Stroke(Shape.Draw(static o => o.Move(-206, 40).Line(0, 184).Line(206, 40)), s_roof, 40);
        p.Stroke(Shape.Draw(static o => o.Move(-206, 50).Line(0, 194).Line(206, 50)), s_roof.Lighter(0.15f), 14);
        // The ladder leans against the sill.
        foreach (var x in new[] { -34f, 34 })
            p.Stroke(Shape.Draw(o => o.Move(x * 0.8f, -112).Line(x * 1.3f, -206)), s_wood.Lighter(0.15f), 11);
        for (var i = 0; i < 4; i++)
            p.Fill(Craft.Box(0, -128 - (i * 22), 66 + (i * 5), 9, 4), s_wood.Lighter(0.25f));
    });
}
