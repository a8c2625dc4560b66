namespace Tovana.Modules.Drives;

/// <summary>The road through a landscape, and what belongs to each.</summary>
public static class Road
{
    /// <summary>The height of the wheels, and of what stands beside the road.</summary>
    public const float Lane = -455, Edge = -292;

    /// <summary>Puts a car on the road, at the beginning. The camera goes along with it.</summary>
    public static Drive Add(Node stage, Backdrop where, OpenVehicle car, float size = 1)
    {
        where.WithRoad.AddTo(stage).Follow();
        var ride = stage.Ride(car, new(0, Lane), size, order: 10);
        return stage.Add<Drive>(drive => drive.car = ride.Node.Add<DriveCar>(own => own.ride = ride));
    }

    /// <summary>Here the road begins.</summary>
    public static Picture Barrier { get; } = Picture.Draw("barrier", 180, 230, static p =>
    {
        foreach (var x in new[] { -56, 56 })
            p.Fill(Shape.Box(new(x - 9, -112, 18, 200), 8), Color.Rgb(0x8F98AC));
        foreach (var y in new[] { -20, 56 })
        {
            var bar = Shape.Box(new(-88, y - 26, 176, 52), 14);
            p.Fill(bar, Color.White);
            p.Within(bar, p =>
            {
                for (var x = -120; x < 120; x += 60)
                    p.Fill(Shape.Polygon(new(x, y - 30), new(x + 30, y - 30), new(x + 60, y + 30), new(x + 30, y + 30)), Colors.Red);
            });
        }
    });

    /// <summary>Here it ends.</summary>
    public static Picture Arch { get; } = Picture.Draw("arch", 560, 620, static p =>
    {
        foreach (var x in new[] { -250, 250 })
        {
            p.Fill(Shape.Box(new(x - 13, -306, 26, 600), 12), Color.Rgb(0xF4F6FB));
            for (var y = -300; y < 280; y += 90)
                p.Fill(Shape.Box(new(x - 13, y, 26, 45)), Colors.Red);
        }
        var banner = Shape.Box(new(-272, 150, 544, 150), 26);
        p.Fill(banner, Color.White);
        p.Within(banner, static p =>
        {
            for (var i = 0; i < 44; i++)
                if ((i + (i / 11)) % 2 == 0)
                    p.Fill(Shape.Box(new(-275 + (i % 11 * 50), 150 + (i / 11 * 38), 50, 38)), Color.Rgb(0x4A4E69));
        });
    });
}
