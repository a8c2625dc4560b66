using static Tovana.Modules.Maps.Gate;

namespace Tovana.Contents.Math.MO644;

/// <summary>A girl looks for the way out of a witch's garden, from bush to bush that makes twenty. Night becomes day meanwhile.</summary>
public sealed class MO644Scene : BushScene
{
    private static readonly Color s_way = Color.Rgb(0xCFC3EC);

    protected override IReadOnlyList<Crossing> Crossings => field ??=
    [
        new(MO644_SoundKey.kr_mo644_na2_02, "10 + 10 = 20", new(Color.Rgb(0x5D5296), s_way.Darker(0.06f), ("evergreen-tree", 240), ("jack-o-lantern", 92), ("mushroom", 80)) { Light = Color.Rgb(0xC9C2F6) },
            Color.Rgb(0x37758A), "hibiscus", "owl", (Arrow.RIGHT, "10 + 10"), (Arrow.DOWN, "10 + 5")),
        new(MO644_SoundKey.kr_mo644_ch_fe_05, "15 + 5 = 20", new(Color.Rgb(0x5B68AC), s_way, ("evergreen-tree", 250), ("spider-web", 96), ("candle", 84)) { Light = Color.Rgb(0xC8C8F6) },
            Color.Rgb(0x6B4BA0), "white-flower", "chipmunk", (Arrow.RIGHT, "15 + 2"), (Arrow.DOWN, "15 + 5")),
        new(MO644_SoundKey.ThirdTask, "18 + 2 = 20", new(Color.Rgb(0x5384B4), s_way.Lighter(0.1f), ("deciduous-tree", 240), ("crystal-ball", 86), ("wilted-flower", 84)) { Light = Color.Rgb(0xD2DBF8) },
            Color.Rgb(0x2F6FA0), "cherry-blossom", "black-cat", (Arrow.UP, "12 + 2"), (Arrow.RIGHT, "18 + 2"), (Arrow.DOWN, "11 + 2")),
        new(MO644_SoundKey.FourthTask, "12 + 8 = 20", new(Color.Rgb(0x5BA3AE), s_way.Lighter(0.25f), ("evergreen-tree", 230), ("mushroom", 90), ("herb", 76)) { Light = Color.Rgb(0xE4F0F8) },
            Color.Rgb(0x2F8F86), "rose", "bat", (Arrow.UP, "12 + 8"), (Arrow.RIGHT, "12 + 4"), (Arrow.DOWN, "10 + 8")),
        new(MO644_SoundKey.FifthTask, "13 + 7 = 20", new(Color.Rgb(0x78BE96), Color.Rgb(0xF0E2C4), ("deciduous-tree", 230), ("herb", 76), ("tulip", 80)),
            Color.Rgb(0x3E9C63), "white-flower", "hedgehog", (Arrow.UP, "13 + 3"), (Arrow.RIGHT, "11 + 7"), (Arrow.DOWN, "13 + 7")),
        new(MO644_SoundKey.SixthTask, "11 + 9 = 20", new(Color.Rgb(0xA5D873), Color.Rgb(0xF6E3BC), ("deciduous-tree", 240), ("tulip", 80), ("sunflower", 84)),
            Color.Rgb(0x55A845), "white-flower", "deer", (Arrow.UP, "10 + 9"), (Arrow.RIGHT, "11 + 9"), (Arrow.DOWN, "11 + 8")),
    ];

