namespace Tovana.Contents.Logic.LD415;

/// <summary>A boy travels with four dolls, and takes a photo of one of them wherever he comes to.</summary>
public sealed class LD415Scene : Lecture
{
    private const float BenchAt = 190, BenchWidth = 960, BenchHeight = 90, Apart = 235;

    /// <summary>The first doll is on the photo, and there is a reason against each of the others.</summary>
    private static readonly (Backdrop Where, Doll[] Dolls, string Hello, string Look, string[] WhyNot, string Smile)[] s_rounds =
    [
        (Backdrops.Garden,
            [new(0xE8503A, 0xFFF1CC, "sunflower"), new(0x4FA3E0, 0xFFF1CC, "sunflower"), new(0x5DBB63, 0xFFF1CC, "sunflower"), new(0xF7B84B, 0xFFF1CC, "sunflower")],
            LD415_SoundKey.nar1, LD415_SoundKey.nar2, [LD415_SoundKey.blue_0, LD415_SoundKey.green_0, LD415_SoundKey.yellow_0], LD415_SoundKey.smile_0),
        (Backdrops.Beach,
            [new(0x3FA7A0, 0xFFFFFF, "tropical fish"), new(0x3FA7A0, 0xFFFFFF, "crab"), new(0x3FA7A0, 0xFFFFFF, "sailboat"), new(0x3FA7A0, 0xFFFFFF, "spiral shell")],
            LD415_SoundKey.hello_1, LD415_SoundKey.look_1, [LD415_SoundKey.crab_1, LD415_SoundKey.boat_1, LD415_SoundKey.shell_1], LD415_SoundKey.smile_1),
        (Backdrops.RailwayStation,
            [
                new(0x8E6BD8, 0xFFE3F0, "tulip") { Face = DollFace.Asleep }, new(0x8E6BD8, 0xFFE3F0, "tulip"),
                new(0x8E6BD8, 0xFFE3F0, "tulip") { Face = DollFace.Singing }, new(0x8E6BD8, 0xFFE3F0, "tulip") { HasDots = true },
            ],
            LD415_SoundKey.hello_2, LD415_SoundKey.look_2, [LD415_SoundKey.awake_2, LD415_SoundKey.singing_2, LD415_SoundKey.dots_2], LD415_SoundKey.smile_2),
        (Backdrops.SnowField,
            [
                new(0xD9534F, 0xEAF6FF, "snowflake") { HasDots = true }, new(0xD9534F, 0xEAF6FF, "snowflake"),
                new(0xD9534F, 0xEAF6FF, "star") { HasDots = true }, new(0xD9534F, 0xEAF6FF, "star"),
            ],
            LD415_SoundKey.hello_3, LD415_SoundKey.look_3, [LD415_SoundKey.plain_3, LD415_SoundKey.star_3, LD415_SoundKey.plainStar_3], LD415_SoundKey.smile_3),
        (Backdrops.Castle.At(Daytime.Evening),
            [
                new(0x3D7BD9, 0xFFE9A8, "crown") { Hair = 0xF2B23C, Face = DollFace.Singing }, new(0x3D7BD9, 0xFFE9A8, "crown") { Hair = 0x3A2A26, Face = DollFace.Singing },
                new(0x3D7BD9, 0xFFE9A8, "crown") { Hair = 0xF2B23C }, new(0x3D7BD9, 0xFFE9A8, "crown") { Hair = 0x3A2A26 },
            ],
            LD415_SoundKey.hello_4, LD415_SoundKey.look_4, [LD415_SoundKey.dark_4, LD415_SoundKey.quiet_4, LD415_SoundKey.darkQuiet_4], LD415_SoundKey.smile_4),
    ];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xD9C8F2));
        foreach (var round in s_rounds)
            scene.Stage<LD415_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                var ground = round.Where.Where(Place.Ground).Bottom - 30;
                Bench.Add(stage.Node, new(BenchAt, ground), new(BenchWidth, BenchHeight), Colors.Wood, order: 10);
                Picture[] dolls = [.. round.Dolls.Select(static doll => doll.Draw())];
                stage.Ask(Guests.Get("boy"), new(-570, ground), Photo.Of(dolls[0]), new(-350, 290), 370);
                stage.LayOut(dolls, round.WhyNot, new(BenchAt, ground + BenchHeight - 14), Apart, Doll.Height);
                stage.flash = stage.Node.Picture(Photo.Flash, default, Backdrop.Height, order: 90).Node;
                (stage.hi, stage.look, stage.smile) = (round.Hello, round.Look, round.Smile);
                stage.sighs = [LD415_SoundKey.heroSolving1, LD415_SoundKey.heroSolving2, LD415_SoundKey.heroSolving3];
            });
    }
}
