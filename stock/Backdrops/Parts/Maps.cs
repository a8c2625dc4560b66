namespace Tovana.Stock;

/// <summary>A village as it looks on a map: ways from above, houses from the front.</summary>
internal static class Maps
{
    public static void MapLand(this Scenery s)
    {
        var land = s.Light.Land;
        var clearing = s.Light.IsWinter ? Palette.Mist : land.Sunlit(0.26f);
        s.Fill(Shape.Box(Skies.All), s.Light.IsWinter ? land : land.Sunlit(0.18f), land);
        foreach (var (x, y, width, height) in new[] { (-820f, 250f, 700f, 420f), (160, 330, 800, 330), (840, -120, 620, 460), (-260, -330, 900, 330) })
            s.Oval(x, y, width, height, clearing);
        var river = Shape.Draw(o => o.Move(330, 560).Curve(300, 330, 480, 220).Curve(660, 100, 560, -120).Curve(480, -320, 640, -560));
        s.Line(s.Light.IsWinter ? Palette.Sky : Palette.Sand, 124, river);
        s.Line(Palette.Blue.Lighter(s.Light.IsWinter ? 0.5f : 0.15f), 98, river);
        s.Line(Palette.White.WithAlpha(0.3f), 8, river);
        var ways = Shape.Draw(o => o
            .Move(-1210, -60).Curve(-900, -60, -760, -40).Curve(-400, 10, 0, -40).Curve(500, -110, 820, -60).Curve(1000, -60, 1210, -60)
            .Move(-480, 4).Curve(-520, 150, -440, 330)
            .Move(60, -46).Curve(120, 130, 40, 300)
            .Move(-180, -26).Curve(-240, -200, -160, -360)
            .Move(840, -58).Curve(900, 120, 820, 300)
            .Move(860, -56).Curve(820, -200, 900, -360));
        s.Line(Palette.Sand.Darker(0.08f), 92, ways);
        s.Line(Palette.Cream, 76, ways);
        s.Fill(Shape.Rounded(10, new(486, -150), new(480, -20), new(670, -30), new(664, -158)), Palette.Wood);
        for (var plank = 0; plank < 6; plank++)
            s.Box(500 + (plank * 28), -148, 4, 116, 0, Palette.Oak);
    }

    public static void MapHouses(this Scenery s)
    {
        s.House(-440, 290, Palette.Cream, Palette.Coral, 0.56f);
        s.House(40, 270, Palette.Mint, Palette.Teal, 0.56f, 2);
        s.House(820, 270, Palette.Butter, Palette.Orange, 0.56f);
        s.House(-160, -430, Palette.Blush, Palette.Plum, 0.56f, 2);
        s.House(900, -430, Palette.Mist, Palette.Ocean, 0.56f);
        foreach (var (x, y, kind) in new[] { (-1080f, 230f, 0), (-960, 300, 1), (-760, 180, 2), (-190, 300, 0), (-1050, -330, 0), (-900, -420, 2), (-620, -330, 1), (-460, -420, 0), (240, -330, 2), (330, -430, 0), (1080, 200, 1), (1100, -250, 0), (250, 130, 1), (-700, 380, 0) })
            s.Tree(x, y, 0.42f, kind);
        s.Pond(-780, -220, 250);
    }
}
