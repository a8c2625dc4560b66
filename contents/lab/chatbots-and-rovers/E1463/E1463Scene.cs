namespace Tovana.Contents.Exp.E1463;

/// <summary>The big rover lands on Mars. The child programs his way there, opens his parachute, and steers the crane that sets him down.</summary>
[SoundsOf(typeof(CodingScene))]
public sealed class E1463Scene : MissionScene
{
    private const int Flying = 20, Front = 60;

    /// <summary>Marks the way through space, and is no star.</summary>
    private static readonly Picture s_waymark = Picture.Draw("light on the way to Mars", 190, 190, static p =>
    {
        p.Fill(Shape.Circle(95), Paint.Radial(default, 95, Colors.Yellow, Colors.Yellow.WithAlpha(0.35f), Colors.Yellow.WithAlpha(0)));
        p.Solid(Shape.Circle(40), Colors.Yellow, 8);
    });

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        MarsStory.LeavesTheEarth, MarsStory.FliesToMars, MarsStory.MeetsHisFriend, MarsStory.LooksAtThePhoto, MarsStory.WaitsForAHighFive, MarsStory.LooksUp, MarsStory.Listens,
        MarsStory.SaysGoodNight,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x4B4583), steps: 7, coding: [2, 3]);
        scene.Stage<E1463_Stage1>(static stage => Backdrops.OpenSpace.AddTo(stage.Node));
        scene.Stage<E1463_Stage2>(static stage =>
        {
            LayLights(stage, [new(-60, 40), new(330, 0)]);
            stage.Node.Picture(FromSpace.Mars, new(600, 180), 170, order: 1);
            (stage.hello, stage.look, stage.task, stage.clear) = (E1463_SoundKey.kr_E1463_mars_02, E1463_SoundKey.kr_E1463_mars_03, E1463_SoundKey.kr_E1463_ppi_01, E1463_SoundKey.kr_E1463_ppi_02);
            Program(stage, ShipMove.On, ShipMove.On);
        });
        scene.Stage<E1463_Stage2>(static stage =>
        {
            LayLights(stage, [new(-250, -20), new(-40, 50), new(170, -10), new(380, 60)]);
            stage.mars = stage.Node.Picture(FromSpace.Mars, new(650, 110), 360, order: 1).Node;
            // That the lights are to be counted is said after each mistake.
            (stage.task, stage.advice, stage.clear) = (E1463_SoundKey.kr_E1463_mars_04, E1463_SoundKey.kr_E1463_mars_04, E1463_SoundKey.kr_E1463_ppi_03);
            Program(stage, ScriptStep.Repeat(4, ShipMove.On));
        });
        scene.Stage<E1463_Stage3>(FallToMars);
        scene.Stage<E1463_Stage4>(SteerTheCrane);
        scene.Stage<FilmStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Backdrops.Mars.AddTo(stage.Node);
            (stage.films, stage.music) = ([MarsStory.MeetsHisFriend], E1463_SoundKey.BGM002);
        });
        scene.Stage<PlavoExpPhotoStage>(static stage =>
        {
            Backdrops.Mars.AddTo(stage.Node);
            stage.AddPhotoBooth(Cast.Dozo, E1463_SoundKey.kr_E1463_mars_12, E1463_SoundKey.kr_E1463_mars_13, E1463_SoundKey.Kept, GlobalStringKeyDefine.E1463_0);
            stage.smileSeconds = 1;
        });
        scene.Stage<E1463_Stage5>(static stage =>
        {
            Backdrops.Mars.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(0, 285), (Color.Rgb(0x7CC96B), new(60, -40)), faces: (["star-struck", "smiling-face", "tired-face"], new(130, -405)), height: 300);
        });
    }

    private static void LayLights(E1463_Stage2 stage, IReadOnlyList<Vector2> lights)
    {
        Backdrops.OpenSpace.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.resultMoveTr = [.. lights.Select(at => stage.Node.Picture(s_waymark, at, 190, order: 5).Node)];
        stage.start = new(-510, 0);
        stage.ship = MarsShip.Add(stage.Node, stage.start, 0.68f, Flying);
        stage.clearEffect = stage.Node.Effect(Particles.Stars, order: Flying + 1);
    }

    /// <summary>One arrow, two, or a frame with one: more doesn't fit in.</summary>
    private static void Program(E1463_Stage2 stage, params ScriptStep[] answer)
    {
        stage.answer = answer;
        stage.AddProgram(E1463_Stage2.Room, new(ShipMove.On, Pictures.Get("right arrow"), Colors.Blue), BlockKind.Repeat());
        ((BlockController)stage.codingController).leavesInside = true;
        stage.AddHint();
    }

    private static void FallToMars(E1463_Stage3 stage)
    {
        stage.bgTr = new("land below", stage.Node);
        Backdrops.Mars.AddTo(stage.bgTr).Follow();
        stage.moveTr = [-1500, -700, -260, -100];
        stage.space = new("space", stage.Node);
        Backdrops.OpenSpace.AddTo(stage.space).Follow();
        stage.space.Picture(FromSpace.Mars, new(0, -980), 1700, order: 1);
        stage.wind = stage.Node.Effect(s_wind, at: new(0, -640), order: 5);
        stage.anim = Capsule.Add(stage.Node, new(90, -190), 0.42f);
        stage.needleTr = SpeedGauge.Add(stage.Node, new(-520, -350), Front);
        stage.parachute = FilmButton.Add(stage.Node, ButtonWith(Things.Parachute(Colors.Orange)), new(500, -330), 260, E1463_SoundKey.c0262_01_waterpop, Front);
        stage.cover = FilmButton.Add(stage.Node, ButtonWith(LandingGear.Cover), new(500, -330), 260, E1463_SoundKey.c0262_01_waterpop, Front);
        // What hangs there is the cover, too.
        stage.cover.Node.Area(new(260));
        stage.cover.Node.Area(new(430, 340), new(-380, 286));
    }

    private static void SteerTheCrane(E1463_Stage4 stage)
    {
        const float Ground = -190, Aside = 420, Size = 0.34f;
        stage.Node.Add<NextMark>();
        var land = new Node("land", stage.Node) { LocalPosition = new(0, 100, 0) };
        Backdrops.Mars.AddTo(land).Follow();
        var goal = new Vector2(Game.Current.Random.Pick([-Aside, Aside]), Ground);
        stage.goal = stage.Node.Picture(s_spot, goal, 70, order: 5).Node;
        foreach (var x in Enumerable.Range(-3, 7).Select(static i => i * 210f).Where(x => MathF.Abs(x - goal.X) > 200))
            stage.Node.Picture(MarsThings.Slab, new(x, Ground + 10), 58, order: 3);
        stage.correctMark = stage.Node.Picture(s_light, goal + new Vector2(0, 300), 600, order: 4).Node;
        stage.arrowMark = stage.Node.Picture(Things.Button(Symbol.Down, Colors.Green, 110), goal + new Vector2(0, 170), 110, order: 6).Node;
        stage.arrowMark.Name = "way to the landing spot";
        stage.robot = SkyCrane.Add(stage.Node, new(0, 105), Size, Flying);
        stage.clearEffect = stage.Node.Effect(Particles.Clear, order: Front);
        stage.AddScripts([ScriptStart.Button(Side.Left, Colors.Green), ScriptStart.Button(Side.Right, Colors.Orange)], room: 1,
            new(Side.Left, Pictures.Get("left arrow"), Colors.Blue), new BlockKind(Side.Right, Pictures.Get("right arrow"), Colors.Red));
    }

    private static Picture ButtonWith(Picture look) => Picture.Draw($"button with {look.Name}", 260, 260, p =>
    {
        p.Solid(Shape.Circle(126), Colors.Green, 14);
        p.Fill(Shape.Circle(new(0, 6), 108), Color.White);
        p.Draw(look, Rect.Around(new(0, 6), look.Size * 150 / MathF.Max(look.Size.X, look.Size.Y)));
    });

    private static readonly ParticleSettings s_wind = Particles.Puff with
    {
        Colors = [Color.White],
        Bursts = [],
        Loops = true,
        Rate = 9,
        Area = new(1900, 40),
        Direction = 90,
        Spread = 0,
        Speed = (1300, 1700),
        Drag = 0,
        Life = 1,
        Size = (40, 110),
        Opacity = new Curve((0, 0), (0.2f, 0.35f), (0.8f, 0.35f), (1, 0)),
    };

    private static readonly Picture s_spot = Picture.Draw("landing spot", 330, 80, static p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(320, 74))), Color.White);
        p.Fill(Shape.Ellipse(Rect.Around(default, new(290, 60))), Colors.Green);
        p.Fill(Shape.Ellipse(Rect.Around(default, new(170, 34))), Color.White);
        p.Fill(Shape.Ellipse(Rect.Around(default, new(140, 24))), Colors.Green);
    });

    private static readonly Picture s_light = Picture.Draw("light over a landing spot", 330, 600, static p =>
        p.Fill(Shape.Box(new(-145, -300, 290, 600)), Paint.Linear(new(0, -300), new(0, 300), Color.Rgb(0x8FE08A, 0.75f), Color.Rgb(0x8FE08A, 0))));
}
