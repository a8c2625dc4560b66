namespace Tovana.Contents.Exp.E1262;

/// <summary>The boat of the turtle band. Its place is where its side meets the water.</summary>
internal static class BandBoat
{
    /// <summary>How large everybody in it is.</summary>
    public const float CrewSize = 0.78f;

    public const float HullHeight = 230, PaddleHeight = 300;

    /// <summary>Where they stand, seen from the boat: behind its side.</summary>
    public static readonly Vector2[] Places = [new(-290, 6), new(-98, 0), new(98, 0), new(290, 6)];

    /// <summary>From the stern to the bow.</summary>
    public static SkeletonData[] Crew => [BandTurtles.Blue, BandTurtles.Pink, BandTurtles.Yellow, BandTurtles.Purple];

    /// <summary>Its side, which hides the feet. What lies under water is seen through it.</summary>
    public static Picture Hull { get; } = Picture.Draw("side of a boat", 1000, HullHeight, static p =>
    {
        var wood = Color.Rgb(0xD9604C);
        var side = Shape.Draw(static o => o.Move(-470, 98).Curve(-240, 62, 0, 60).Curve(240, 62, 480, 108).Curve(440, -60, 320, -92).Line(-330, -92).Curve(-440, -60, -470, 98).Close());
        p.Solid(side, wood, 12);
        p.Within(side, p =>
        {
            p.Stroke(Shape.Draw(static o => o.Move(-480, 52).Curve(0, 4, 490, 58)), Color.White, 20);
            p.Stroke(Shape.Draw(static o => o.Move(-480, 4).Curve(0, -34, 490, 8)), wood.Darker(0.18f), 6);
            p.Fill(Craft.Box(0, -82, 1000, 92), Color.Rgb(0x3F9CCB, 0.8f));
        });
        p.Stroke(Shape.Draw(static o => o.Move(-470, 98).Curve(-240, 62, 0, 60).Curve(240, 62, 480, 108)), Color.Rgb(0xFFE2A6), 18);
        for (var x = -440; x < 440; x += 110)
            p.Stroke(Shape.Draw(o => o.Move(x, -34).Curve(x + 28, -18, x + 55, -34).Curve(x + 82, -50, x + 110, -34)), Color.White.WithAlpha(0.85f), 9);
    });

    /// <summary>To row with; held by its middle.</summary>
    public static Picture Paddle { get; } = Picture.Draw("paddle", 100, PaddleHeight, static p =>
    {
        p.Solid(Craft.Box(0, 34, 20, 216, 10), Colors.Wood, 5);
        p.Solid(Craft.Box(0, 136, 62, 22, 11), Colors.Wood.Darker(0.15f), 5);
        p.Solid(Shape.Soft(new(0, -40), new(38, -66), new(40, -124), new(0, -144), new(-40, -124), new(-38, -66)), Color.Rgb(0xFFC93C), 8);
    });

    /// <summary>Puts it into a stage, with all who are on board.</summary>
    public static Node Add(Node parent, Vector2 at, out SkeletonRenderer captain)
    {
        var boat = new Node("boat", parent) { LocalPosition = new(at, 0) };
        var crew = Crew.Zip(Places, (turtle, place) => boat.Figure(turtle, place, CrewSize, order: 20)).ToArray();
        boat.Picture(Hull, Vector2.Zero, HullHeight, order: 25);
        captain = crew[0];
        return boat;
    }
}
