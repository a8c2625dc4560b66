namespace Tovana.Contents.Math.MS413;

/// <summary>What the child completes.</summary>
internal static class FoldPictures
{
    private static readonly Color s_sky = Color.Rgb(0xE4F5FF), s_water = Color.Rgb(0xA9DCF2), s_skin = Color.Rgb(0xFFDDBF);

    public static TwinPicture Butterfly { get; } = new(false, Color.Rgb(0xFFFDF6), Color.Rgb(0xFFFDF6), static p =>
        {
            p.Stroke(Shape.Draw(static o => o.Move(0, 130).Curve(10, 220, 70, 240)), Colors.Ink, 9);
            p.Fill(Shape.Circle(new(70, 240), 13), Colors.Ink);
            p.Fill(Shape.Ellipse(new(-24, -190, 48, 350)), Colors.Brown);
        },
        new("upper wing", Colors.Orange, Shape.Soft(new(10, -10), new(20, 150), new(130, 270), new(360, 260), new(350, 60), new(190, 0)), static p =>
        {
            p.Fill(Shape.Circle(new(230, 160), 44), Colors.Yellow);
            p.Fill(Shape.Circle(new(120, 90), 24), Color.White);
        }),
        new("lower wing", Colors.Pink, Shape.Soft(new(14, -20), new(190, -10), new(310, -70), new(270, -240), new(120, -260), new(20, -130)), static p =>
            p.Fill(Shape.Circle(new(175, -130), 36), Colors.Purple.Lighter(0.4f))));

    public static TwinPicture Boat { get; } = new(true, s_sky, s_water, static p => p.Fill(Shape.Circle(new(-280, 180), 46), Colors.Yellow),
        new("sail", Colors.Red, Shape.Rounded(10, new(-60, 100), new(-60, 262), new(120, 100)), static p => p.Fill(Shape.Circle(new(-18, 146), 22), Color.White)),
        new("hull", Colors.Blue, Shape.Rounded(14, new(-190, 86), new(190, 86), new(120, 6), new(-120, 6)), static p => p.Fill(Craft.Box(0, 62, 400, 14), Color.White)));

    public static TwinPicture Clown { get; } = new(false, Color.Rgb(0xFFF3C9), Color.Rgb(0xFFF3C9), static p =>
        {
            p.Fill(Shape.Circle(new(0, -20), 210), s_skin);
            p.Stroke(Shape.Draw(static o => o.Move(-90, -120).Curve(0, -210, 90, -120)), Colors.Red, 16);
            p.Fill(Shape.Circle(new(0, -30), 42), Colors.Red);
        },
        new("hair", Colors.Green, Shape.Circle(new(120, 190), 66).Add(Shape.Circle(new(200, 130), 70)).Add(Shape.Circle(new(190, 200), 50))),
        new("ear", s_skin.Darker(0.08f), Shape.Ellipse(new(196, -90, 96, 130)), static p => p.Fill(Shape.Ellipse(new(222, -60, 40, 70)), s_skin.Darker(0.2f))),
        new("eye", Color.White, Shape.Ellipse(new(42, 10, 92, 116)), static p => p.Fill(Shape.Ellipse(new(62, 26, 46, 66)), Colors.Ink)),
        new("cheek", Colors.Pink, Shape.Circle(new(142, -56), 46)));

    public static TwinPicture Castle { get; } = new(true, s_sky, s_water, static p => p.Fill(Shape.Circle(new(300, 200), 40), Colors.Yellow),
        new("tree", Colors.Green, Shape.Circle(new(-290, 120), 74).Add(Shape.Box(new(-306, 6, 32, 60))), static p => p.Fill(Shape.Box(new(-306, 6, 32, 44)), Colors.Brown)),
        new("wall", Colors.Purple.Lighter(0.35f), Shape.Polygon(new(-180, 6), new(-180, 140), new(-140, 140), new(-140, 112), new(-90, 112), new(-90, 140), new(-40, 140), new(-40, 112), new(10, 112), new(10, 140), new(54, 140), new(54, 6)), static p =>
            p.Fill(Shape.Box(new(-96, -30, 66, 110), 32), Colors.Brown)),
        new("tower", Colors.Pink.Lighter(0.2f), Shape.Box(new(62, 6, 110, 146)), static p => p.Fill(Shape.Box(new(98, 66, 38, 56), 18), Colors.Blue)),
        new("roof", Colors.Red, Shape.Rounded(8, new(44, 160), new(190, 160), new(117, 268))));
}
