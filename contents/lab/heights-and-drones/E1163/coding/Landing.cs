namespace Tovana.Contents.Exp.E1163;

/// <summary>A station high up, where somebody waits for the car.</summary>
internal static class Landing
{
    private const float Width = 620, Height = 900, Below = 330;

    /// <summary>What stands for it before a script.</summary>
    public static Picture Sign { get; } = Picture.Draw("sign of the station", 120, 120, static p =>
    {
        p.Solid(Craft.Box(0, 0, 116, 116, 24), Colors.Cream, 8);
        p.Solid(Craft.Box(0, -20, 70, 46, 8), Colors.Orange, 4);
        p.Solid(Shape.Rounded(6, new(0, 46), new(48, 6), new(-48, 6)), Colors.Red, 4);
        p.Fill(Craft.Box(0, -28, 20, 30, 4), Colors.Wood.Darker(0.3f));
    });

    public static void Add(Node stage, Vector2 rope, int order)
    {
        var deck = rope.Y - Below;
        stage.Picture(s_house, new(rope.X, deck + 210), order: order);
        stage.Picture(s_tower, new(rope.X, deck - (Height / 2)), order: order + 1);
        stage.Figure(Guests.Get("koala"), new(rope.X - 225, deck), 0.8f, order + 2);
    }

    private static readonly Picture s_house = Picture.Draw("station on a tower", Width, 440, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Solid(Craft.Box(side * 170, -20, 26, 390, 8), Colors.Wood, 6);
        p.Solid(Shape.Rounded(16, new(0, 214), new(280, 130), new(-280, 130)), Colors.Red, 10);
    });

    private static readonly Picture s_tower = Picture.Draw("tower", Width, Height, static p =>
    {
        foreach (var side in new[] { -1, 1 })
            p.Stroke(Shape.Draw(o => o.Move(side * 200, 420).Line(side * 130, -450)), Colors.Wood.Darker(0.1f), 34);
        for (var y = -360; y < 400; y += 190)
            p.Stroke(Shape.Draw(o => o.Move(-170, y).Line(170, y + 130)), Colors.Wood.Darker(0.2f), 18);
        p.Solid(Craft.Box(0, 424, 600, 50, 12), Colors.Wood, 8);
    });
}
