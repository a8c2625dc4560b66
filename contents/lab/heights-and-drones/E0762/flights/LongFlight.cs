namespace Tovana.Contents.Exp.E0762;

/// <summary>Twice five rings, from the valley up to the goat.</summary>
internal static class LongFlight
{
    private static readonly Vector2 s_start = new(-1000, -60), s_milo = new(-750, 1010);

    private static readonly Vector2[] s_rings =
        [new(-620, 20), new(-240, 190), new(180, 260), new(600, 160), new(1000, 20), new(1060, 640), new(700, 900), new(300, 1000), new(-60, 900), new(-360, 1060)];

    private static readonly Color[] s_colors = [Colors.Green, Colors.Orange, Colors.Pink, Colors.Blue, Colors.Purple];

    public static void Lay(E0762_3_Course stage)
    {
        var air = new Airspace(stage, Backdrops.SnowyPeaks, s_start, Rect.FromEdges(-1250, -160, 1250, 1200));
        stage.Node.Picture(MountainRescue.Crag, MountainRescue.CragBelow(s_milo), order: 10);
        stage.goat = stage.Node.Figure(MountainRescue.Milo, s_milo, 0.9f, order: 11);
        stage.goat.State.Set(0, "idle", loop: true);
        foreach (var (x, y, height) in new[] { (-170f, -480f, 260f), (150, -500, 280), (0, -420, 240) })
            stage.Node.Picture(Things.Fog(), s_milo + new Vector2(x, y), height, order: 12);
        Airspace.AddBalloon(stage.Node, Guests.Get("frog"), new(860, 1120));
        stage.rings = [.. s_rings.Select((at, i) => E0762_3_Ring.Add(stage.Node, at, new((i + 1) % stage.clearCount == 0 ? 290 : 230), i == s_rings.Length - 1 ? Colors.Yellow : s_colors[i % s_colors.Length]))];
        stage.arrow = stage.Node.Picture(s_arrow, default, order: 70).Node;
        stage.clearButton = FilmButton.Add(air.Middle, DroneCamera, new(440, -250), 280, E0762_SoundKey.shutter, order: 80);
    }

    private static Picture DroneCamera { get; } = Pictures.Get("camera").On(Picture.Draw("camera button", 300, 300, static p => p.Solid(Shape.Circle(150), Colors.Green, 18)), new(180));

    private static readonly Picture s_arrow = Picture.Draw("yellow arrow", 130, 110, static p =>
    {
        var arrow = Shape.Rounded(8, new(-56, 18), new(2, 18), new(2, 46), new(58, 0), new(2, -46), new(2, -18), new(-56, -18));
        p.Stroke(arrow, Color.White, 14);
        p.Solid(arrow, Colors.Yellow, 6);
    });
}
