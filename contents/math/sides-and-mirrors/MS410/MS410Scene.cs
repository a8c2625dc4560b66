namespace Tovana.Contents.Math.MS410;

/// <summary>A hexagon and a circle join the shapes. All get biscuits, are traced, and fill boxes of chocolates.</summary>
[SoundsOf(typeof(TraceInput))]
public sealed class MS410Scene : PolygonsScene
{
    private static readonly Polygon
        s_pentagon = Polygon.Regular(5, 0.62f), s_hexagon = Polygon.Regular(6, 0.56f), s_circle = new() { Radius = 0.46f };

    private static readonly Polygon[] s_biscuits =
    [
        Polygon.Regular(6, 82), new(new(-30, 66), new(94, 66), new(30, -66), new(-94, -66)), new() { Radius = 74 },
        new(new(0, 86), new(66, 22), new(66, -70), new(-66, -70), new(-66, 22)), new(new(-43, 103), new(101, -43), new(-43, -43)),
    ];

    public override IEnumerable<int> Numbers => [1, 2, 3, 4, 5, 6];

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, RuskelShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xC4E3B8));
        scene.Stage<MS410_HeroStage>(AddHiding);
        scene.Stage<GuestsStage>(static stage =>
        {
            Backdrops.Garden.In(Season.Summer).AddTo(stage.Node);
            AddGuests(stage, s_biscuits);
            (stage.opening, stage.task, stage.ending) = (MS410_SoundKey.Picnic, MS410_SoundKey.kr_ms410_na4_15, MS410_SoundKey.kr_ms403_na3_15);
        });
        scene.Stage<OutlinesStage>(static stage =>
        {
            Backdrops.DinosaurLand.AddTo(stage.Node);
            stage.heroes = [.. Heroes.All[2..].Zip(Arrange.Row(3, 470), (hero, at) => stage.Node.Sit(hero, new(at.X, -330), 1.05f, order: 10))];
            (stage.task, stage.ending) = (MS410_SoundKey.kr_ms410_na4_17, MS410_SoundKey.Traced);
        });
        scene.Stage<LidStage>(static stage =>
        {
            AddBoxes(stage, Backdrops.FairyLand, LidLook.Sweets, Colors.Green, Guests.Get("fairy"),
                new(LidPlan.HalfHexagon, [0, 1, 2, 3], [LidPlan.Triangle, s_pentagon, LidPlan.Triangle, LidPlan.Trapezium, LidPlan.Triangle], 190, MS410_SoundKey.HalfTask, MS410_SoundKey.kr_ms410_na4_18),
                new(LidPlan.ThreeDiamonds, [1], [s_pentagon, LidPlan.Diamond, LidPlan.Triangle, s_circle], 190, MS410_SoundKey.DiamondTask, MS410_SoundKey.kr_ms410_na4_19));
            stage.opening = MS410_SoundKey.kr_ms410_fch7_03;
            stage.showHandGuideAtAppear = true;
        });
        scene.Stage<LidStage>(static stage =>
        {
            AddBoxes(stage, Backdrops.Shop, LidLook.Sweets, Colors.Orange, Cast.Dozo,
                new(LidPlan.ThreeDiamonds, [0, 1, 2], [LidPlan.Diamond, s_hexagon, LidPlan.Diamond, LidPlan.Diamond], 190, MS410_SoundKey.DiamondsTask, MS410_SoundKey.kr_ms410_na4_20),
                new(LidPlan.HalfHexagon, [0], [LidPlan.Triangle, s_hexagon, LidPlan.Trapezium, s_pentagon], 190, MS410_SoundKey.TrapeziumTask, MS410_SoundKey.kr_ms410_na4_21));
            stage.closing = MS410_SoundKey.AllLids;
        });
    }

    /// <summary>Three shapes look for the fourth, and the fifth is asleep.</summary>
    private static void AddHiding(MS410_HeroStage stage)
    {
        const float Ground = -340, Size = 0.68f, BushHeight = 290;
        Backdrops.Meadow.In(Season.Summer).AddTo(stage.Node);
        var places = Arrange.Row(Heroes.All.Length, 285);
        stage.heroes = [.. Heroes.All.Zip(places, static (hero, at) => (hero, at)).Select(hero => stage.Node.Sit(hero.hero, new(hero.at.X, Ground), Size, order: 20))];
        (stage.shape, stage.circle) = (stage.heroes[3], stage.heroes[4]);
        stage.closing = MS410_SoundKey.kr_ms410_na4_14;
        stage.shape.TouchableFace();
        stage.circle.Touchable();
        stage.circle.Figure.SortingOrder = 40;
        stage.lights = ShapeLights.Add(stage.shape);
        stage.playground = stage.shape.Node.LocalPosition.AsVector2();
        stage.shape.Node.LocalPosition += new Vector3(-10, 140, 0);
        stage.shape.Figure.SortingOrder = 2;
        stage.bush = stage.Node.Picture(Things.Bush(), new(places[3].X, Ground + 90 + (BushHeight / 2)), BushHeight, order: 12).Node;
        stage.bush.Area(new(400, BushHeight));
        BrightEdge.Add(stage.bush);
    }
}
