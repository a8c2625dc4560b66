namespace Tovana.Contents.Exp.E1161;

/// <summary>The sloth is gone. The child finds it high up in a tree, asks how to get there, and finds the right one of four lianas.</summary>
public sealed class E1161Scene : MissionScene
{
    private const float Bough = 168, InTree = 0.62f;

    /// <summary>Who sits beside what, in the leaves.</summary>
    private static (Picture Landmark, string Hint, string Dweller, string Reason)[] Homes =>
    [
        (SlothTrees.Nest, E1161_SoundKey.SeesNest, "owl", E1161_SoundKey.OwlsNest),
        (Pictures.Get("hibiscus"), E1161_SoundKey.SeesFlower, "koala", E1161_SoundKey.KoalasFlower),
        (Pictures.Get("honey pot"), E1161_SoundKey.SeesHive, "bear", E1161_SoundKey.BearsHoney),
        (Pictures.Get("banana"), E1161_SoundKey.SeesBananas, "monkey", E1161_SoundKey.MonkeysBananas),
    ];

    private static readonly Picture s_phone = Picture.Draw("telephone with the sloth", 170, 270, static p =>
    {
        p.Lift(Craft.Box(0, 0, 166, 266, 30));
        p.Fill(Craft.Box(0, 0, 166, 266, 30), Color.Rgb(0x3B3A5A));
        p.Fill(Craft.Box(0, 0, 146, 240, 20), Color.Rgb(0xBFE5A8));
        p.Draw(SlothTrees.Face, Rect.Around(new(0, 20), new(140 * SlothTrees.Face.Size.X / SlothTrees.Face.Size.Y, 140)));
        for (var i = 0; i < 5; i++)
            p.Fill(Craft.Box((i - 2) * 18, -84, 9, 18 + (i % 2 * 20), 4), Colors.Green);
    });

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        SlothCalls.CallsFromAbove, SlothCalls.IsTooHighUp, SlothCalls.JumpsOnATrampoline, SlothCalls.AsksTheBird, SlothCalls.WaitsForThePaper, SlothCalls.ShowsTheLianas,
        SlothHasVisitors.IsHappy, SlothHasVisitors.WaitsForAHighFive, SlothHasVisitors.WouldLikeToBeFast,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x8FCB74), steps: 4);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(450, 220), new(480, 360)));
        scene.Stage<E1161_Stage_1>(static stage =>
        {
            Backdrops.Park.AddTo(stage.Node);
            stage.bimo = stage.Node.Figure(Cast.Bimo, new(210, -330), 1.2f, order: 5);
            stage.messageManager = EXPMessageManager.Add(stage.Node, new(-330, 0));
            stage.messageManager.sendKey = stage.messageManager.recieveKey;
            stage.messageButton = FilmButton.Add(stage.Node, Pictures.Get("eyes").OnCard(Colors.Green, 260, 260), new(545, -250), 260, E1161_SoundKey.c0262_01_waterpop, order: 30);
        });
        scene.Stage<E1161_Stage_2>(Hide);
        scene.Stage<E1161_Stage_3>(static stage =>
        {
            Backdrops.TreetopWalk.AddTo(stage.Node);
            stage.Node.Figure(Cast.Bimo, new(-560, -400), 1.2f);
            stage.call = IncomingCall.Add(stage.Node, SlothTrees.Sloth, Color.Rgb(0xBFE5A8));
            stage.call.ringsAfter = 0.5f;
            stage.buttons = FilmChoice.Add(stage.Node, new(Things.Trampoline(Colors.Red), Detour: SlothCalls.JumpsOnATrampoline, MayBeTried: true), Animals.Get("bird").ToPicture("idle", 0));
            stage.buttons.beginsWithExample = stage.buttons.popsUp = true;
            var front = stage.Node.OverFilm();
            stage.paperButton = FilmButton.Add(front, LianaPaper.Picture, SlothCalls.Paper(330), 330, E1161_SoundKey.d0262_04_smalldown);
            stage.paperEffect = front.Effect(Particles.Stars, at: SlothCalls.Paper(330), order: 5);
        });
        scene.Stage<E1161_Stage_4>(HangLianas);
        scene.Stage<E1161_Stage_5>(static stage =>
        {
            Backdrops.Treetops.At(Daytime.Evening).AddTo(stage.Node);
            var front = stage.Node.OverFilm();
            stage.hifivebutton = FilmButton.HighFive(front, Color.Rgb(0xA98867), new(60, -260));
            stage.hifiveEffect = front.Effect(Particles.Confetti, order: 5);
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFD98A));
        });
    }

    /// <summary>Six animals in a tree, and friends who play on the boards below.</summary>
    private static void Hide(E1161_Stage_2 stage)
    {
        Backdrops.TreetopWalk.AddTo(stage.Node);
        stage.Node.Picture(SlothTrees.Bough(2400), new(0, Bough), order: 10);
        (string Name, bool Hangs, string WhyNot)[] animals =
        [
            ("sloth", true, ""), ("monkey", true, E1161_SoundKey.kr_E1161_bi_05), ("koala", false, E1161_SoundKey.kr_E1161_bi_06),
            ("raccoon", false, E1161_SoundKey.kr_E1161_bi_07), ("bear", false, E1161_SoundKey.kr_E1161_bi_08), ("owl", false, E1161_SoundKey.kr_E1161_bi_09),
        ];
        var columns = Arrange.Row(animals.Length, 222).ToArray();
        var figures = animals.Zip(Game.Current.Random.Shuffle(columns), (animal, at) => Perch(stage.Node, animal.Name, at.X, animal.Hangs)).ToArray();
        stage.SetChoices([.. figures.Select(static figure => figure.Node)], [.. animals.Skip(1).Select(static animal => animal.WhyNot)]);
        stage.useShuffle = false;
        foreach (var (i, at) in columns.Index())
            stage.Node.Picture(SlothTrees.Leaves(i), new(at.X + (i % 2 == 0 ? 34 : -34), Bough + 6), 130, order: 13);

        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-600, -440), order: 20);
        stage.dancer = stage.Node.Figure(Cast.Komi, new(-330, -370), 0.8f, order: 18);
        stage.game = stage.Node.Add<E1161_BallGame>();
        stage.game.players = [stage.Node.Figure(Cast.Dodu, new(-60, -400), 0.8f, order: 19), stage.Node.Figure(Cast.Vezo, new(290, -400), 0.8f, order: 19)];
        stage.game.ball = stage.Node.Picture(Pictures.Get("volleyball"), default, 70, order: 21).Node;
        foreach (var friend in stage.game.players.Append(stage.dancer))
            friend.Node.Area(new(190, 270), new(0, 130));
        stage.portrait = stage.Node.Picture(SlothTrees.Face.On(Things.Card("", Colors.Yellow, 220, 220), new(190)), new(590, -190), 220, order: 17).OnPosts().Node;
        stage.portrait.Area(new(220));
    }

    private static SkeletonRenderer Perch(Node stage, string name, float x, bool hangs)
    {
        var data = name == "owl" ? Animals.Get(name) : Guests.Get(name);
        var figure = stage.Figure(data, new(x, hangs ? Bough - (SlothTrees.HangingHeight * InTree) : Bough + 16), InTree, order: 12);
        figure.State.Set(0, hangs ? "hang" : "sit", loop: true);
        figure.Node.Area(new(200 / InTree, 230 / InTree), new(0, 110 / InTree));
        return figure;
    }

    /// <summary>Above each liana somebody sits in the leaves; where the sloth is, its neighbour has gone out.</summary>
    private static void HangLianas(E1161_Stage_4 stage)
    {
        stage.Node.Add<NextMark>();
        Backdrops.TreetopWalk.AddTo(stage.Node);
        stage.Node.Picture(SlothTrees.Bough(2400), new(0, 200), order: 30);
        var lianas = Tangle.Add(stage.Node, order: 10);
        var right = Game.Current.Random.Range(0, lianas.Count);
        foreach (var (i, ((liana, end), home)) in lianas.Zip(Game.Current.Random.Shuffle(Homes)).Index())
        {
            var x = Tangle.ColumnAt(end);
            liana.dweller = Perch(stage.Node, i == right ? "sloth" : home.Dweller, x - 30, hangs: false);
            liana.dweller.Node.LocalPosition = new(x - 30, 225, 0);
            liana.dweller.Node.IsSwitchedOn = false;
            liana.leaves = stage.Node.Picture(SlothTrees.Leaves(i), new(x - 20, 225), 150, order: 35).Node;
            stage.landmarks.Add(stage.Node.Picture(home.Landmark, new(x + 72, 262), 116, order: 36).Node);
            stage.choices.Add(liana.Node);
            if (i == right)
                (stage.answers, stage.hint) = ([liana.Node], home.Hint);
            else
                stage.reasons[liana.Node] = home.Reason;
        }
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-610, -440), order: 40);
        stage.dozo = stage.Node.Figure(Cast.Dozo, new(610, -440), order: 40);
        stage.bird = stage.Node.Figure(Animals.Get("bird"), new(-560, 218), 0.6f, order: 45);
        stage.hintObj = stage.Node.Picture(s_phone, new(600, 20), 250, order: 41).Node;
        stage.hintObj.Area(new(180, 240));
    }
}
