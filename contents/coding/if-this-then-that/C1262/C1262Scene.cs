namespace Tovana.Contents.Coding.C1262;

/// <summary>Ray, a small sun, shows something in each colour that the child calls out: apples fall, sunflowers grow, tyres roll in.</summary>
[SoundsOf(typeof(VoiceTurn))]
public sealed class C1262Scene : Lecture
{
    private const int RayOrder = 50, CardOrder = 60;
    private const float CardSize = 146, CardsY = -430, CardsApart = 162, BlotSize = 96, BlotsAway = 350;

    private static readonly Picture s_cloud = Picture.Draw("cloud before the sun", 400, 230, static p =>
    {
        foreach (var (drop, color) in new[] { (-12, Color.Rgb(0xDCEEFB)), (0, Color.White) })
        {
            p.Fill(Craft.Box(0, -52 + drop, 360, 92, 46), color);
            foreach (var (x, y, radius) in new[] { (-78, -6, 68), (20, 22, 84), (108, -18, 56) })
                p.Fill(Shape.Circle(new(x, y + drop), radius), color);
        }
    });

    protected override void Build()
    {
        var scene = new LectureScene<CommandEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFE08A));
        scene.Stage<C1262_Stage>(stage =>
        {
            AddSky(stage.Node);
            (stage.main, stage.ray) = (scene.Entry, Ray.Add(stage.Node, C1262_Stage.RayHome, RayOrder));
            stage.worlds =
            [
                new("red", Colors.Red, C1262_SoundKey.AskRed, World<FallingWorld>(stage, C1262_SoundKey.mn619_bulbtree_5, C1262_SoundKey.Apples, world =>
                {
                    world.Show(Clouded(Backdrops.Orchard.In(Season.Autumn)), fromAbove: true);
                    world.fruit = Pictures.Get("red apple");
                })),
                new("orange", Colors.Orange, C1262_SoundKey.AskOrange, World<FallingWorld>(stage, C1262_SoundKey.mn619_bulbtree_5, C1262_SoundKey.Oranges, world =>
                {
                    world.Show(Clouded(Backdrops.Beach.At(Daytime.Evening)), fromAbove: true);
                    world.fruit = Pictures.Get("orange");
                })),
                new("yellow", Colors.Yellow, C1262_SoundKey.AskYellow, World<FlowerWorld>(stage, C1262_SoundKey.c0561_fairy_04, C1262_SoundKey.kr_c1262_na2_11,
                    static world => world.Show(Clouded(Backdrops.Cornfield), fromAbove: false))),
                new("green", Colors.Green, C1262_SoundKey.AskGreen, World<LeafWorld>(stage, C1262_SoundKey.c1262_windleaves, C1262_SoundKey.Leaves,
                    static world => world.Show(Clouded(Backdrops.Park), fromAbove: true))),
                new("blue", Colors.Blue, C1262_SoundKey.AskBlue, World<RainWorld>(stage, "", C1262_SoundKey.kr_c1262_na2_10, world =>
                {
                    world.Show(Clouded(Backdrops.Meadow), fromAbove: true);
                    world.frogs = [.. new[] { -480f, -60, 360 }.Select((x, i) => world.Node.Figure(Animals.Get("frog"), new(x, -330 - (i % 2 * 50)), order: ColorWorld.ThingOrder + i, height: 210))];
                })),
                new("purple", Colors.Purple, C1262_SoundKey.AskPurple, World<ButterflyWorld>(stage, C1262_SoundKey.mo510_04_butterfly02_02, C1262_SoundKey.kr_c1262_na2_12,
                    static world => world.Show(Clouded(Backdrops.FairyLand), fromAbove: false))),
                new("black", Colors.Ink, C1262_SoundKey.AskBlack, World<TyreWorld>(stage, C1262_SoundKey.c1262_tire, C1262_SoundKey.Tyres,
                    static world => world.ShowHalves(Clouded(Backdrops.RaceTrack)))),
            ];
            stage.Understand(stage.Node, new(-600, CardsY),
            [
                .. stage.worlds.Select((world, i) => new SpokenCommand(world.Name, stage.Node.Picture(Blot(world.Color).OnCard(world.Color, CardSize, CardSize), new(-415 + (i * CardsApart), CardsY), order: CardOrder).Node,
                    world.Name == "purple" ? ["violet"] : [])),
                .. C1262_Stage.Missing.Append(C1262_Stage.AnyColor).Select(static color => new SpokenCommand(color, null)),
            ]);
            stage.choice.signal = C1262_SoundKey.c0163_01_notification;
            stage.choice.sentences = ["I want {0}", "show me {0}", "{0} please", "the color {0}"];
            stage.ray.Ear = stage.choice;
            stage.colours = [.. stage.worlds.Select((world, i) =>
                stage.Node.Picture(Blot(world.Color), C1262_Stage.RayHome + (Angles.Towards(180 - (i * 180f / (stage.worlds.Length - 1))) * BlotsAway), BlotSize, CardOrder).Node)];
        });
        scene.Stage<C1262_Farewell>(static stage =>
        {
            stage.records = 0;
            AddSky(stage.Node);
            stage.ray = Ray.Add(stage.Node, new(-230, 60), RayOrder);
            stage.vezez = stage.Node.Figure(Cast.Vezez, new(330, -1100), order: RayOrder, height: 620);
        });
    }

    private static T World<T>(StageBase stage, string sound, string line, Action<T> build) where T : ColorWorld, new()
    {
        var world = new Node(typeof(T).Name, stage.Node).Add<T>();
        (world.Sound, world.Line) = (sound, line);
        build(world);
        return world;
    }

    /// <summary>The big sun sleeps behind a cloud: now Ray shines.</summary>
    private static void AddSky(Node stage)
    {
        Backdrops.Sky.AddTo(stage);
        stage.Picture(s_cloud, Backdrops.Sky.AsSeenFrom(stage).Sun!.Value, order: 2);
    }

    /// <summary>The same cloud in a place to which a colour leads.</summary>
    private static Picture Clouded(Backdrop place) => Picture.Draw($"{place} without a sun", Backdrop.Width, Backdrop.Height, p =>
    {
        p.Draw(place.ToPicture(), Rect.Around(default, new(Backdrop.Width, Backdrop.Height)));
        // The sun is larger in the evening.
        p.Draw(s_cloud, Rect.Around(place.Sun!.Value, s_cloud.Size * (place.Daytime == Daytime.Evening ? 1.25f : 1)));
    });

    /// <summary>A blot of paint.</summary>
    private static Picture Blot(Color color) => Picture.Draw($"blot {color}", 200, 200, p =>
    {
        for (var i = 0; i < 7; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 7);
            p.Fill(Shape.Circle(new(cos * 62, sin * 62), 26 + (i * 5 % 12)), color);
        }
        p.Fill(Shape.Circle(66), color);
        p.Fill(Shape.Ellipse(new(-44, 18, 44, 28)), Color.White.WithAlpha(0.45f));
    });
}
