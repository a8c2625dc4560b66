namespace Tovana.Contents.Exp;

/// <summary>From here rockets start: a table of steel with a tower beside it, whose arms hold the rocket until it goes.</summary>
internal static class LaunchPad
{
    private const float Width = 1100, Height = 1180, Table = 84, Tower = -370;

    private static readonly Color s_steel = Color.Rgb(0x7C86A3), s_concrete = Color.Rgb(0xD5D3DC);

    /// <summary>Builds it on the ground, and puts a rocket onto it.</summary>
    /// <param name="ground">The middle of its lower edge.</param>
    /// <param name="height">That of the rocket.</param>
    /// <param name="order">That of the pad; the rocket stands before it.</param>
    public static CarrierRocket Add(Node stage, Vector2 ground, float height, int order)
    {
        var size = height / RocketParts.Height;
        stage.Picture(s_look, ground + new Vector2(0, Height / 2 * size), Height * size, order);
        return CarrierRocket.Add(stage, ground + new Vector2(0, Table * size), height, order + 1);
    }

    private static readonly Picture s_look = Picture.Draw("launch pad", Width, Height, static p => p.At(Matrix3x2.CreateTranslation(0, -Height / 2), static p =>
    {
        p.Solid(Shape.Polygon(new(-500, 0), new(440, 0), new(380, 46), new(-440, 46)), s_concrete, 12);
        foreach (var x in new[] { -150, 150 })
            p.Solid(Craft.Box(x, 52, 34, 64, 6), s_steel.Darker(0.2f), 6);
        p.Solid(Craft.Box(0, Table - 8, 380, 20, 6), s_steel, 6);
        foreach (var y in new[] { 330, 760 })
        {
            p.Solid(Craft.Box(-210, y, 240, 26, 6), Colors.Orange, 8);
            p.Fill(Craft.Box(-104, y, 20, 62, 8), s_steel.Darker(0.25f));
        }
        for (var y = 90; y < 1060; y += 108)
            p.Stroke(Shape.Draw(o => o.Move(Tower - 52, y).Line(Tower + 52, y + 108).Move(Tower + 52, y).Line(Tower - 52, y + 108).Move(Tower - 52, y).Line(Tower + 52, y)), s_steel.Lighter(0.2f), 9);
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(Tower + (52 * side), 590, 22, 1090, 5), Colors.Red, 5);
        p.Solid(Craft.Box(Tower, 1130, 150, 24, 6), Colors.Red.Darker(0.1f), 6);
        p.Fill(Shape.Circle(new(Tower, 1156), 16), Colors.Yellow);
    }));
}
