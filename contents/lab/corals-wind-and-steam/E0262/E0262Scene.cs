namespace Tovana.Contents.Exp.E0262;

/// <summary>A phone and a watch know a lot about a sad puppy. The child opens them, sorts what they have noted, and reads the graph.</summary>
[SoundsOf(typeof(ChartScene))]
public sealed class E0262Scene : MissionScene
{
    private const float Feet = -340;

    private static readonly Vector2 s_arrowAt = new(170, 140);

    /// <summary>Each film that the puppy has watched, by what it is about, for each sign.</summary>
    private static readonly string[][] s_films = [["soccer ball", "basketball", "softball", "volleyball", "rugby football"], ["megaphone", "drum"], ["ship", "rocket", "balloon"]];

    /// <summary>As many films there are at most about one thing: they are counted.</summary>
    public override IEnumerable<int> Numbers => Enumerable.Range(1, s_films.Max(static films => films.Length));

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        PuppyAsks.LooksForHelp, PuppyAsks.AllOfItIsData,
        TheGraphTells.IsReady, TheGraphTells.Waits, TheGraphTells.WatchedForLong, TheGraphTells.LovesBalls, TheGraphTells.HatesNoise, TheGraphTells.WhoShowedThem,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF0B35A), steps: 6);
        scene.Stage<E0262_Device>(static stage =>
        {
            stage.records = 3;
            LookInto(stage, E0262_SmartPhone.Body);
            (stage.opening, stage.find, stage.done) = (PuppyAsks.LooksForHelp, E0262_SoundKey.Dozo1, E0262_SoundKey.Bimo1);
            var films = Screen(E0262_SmartPhone.Films);
            var player = films.Figure(Cast.Vezez, new(0, 132), height: 180, order: 32);
            player.Hold(Pictures.Get("soccer ball"), 200);
            player.State.Set(0, "dance", loop: true);
            stage.bubbles =
            [
                E0262_Bubble.Add(stage.Node, Pictures.Get("camera"), new(-400, 200), Screen(E0262_SmartPhone.Photos), E0262_SoundKey.Dozo2, E0262_SoundKey.Dozo3),
                E0262_Bubble.Add(stage.Node, Pictures.Get("clapper board"), new(-400, 60), films, E0262_SoundKey.NextBubble, E0262_SoundKey.Dozo4),
                E0262_Bubble.Add(stage.Node, Pictures.Get("envelope"), new(400, 160), Screen(E0262_SmartPhone.Messages), E0262_SoundKey.LastBubble, E0262_SoundKey.Dozo5, E0262_SoundKey.Dozo6),
            ];

            Node Screen(Picture picture) => stage.device.Picture(picture, default, order: 31).Node;
        });
        scene.Stage<E0262_Device>(static stage =>
        {
            stage.records = 2;
            LookInto(stage, E0262_SmartWatch.Body);
            (stage.ending, stage.nextMusic, stage.find, stage.done) = (PuppyAsks.AllOfItIsData, E0262_SoundKey.BGM001, E0262_SoundKey.Dozo7, E0262_SoundKey.Bimo2);
            var steps = stage.device.Picture(E0262_SmartWatch.Steps, default, order: 31).Node;
            var walker = steps.Figure(PuppyCase.Puppy, new(0, -30), height: 220, order: 32);
            walker.State.Set(0, "walk", loop: true);
            Count(steps, walker.Node, count => (count.numbers, count.seconds, count.sound, count.walker) = ([.. Enumerable.Range(1, 10)], 0.3f, E0262_SoundKey.SmartTouch, walker));
            var pulse = stage.device.Picture(E0262_SmartWatch.Pulse, default, order: 31).Node;
            var heart = pulse.Picture(E0262_Signs.Heart, new(0, 90), 190, order: 32).Node;
            Count(pulse, heart, count => (count.numbers, count.seconds, count.sound, count.goesOn) = ([104, 105, 104, 105, 104, 105], 0.7f, E0262_SoundKey.HeartBeat, true));
            stage.bubbles =
            [
                E0262_Bubble.Add(stage.Node, Pictures.Get("running shoe"), new(400, 160), steps, E0262_SoundKey.Dozo8, E0262_SoundKey.Dozo9),
                E0262_Bubble.Add(stage.Node, E0262_Signs.Heart, new(-400, 60), pulse, E0262_SoundKey.HeartBubble, E0262_SoundKey.Dozo10, E0262_SoundKey.Dozo11),
            ];
        });
        scene.Stage<E0262_GraphStage>(SortTheFilms);
        scene.Stage<E0262_ClearStage>(static stage =>
        {
            stage.records = 8;
            PuppyCase.Room.AddTo(stage.Node);
            var (heart, anger, watch) = (E0262_Signs.Heart, E0262_Signs.Anger, E0262_Signs.Watch);
            stage.questions =
            [
                (E0262_SoundKey.AskThree, Ask(watch, new(heart, E0262_SoundKey.FiveHearts), new(anger, E0262_SoundKey.TwoFaces)), TheGraphTells.WatchedForLong),
                (E0262_SoundKey.AskMost, Ask(heart, new(anger, E0262_SoundKey.FewFaces), new(watch, E0262_SoundKey.FewWatches)), TheGraphTells.LovesBalls),
                (E0262_SoundKey.AskFewest, Ask(anger, new(heart, E0262_SoundKey.ManyHearts), new(watch, E0262_SoundKey.MoreWatches)), TheGraphTells.HatesNoise),
            ];
            stage.questions[0].Signs.beginsWithExample = true;
            stage.questions[1].Signs.swells = stage.questions[2].Signs.swells = 4;
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFD98A));
            stage.lastTalk.breath = 0.5f;

            FilmChoice Ask(Picture right, FilmCard wrong, FilmCard alsoWrong)
            {
                var signs = FilmChoice.Add(stage.Node, right, wrong, alsoWrong);
                signs.goesOnAtOnce = true;
                return signs;
            }
        });
    }

    /// <summary>It stands on a bench beside the puppy, and is large enough to look into when the child has opened it.</summary>
    private static void LookInto(E0262_Device stage, Picture device)
    {
        PuppyCase.Room.AddTo(stage.Node);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-590, Feet), size: 1.1f, order: 20);
        stage.puppy = stage.Node.Figure(PuppyCase.Puppy, new(590, Feet), size: 1.1f, order: 20);
        stage.puppy.Feel(Mood.Sad);
        var top = Bench.Add(stage.Node, new(170, Feet), new(460, 180), Colors.Wood, order: 5);
        stage.clue = stage.Node.Picture(device, top + new Vector2(0, 100), 200, order: 10).Node;
        stage.arrow = FilmButton.Add(stage.Node.OverFilm(), Things.Button(Symbol.Down, Colors.Orange, 190), s_arrowAt, 220, E0262_SoundKey.SmartTouch, order: 40);
        // Whoever touches the thing itself instead of the arrow above it means the same.
        new Node("what the arrow points at", stage.arrow.Node).Area(new(200, 220), stage.clue.LocalPosition.AsVector2() - s_arrowAt);
        stage.device = stage.Node.Picture(device, new(0, -10), order: 30).Node;
    }

    private static void Count(Node screen, Node beating, Action<E0262_Count> build) => screen.Words("", new(0, -130), 130, Color.White, 33).Node.Add<E0262_Count>(count =>
    {
        count.beating = beating;
        build(count);
    });

    /// <summary>Ten films hang on the wall, in another order in every play.</summary>
    private static void SortTheFilms(VisualPlayStage stage)
    {
        stage.records = 2;
        PuppyCase.Room.AddTo(stage.Node);
        stage.Node.Picture(Things.Board(920, 430), new(-240, 175), order: 2);
        var places = new Queue<Vector2>(Game.Current.Random.Shuffle(Arrange.Rows(10, 2, new(174, 194))));
        string[] names = [E0262_SoundKey.Liked, E0262_SoundKey.Disliked, E0262_SoundKey.Watched];
        stage.Chart(new(475, 70), new(Cell: 76), [.. E0262_Signs.All.Select((sign, i) => new Kind(sign.Icon, sign.Color, [.. s_films[i].Select(about => Film(about, sign.Icon))], names[i]))]);
        stage.chart.Node.Get<SpriteRenderer>()!.OnPosts();
        stage.guides = [VisualGuideObject.Add<VisualGuideObject>(stage.Node, Cast.Bimo, new(-520, -450), 0.9f, bubbleAt: new(230, 260))];
        stage.Node.Figure(PuppyCase.Puppy, new(0, -450), size: 0.9f, order: 20).Feel(Mood.Sad);
        (stage.task, stage.notOnBoard, stage.analysis) = (E0262_SoundKey.Bimo3, E0262_SoundKey.NotOnGraph, E0262_SoundKey.Bimo4);

        VisualTargetObject Film(string about, Picture sign)
        {
            var film = stage.Node.Picture(E0262_Signs.Film(about, sign), places.Dequeue() + new Vector2(-240, 175), 168, order: 10).Node;
            film.Area(new(160));
            return film.Add<VisualTargetObject>();
        }
    }
}
