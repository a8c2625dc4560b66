namespace Tovana.Contents.Math.MS403;

/// <summary>A track in a wave, from a tower down to a basket.</summary>
internal static class BallTrack
{
    public const float Ground = -400, BallRadius = 44;

    /// <summary>How far a finger may be from the line that it draws. The straight way to the basket is farther from each bend.</summary>
    public const float Reach = 110;

    private const float Thickness = 30, TowerWidth = 150;

    private static readonly Vector2[] s_points = [new(-430, 130), new(-330, -120), new(-170, -210), new(-20, -60), new(90, 30), new(200, -80), new(300, -215)];

    public static Vector2 Start => s_points[0];

    /// <summary>What the child draws, from its start on.</summary>
    public static Route Line => Route.Smooth([.. s_points[1..].Select(static point => new Vector3(point, 0))]);

    public static Vector2 BallAt => Start + new Vector2(-70, BallRadius + (Thickness / 2));

    /// <summary>The way of the ball's middle: it keeps its distance from the line.</summary>
    public static Route BallWay
    {
        get
        {
            var line = Line.From(new(Start, 0));
            return Route.Straight([.. Enumerable.Range(1, 40).Select(i => line.At(line.Length * i / 40)).Select(static step => step.Place + (new Vector3(-step.Heading.Y, step.Heading.X, 0) * (BallRadius + (Thickness / 2))))]);
        }
    }

    public static Picture Picture { get; } = Picture.Draw("ball track", Backdrop.Width, Backdrop.Height, static p =>
    {
        var line = Line.From(new(Start, 0));
        foreach (var share in new[] { 0.3f, 0.55f, 0.78f, 0.97f })
        {
            var top = line.At(line.Length * share).Place;
            p.Fill(Shape.Box(new(top.X - 9, Ground, 18, top.Y - Ground)), Colors.Steel);
            p.Fill(Craft.Box(top.X, Ground + 6, 70, 14, 7), Colors.Steel.Darker(0.2f));
        }
        var points = line.Between(0, line.Length);
        var way = Shape.Draw(o =>
        {
            o.Move(points[0].X, points[0].Y);
            foreach (var point in points)
                o.Line(point.X, point.Y);
        });
        p.Stroke(way, Colors.Purple.Darker(0.15f), Thickness);
        p.Stroke(way.Move(0, 5), Colors.Purple.Lighter(0.25f), Thickness * 0.5f);
    });

    /// <summary>The ball waits on it.</summary>
    public static void AddTower(Node stage)
    {
        var height = Start.Y - Ground + (Thickness / 2);
        stage.Picture(Picture.Draw("ball tower", TowerWidth + 30, height, p =>
        {
            p.Solid(Shape.Polygon(new(-60, -height / 2), new(60, -height / 2), new(48, height / 2), new(-48, height / 2)), Colors.Yellow, 0);
            for (var y = (-height / 2) + 70; y < (height / 2) - 60; y += 120)
                p.Fill(Craft.Box(0, y, 112, 40), Colors.Orange);
            p.Solid(Craft.Box(0, (height / 2) - 15, TowerWidth, 30, 10), Colors.Red, 9);
        }), new(Start.X - 70, Ground + (height / 2)), height, order: 11);
    }
}
