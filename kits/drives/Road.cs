namespace Tovana.Modules.Drives;

/// <summary>The way through a landscape, and what belongs to each road.</summary>
public static class Road
{
    /// <summary>The height of the wheels, and of what stands beside the road.</summary>
    public const float Lane = -455, Edge = -292;

    /// <summary>Where friends stand: a good step away from the cars.</summary>
    public const float Beside = Edge + 45;

    /// <summary>Puts a car on the road, at the beginning, or a boat on the sea. The camera goes along with it.</summary>
    /// <param name="stage">The stage.</param>
    /// <param name="where">The landscape. On the sea and on Mars there is no road.</param>
    /// <param name="vehicle">What the child drives.</param>
    /// <param name="size">1 for its true size.</param>
    /// <param name="sound">The key of what it hums; nothing for what has no engine. Only what sounds like a car also hoots like one.</param>
    public static Drive Add(Node stage, Backdrop where, OpenVehicle vehicle, float size = 1, string sound = Driving_SoundKey.engine)
    {
        var isSea = where.Has(Place.Water) && where.Where(Place.Water).Bottom == where.Where(Place.Ground).Bottom;
        // On the long way over the sea islands pass by, unless the sun would come under the bar that shows the way.
        (isSea || where.Name == Backdrops.Mars.Name ? where : where.WithRoad).AddTo(stage).Follow(keepsSky: !isSea || where.AsSeenFrom(stage).Sun is { X: > 0 });
        var ride = stage.Ride(vehicle, new(0, Lane), size, order: 10);
        if (isSea)
            Float(ride, where);
        return stage.Add<Drive>(drive => drive.car = ride.Node.Add<DriveCar>(own => (own.ride, own.sound) = (ride, sound)));
    }

    /// <summary>Lets a road through the country lie before a place, until the car is near enough to see where it goes.</summary>
    public static Node AddApproach(Node stage, Backdrop where)
    {
        const int BeforeAllLayers = 10;
        // With no road of its own: what stands beside the road would stand on that.
        var meadow = Backdrops.Meadow.In(where.Season).At(where.Daytime);
        // The sun stays where it is.
        var country = (where.HasTwoSides ? meadow : meadow.FromOneSide).WithRoad.AddTo(stage).Follow(keepsSky: true).Node;
        foreach (var layer in country.FindAll<Renderer>())
            layer.SortingOrder += BeforeAllLayers;
        return country;
    }

    /// <summary>How dark the sea is where boats float.</summary>
    public static Color WaterOf(Backdrop sea)
    {
        const float Scale = 0.02f;
        using var small = sea.ToPicture().ToTexture(Scale);
        return small.GetPixel(small.Width / 2, (int)((Lane + (Backdrop.Height / 2)) * Scale));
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

    /// <summary>A wave as dark as the sea here hides the keel.</summary>
    private static void Float(Ride boat, Backdrop sea)
    {
        const float Height = 110;
        var water = WaterOf(sea);
        var half = (boat.Front.Data!.Bounds.Width * boat.Front.Size / 2) + 90;
        boat.Node.Picture(Picture.Draw($"wave {half} {water}", half * 2, Height, p =>
        {
            var wave = Shape.Soft(new(-half, -22), new(-half * 0.7f, 8), new(-half * 0.35f, 2), new(0, 12), new(half * 0.35f, 0), new(half * 0.7f, 10), new(half, -22), new(half * 0.5f, -34), new(-half * 0.5f, -34));
            p.Fill(wave, water.Lighter(0.5f));
            p.Fill(wave.Move(0, -9), water);
        }), new(0, 24), Height, order: 150);
    }
}
