namespace Tovana.Contents.Logic.LS412;

/// <summary>Vehicles at five places, and a workbench in front of them with the pieces that are missing.</summary>
[SoundsOf(typeof(Jigsaw))]
public sealed class LS412Scene : Lecture
{
    private const float BenchEdge = -215, Ground = -190, Height = 440, Width = 640, ShadowHeight = 34;

    private static readonly Vector2 s_hero = new(-540, -200), s_pieces = new(0, -385), s_drive = new(1700, 0), s_rise = new(0, 1300);

    /// <summary>Lifts a road above the workbench, which would hide it.</summary>
    private static readonly Vector2 s_roadRise = new(0, 210);

    private static readonly Color s_gap = Color.Rgb(0xB4B8C4);

    private static readonly SkeletonData s_police = Cast.Of(Guests.LookOf("mother") with { Hat = Hats.Police, Shirt = Colors.Blue });

    private static readonly Round[] s_rounds =
    [
        new(Backdrops.Orchard, 0xC98F5E, "father", "truck", (3, 2), [2, 3], s_drive, LS412_SoundKey.truck, "",
            LS412_SoundKey.truck_hello, LS412_SoundKey.truck_broken, LS412_SoundKey.truck_task, LS412_SoundKey.truck_thanks, LS412_SoundKey.truck_bye),
        new(Backdrops.CarPark.At(Daytime.Evening), 0x7F93B8, "mother", "police car", (3, 2), [1, 5, 3], s_drive, LS412_SoundKey.truck, LS412_SoundKey.siren,
            LS412_SoundKey.police_hello, LS412_SoundKey.police_broken, LS412_SoundKey.police_task, LS412_SoundKey.police_thanks, LS412_SoundKey.police_bye),
        new(Backdrops.Space, 0x8A7BB5, "girl", "rocket", (2, 3), [3, 0, 4], s_rise, LS412_SoundKey.rocket_ready, LS412_SoundKey.rocket,
            LS412_SoundKey.rocket_hello, LS412_SoundKey.rocket_broken, LS412_SoundKey.rocket_task, LS412_SoundKey.rocket_thanks, LS412_SoundKey.rocket_bye),
        new(Backdrops.Garden.In(Season.Autumn), 0xD9A066, "uncle", "car", (3, 2), [5, 1, 3, 4], s_drive, "", LS412_SoundKey.car,
            LS412_SoundKey.car_hello, LS412_SoundKey.car_broken, LS412_SoundKey.car_task, LS412_SoundKey.car_thanks, LS412_SoundKey.car_bye),
        new(Backdrops.SnowField, 0x9DB8C9, "boy", "helicopter", (3, 2), [2, 4, 1, 5], s_rise, LS412_SoundKey.heli_ready, LS412_SoundKey.helicopter,
            LS412_SoundKey.heli_hello, LS412_SoundKey.heli_broken, LS412_SoundKey.heli_task, LS412_SoundKey.heli_thanks, LS412_SoundKey.heli_bye),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        foreach (var round in s_rounds)
            scene.Stage<LS412Stage>(stage =>
            {
                var land = round.Where.AddTo(stage.Node);
                if (round.Where.Has(Place.Road))
                    land.Node.LocalPosition = new(s_roadRise, 0);
                stage.Node.AddTabletop(Color.Rgb(round.Bench), order: 18, BenchEdge);
                stage.driver = round.Vehicle == "police car" ? s_police : Guests.Get(round.Driver);
                stage.hero = stage.Node.Figure(stage.driver, s_hero, order: 12);
                AddVehicle(stage, round);
                stage.useFirstGuide = round == s_rounds[0];
                (stage.way, stage.readyKey, stage.leaveKey) = (round.Way, round.Ready, round.Leaves);
                stage.isHeardLong = round.Vehicle == "police car";
                (stage.helloKey, stage.brokenKey, stage.taskKey) = (round.Hello, round.Broken, round.Task);
                (stage.thanksKey, stage.byeKey) = (round.Thanks, round.Bye);
            });
    }

    /// <summary>The picture lies exactly where the vehicle will stand.</summary>
    private static void AddVehicle(LS412Stage stage, Round round)
    {
        var data = Vehicles.Get(round.Vehicle);
        var still = data.ToSprite();
        var look = still.Picture!;
        var size = MathF.Min(Height / look.Size.Y, Width / look.Size.X);
        // A rocket ends above the ground, where its fire comes out.
        var foot = new Vector2(150, Ground + (still.Pivot.Y * look.Size.Y * size));
        stage.vehicle = stage.Node.Figure(data, foot, size, order: 10);
        stage.shadow = stage.Node.Picture(Shadow(look.Size.X * size), new(foot.X, Ground), order: 9).Node;
        var picture = Picture.Draw($"{round.Vehicle} puzzle", look.Size.X * size, look.Size.Y * size, p => p.Draw(look, Rect.Around(Vector2.Zero, look.Size * size)));
        var middle = foot + ((new Vector2(0.5f) - still.Pivot) * picture.Size);
        stage.Puzzle(picture, middle, Jigsaw.Cut(picture, round.Cuts.Columns, round.Cuts.Rows), round.Loose, s_pieces);
        stage.puzzle.ColorGaps(s_gap);
    }

    /// <summary>What a vehicle throws on the ground.</summary>
    private static Picture Shadow(float width) => Picture.Draw($"shadow of a vehicle {width}", width, ShadowHeight, p =>
        p.Fill(Shape.Ellipse(Rect.Around(Vector2.Zero, new(width, ShadowHeight))), Colors.Ink.WithAlpha(0.22f)));

    private sealed record Round(
        Backdrop Where, uint Bench, string Driver, string Vehicle, (int Columns, int Rows) Cuts, int[] Loose, Vector2 Way, string Ready, string Leaves,
        string Hello, string Broken, string Task, string Thanks, string Bye);
}
