namespace Tovana.Contents.Exp.E0163;

/// <summary>Papa bear's house stands high up on a rock. The child lifts his wagon with a rope over a wheel, and leads him home.</summary>
[SoundsOf(typeof(CodingScene))]
public sealed class E0163Scene : MissionScene
{
    private const int Behind = 3, Rocks = 4, Before = 20, InHand = 40;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        RockStory.HouseUpThere, RockStory.AnotherRock, RockStory.PapaWakesUp,
        RockStory.HangsUpThePhoto, RockStory.WaitsForAHighFive, RockStory.FallsAsleepAgain,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xBFE0F2), steps: 4, coding: [2]);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(430, 345), new(400, 300)));
        scene.Stage<E0163_Interactive1_Main>(PullUp);
        scene.Stage<FilmStage>(static stage =>
        {
            BearRock.Place.AddTo(stage.Node);
            (stage.films, stage.music) = ([RockStory.AnotherRock], E0163_SoundKey.BGM001);
        });
        scene.Stage<E0163_Interactive2_Coding>(TellTheMotor);
        scene.Stage<E0163_Interactive3_Main>(LeadHome);
        scene.Stage<PlavoExpPhotoStage>(static stage =>
        {
            BearRock.Home.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.AddPhotoBooth(Cast.Bimo, E0163_SoundKey.TakePhoto, E0163_SoundKey.TakeAnother, E0163_SoundKey.PhotoTaken, GlobalStringKeyDefine.E0163PhotoText);
            var papa = new Node("papa for the photo", stage.Node);
            papa.Figure(BearFamily.Papa, default, height: 500).State.Set(0, "smile", loop: true);
            stage.work = (papa, new(250, -285), 1);
        });
        scene.Stage<E0163_EndStage>(static stage =>
        {
            stage.records = 0;
            BearRock.Home.AddTo(stage.Node);
            stage.Lay(new(-330, 110), (BearFamily.PapasFur, new(330, -40)), faces: (["smiling-face-with-hearts", "star-struck", "sleeping-face"], new(0, -405)));
        });
    }

    private static void PullUp(E0163_Interactive1_Main stage)
    {
        const float Edge = 235, Height = 250, FreeEnd = 90;
        var (ground, at) = (BearRock.Ground, new Vector2(-60, 345));
        BearRock.Place.AddTo(stage.Node);
        BearRock.AddLedge(stage.Node, 820, 700, Behind);
        BearRock.AddLedge(stage.Node, Edge, ground + Height, Rocks);
        Crane.Add(stage.Node, new(340, ground + Height), at, order: Rocks - 1);
        (stage.height, stage.land) = (Height, Edge + 175);
        var pulley = stage.pulley = Pulley.Add(stage.Node, at, ground, 0.6f, FreeEnd);
        stage.papasEnd = new Node("papa's end", pulley.Wagon.Node);
        stage.papasEnd.Area(new(130, at.Y - ground), new(0, (at.Y - ground) / 2));
        stage.tobi = stage.Node.Figure(BearFamily.Tobi, new(690, ground + Height), 0.55f, Behind + 2);
        stage.VezezAni = stage.Node.Figure(Cast.Vezez, new(-600, ground - 20), 0.7f, Before);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-285, ground + 20), 0.6f, Rocks);

        stage.DropSlot = stage.Node.Picture(Pulley.Picture.Silhouette(Color.White.WithAlpha(0.7f)), at, order: Rocks + 1).Node.Add<DropPlace>();
        stage.DropSlot.Node.Area(new(240));
        var wheel = stage.Node.Picture(Pulley.Picture, new(-430, ground + 50), order: InHand).Node;
        wheel.Area(new(180));
        stage.DragItem = wheel.Add<LoosePiece>();

        var (side, free) = (Pulley.Radius, pulley.FreeEnd);
        Vector3[] over = [new(at.X + side, at.Y, 0), new(at.X + (side * 0.7f), at.Y + (side * 0.7f), 0), new(at.X, at.Y + side, 0), new(at.X - (side * 0.7f), at.Y + (side * 0.7f), 0), new(at.X - side, at.Y, 0), new(free, 0)];
        stage.DragLineInput = stage.Node.Trace(pulley.Load, Route.Smooth(over), Color.Rgb(0xC98B4B), width: 44);
        // As much rope as comes down lifts the wagon.
        stage.RopeDrag = stage.Node.Rail(free, Route.Straight(new Vector3(free - new Vector2(0, Height), 0)), s_knot, 130, InHand);
        (stage.RopeDrag.TracePainter.turnsBrush, stage.RopeDrag.canMoveTwoWays) = (false, true);
        stage.EffectObject = stage.Node.Effect(Particles.Stars);
    }

    private static void TellTheMotor(E0163_Interactive2_Coding stage)
    {
        const float Ground = -190, Edge = -80, Notch = 55;
        const int Notches = 4;
        var at = new Vector2(-340, 340);
        BearRock.Place.AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        BearRock.AddLedge(stage.Node, -1250, Ground, Rocks, width: 2500, foot: -560);
        BearRock.AddLedge(stage.Node, Edge, Ground + (Notches * Notch), Rocks - 1, width: 1300);
        BearRock.AddHouse(stage.Node, new(560, Ground + (Notches * Notch) + 90));
        Crane.Add(stage.Node, new(0, Ground + (Notches * Notch)), at, Behind - 1);
        (stage.notch, stage.notches, stage.land) = (Notch, Notches, Edge + 150);
        stage.RopeAni = Pulley.Add(stage.Node, at, Ground, 0.47f);
        // A turn for each block.
        (stage.RopeAni.turn, stage.RopeAni.top) = (360 / Notch, Notches * Notch);
        stage.Node.Picture(s_motor, at + new Vector2(-118, 18), 110, Before - 5);
        stage.CharAni = stage.Node.Figure(Cast.Dozo, new(-600, Ground), 0.52f, Before);
        stage.tobi = stage.Node.Figure(BearFamily.Tobi, new(250, Ground + (Notches * Notch)), 0.45f, Before);
        stage.answer = [.. Enumerable.Repeat<ScriptStep>(Turn.Left, Notches)];
        stage.AddSlots(Notches, new(Turn.Left, TurnPicture(1), Colors.Blue), new BlockKind(Turn.Right, TurnPicture(-1), Colors.Orange));
        ((BlockController)stage.codingController).isOnlyCarried = true;
        stage.GiveLoose(Turn.Left, Turn.Left);
        stage.AddHint(330);
        (stage.keepsRight, stage.whenReady, stage.isReadyOnce) = (true, E0163_SoundKey.kr_E0163_ppi_02, true);
        stage.ClearEffect = stage.Node.Effect(Particles.Clear);
    }

    private static void LeadHome(E0163_Interactive3_Main stage)
    {
        var start = new Vector2(-560, -330);
        Vector3[] way = [new(-330, -250, 0), new(-420, 20, 0), new(-150, 130, 0), new(20, -90, 0), new(70, -330, 0), new(330, -300, 0), new(300, -40, 0), new(500, 110, 0)];
        Grounds.Snow.AddTo(stage.Node);
        foreach (var (x, y, height) in new[] { (-640f, 260f, 260f), (-120, 330, 230), (190, 120, 280), (-230, -330, 210), (-700, -60, 230), (620, -330, 250), (220, 400, 200) })
            stage.Node.Picture(Pictures.Get("evergreen tree"), new(x, y), height, order: 60 - (int)(y / 20));
        stage.Node.Picture(Pictures.Get("snowman"), new(-410, 330), 190, order: Before);
        stage.Node.Picture(BearRock.House, new(560, 260), 330, order: Before);
        stage.DragLineInput = stage.Node.Trace(start, Route.Smooth(way), Colors.Orange, order: 2);
        // He walks on the way, and the finger leads him.
        stage.GomAni = [.. new[] { BearFamily.Papa, BearFamily.SnowyPapa }.Select(papa => stage.DragLineInput.TracePainter.BrushObject.Figure(papa, new(0, 10), 0.5f, order: 70))];
        foreach (var papa in stage.GomAni)
            papa.Feel(Mood.Proud, Mood.Calm);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-80, -500), 0.72f, order: 100);
        stage.SnowAni = stage.Node.Effect(Particles.Puff, order: 90);
        stage.snowCap = s_snowCap;
        stage.CompletEffect = stage.Node.Effect(Particles.Clear, order: 90);
    }

    /// <summary>The end of a rope, to hold on to.</summary>
    private static readonly Picture s_knot = Picture.Draw("knot of a rope", 90, 130, static p =>
    {
        var rope = Color.Rgb(0xC98B4B);
        p.Solid(Shape.Circle(new(0, 14), 40), rope, 8);
        p.Stroke(Shape.Draw(static o => o.Move(-26, 30).Curve(0, 6, 0, 6, 26, 0)), rope.Darker(0.25f), 7);
        p.Stroke(Shape.Draw(static o => o.Move(-24, 6).Curve(0, -14, 4, -14, 20, -14)), rope.Darker(0.25f), 7);
        foreach (var x in new[] { -16, 0, 16 })
            p.Stroke(Shape.Draw(o => o.Move(x / 2, -24).Line(x, -58)), rope.Lighter(0.2f), 8);
    });

    /// <summary>A small motor that turns the wheel.</summary>
    private static readonly Picture s_motor = Picture.Draw("motor", 190, 130, static p =>
    {
        p.Solid(Craft.Box(0, -10, 180, 96, 22), Color.Rgb(0x4FB3A5), 12);
        p.Solid(Craft.Box(0, 42, 90, 30, 10), Color.Rgb(0x5F6478), 6);
        p.Fill(Shape.Circle(new(-46, -8), 22), Color.White.WithAlpha(0.85f));
        p.Fill(Shape.Circle(new(46, -8), 16), Colors.Red);
    });

    private static readonly Picture s_snowCap = Picture.Draw("snow on a head", 230, 100, static p =>
    {
        p.Fill(Shape.Soft(new(-108, -38), new(-84, 16), new(-20, 44), new(46, 38), new(96, 4), new(110, -36), new(50, -24), new(0, -40), new(-56, -22)), Color.Rgb(0xD9EAF5));
        p.Fill(Shape.Soft(new(-102, -28), new(-80, 20), new(-18, 46), new(44, 40), new(92, 8), new(102, -26), new(48, -12), new(0, -28), new(-54, -10)), Color.White);
    });

    /// <summary>A wheel with an arrow around it; 1 turns to the left.</summary>
    private static Picture TurnPicture(int way) => Picture.Draw($"turn {way}", 130, 130, p =>
    {
        var color = way > 0 ? Colors.Blue : Colors.Orange;
        p.Draw(Pulley.Picture, Rect.Around(default, new(62)));
        p.Stroke(Shape.Draw(o => o.Move(way * 50, -8).Curve(way * 50, 64, way * -50, 64, way * -50, 4)), color, 13);
        p.Fill(Shape.Polygon(new(way * -76, 8), new(way * -24, 8), new(way * -50, -30)), color);
    });
}