    protected override SkeletonData Hero => Guests.Get("girl");

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xB9A8E6));
        scene.Stage<MO644_Intro>(intro =>
        {
            AddWhole(intro.Node, (-560, 1, "10 + 10"), (-2400, 1, "15 + 3"), (400, 2, "12 + 8"), (500, 3, "18 + 1"), (-1300, 2, "11 + 9"), (-1500, 0, "13 + 2"), (1000, 0, "14 + 6"));
            intro.hero = intro.Node.Figure(Hero, GardenFlight.Start, 1.9f, order: 20);
            intro.witch = intro.Node.Figure(Guests.Get("witch"), GardenFlight.End + new Vector2(1900, 0), 1.9f, order: 20);
            intro.Node.Picture(s_exitHedge, GardenFlight.End + new Vector2(420, 480), order: 14);
            intro.door = intro.Node.Figure(s_door, GardenFlight.End + new Vector2(420, -20), order: 15);
            intro.effect = intro.Node.Effect(Particles.Twinkle, order: 25);
        });
        AddCrossings<MO644_Stage>(scene);
        scene.Stage<MO644_Outtro>(outro =>
        {
            Backdrops.Meadow.In(Season.Spring).AddTo(outro.Node);
            outro.Node.Picture(s_wall, new(-850, -110), order: 5);
            outro.door = outro.Node.Figure(s_exit, new(-445, -330), order: 6);
            outro.hero = outro.Node.Figure(Hero, new(-445, -335), order: 20);
            outro.witch = outro.Node.Figure(Guests.Get("witch"), new(-680, -40), order: 4);
        });
    }

    protected override void WriteQuestion(BushStage stage, string sum)
    {
        stage.bubble.Picture(Things.SpeechBubble(240, 170), default, 280, order: 40);
        stage.bubble.Words(sum.Split(' ')[^1], new(0, 4), 120, Colors.Purple, order: 41);
    }

    private static readonly SkeletonData s_door = Rigs.Opener(Things.Door(Colors.Purple), Things.Door(Colors.Purple, open: 1), 900);
    private static readonly SkeletonData s_exit = Rigs.Opener(Things.Door(Colors.Purple), Things.Door(Colors.Purple, open: 1), 440);

    /// <summary>A high hedge around the door, behind which it is day.</summary>
    private static readonly Picture s_exitHedge = Picture.Draw("hedge around a door", 900, 1060, static p =>
    {
        var leaves = Color.Rgb(0x2F6A78);
        for (var i = 0; i < 9; i++)
            foreach (var side in new[] { -1, 1 })
                p.Fill(Shape.Circle(new(side * (360 - (i * i * 1.2f)), -420 + (i * 108)), 78), leaves);
        p.Fill(Craft.Box(0, -30, 700, 980, 110), leaves);
        foreach (var (x, y) in new[] { (-300, -260), (290, -120), (-290, 90), (300, 240), (-210, 390), (40, 420), (230, 380) })
            p.Fill(Shape.Circle(new(x, y), 42), leaves.Lighter(0.14f));
        p.Fill(Craft.Box(0, -100, 430, 700), Color.Rgb(0x9FE0FF));
        p.Fill(Craft.Box(0, -340, 430, 220), Color.Rgb(0x9AD26C));
    });

    /// <summary>The wall around the garden, as seen from outside: behind its door it is dark.</summary>
    private static readonly Picture s_wall = Picture.Draw("wall of a garden", 1100, 460, static p =>
    {
        const float Door = 405;
        var stone = Color.Rgb(0x9C90C9);
        var wall = Craft.Box(0, -20, 1100, 420, 18);
        p.Solid(wall, stone, 12);
        p.Within(wall, p =>
        {
            for (var row = 0; row < 7; row++)
                for (var x = -560 + (row % 2 * 60); x < 560; x += 120)
                    p.Fill(Craft.Box(x, -200 + (row * 62), 108, 50, 12), stone.Lighter(0.14f));
        });
        p.Fill(Craft.Box(Door, -40, 220, 360), Color.Rgb(0x5D5296));
        p.Fill(Craft.Box(0, 205, 1100, 34, 16), Color.Rgb(0x4E9C52));
        for (var x = -504; x <= 504; x += 84)
            p.Fill(Shape.Circle(new(x, 206), 44), Color.Rgb(0x5DB061));
    });
}
