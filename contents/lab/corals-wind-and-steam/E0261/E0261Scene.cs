namespace Tovana.Contents.Exp.E0261;

/// <summary>A puppy doesn't eat, and the child helps a detective to find out why: it reads his face, and then looks for clues.</summary>
public sealed class E0261Scene : MissionScene
{
    private const float ThingSize = 140;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        DetectiveCalls.WantsNoDinner, DetectiveCalls.LooksForAHelper, DetectiveCalls.Sneezes, DetectiveCalls.TellsOfThePuppy,
        HowDoduFeels.DoesNotEat, HowDoduFeels.IsSad, HowDoduFeels.WouldGrowl,
        CluesTellMore.WasAllAlone, CluesTellMore.MayWeLook, CluesTellMore.WaitsForAHighFive, CluesTellMore.FeelsBetter,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x9B86E0), steps: 5);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(450, 220), new(480, 360)));
        scene.Stage<E0261Stage1>(static stage =>
        {
            stage.records = 8;
            PuppyCase.Garden.AddTo(stage.Node);
            stage.Node.Figure(Cast.Bimo, new(-560, -330), size: 1.2f);
            var puppy = stage.Node.Figure(PuppyCase.Puppy, new(560, -300), size: 1.1f);
            puppy.Feel(Mood.Sad);
            stage.call = IncomingCall.Add(stage.Node, PuppyCase.Detective, Color.Rgb(0xFFE2A6));
            stage.hankie = FilmButton.Add(stage.Node.OverFilm(), E0261_Handkerchief.Picture, new(0, -340), 280, E0261_SoundKey.Select);
            stage.hankie.goesAtOnce = true;
            stage.emotion = FilmChoice.Add(stage.Node, PuppyCase.FaceOf(Mood.Sad), new(PuppyCase.FaceOf(Mood.Angry), Detour: HowDoduFeels.WouldGrowl));
        });
        scene.Stage<E0261_QuizStage>(SearchTheGarden);
        scene.Stage<FilmStage>(static stage => (stage.films, stage.music) = ([CluesTellMore.WasAllAlone], E0261_SoundKey.BGM004));
        scene.Stage<E0261_QuizStage>(SearchTheRoom);
        scene.Stage<E0261Stage15>(static stage =>
        {
            stage.records = 3;
            PuppyCase.Room.AddTo(stage.Node);
            var front = stage.Node.OverFilm();
            stage.highFive = FilmButton.HighFive(front, Color.Rgb(0x9B86E0), new(60, -30));
            stage.highFive.goesAtOnce = true;
            stage.highFiveEffect = front.Effect(Particles.Confetti with { Life = (1.2f, 1.8f) }, order: 5);
            stage.lastTalk = FennikLastTalk.Add(stage.Node, PuppyCase.Detective, Color.Rgb(0xFFD98A));
            stage.lastTalk.breath = 0.5f;
        });
    }

    private static void SearchTheGarden(E0261_QuizStage stage)
    {
        PuppyCase.Garden.AddTo(stage.Node);
        stage.Node.Picture(Things.Kennel(), new(-330, 40), 300, order: 2);
        LookOn(stage, new(-565, -310), new(585, -310));
        (stage.intro, stage.question, stage.praise) = (E0261_SoundKey.Garden, E0261_SoundKey.Q1, E0261_SoundKey.Bimo6);
        Vector2[] places = [new(-300, -165), new(20, -150), new(350, -170), new(-390, -312), new(-70, -307), new(250, -312)];
        foreach (var place in places)
            stage.Node.Picture(E0261_Grass.Picture, place - new Vector2(0, 42), order: 31);
        Scatter(stage, places,
            [(Pictures.Get("paw prints"), E0261_SoundKey.Q3), (Pictures.Get("bone"), E0261_SoundKey.Q4), (Pictures.Get("soccer ball"), E0261_SoundKey.Q5)],
            [(Pictures.Get("feather"), E0261_SoundKey.Feather_1), (Pictures.Get("chestnut"), E0261_SoundKey.Chestnut_1), (Pictures.Get("carrot"), E0261_SoundKey.Carrot_1)]);
    }

    private static void SearchTheRoom(E0261_QuizStage stage)
    {
        PuppyCase.Room.At(Daytime.Evening).AddTo(stage.Node);
        LookOn(stage, new(-565, -310), new(585, -310));
        (stage.question, stage.praise) = (E0261_SoundKey.Q6, E0261_SoundKey.Bimo7);
        var top = Bench.Add(stage.Node, new(0, -330), new(960, 180), Colors.Wood, order: 5);
        Scatter(stage, [.. Arrange.Row(6, 156).Select(at => at + top + new Vector2(0, ThingSize / 2))],
            [(Pictures.Get("mobile phone"), E0261_SoundKey.Q7), (StepWatch.Picture, E0261_SoundKey.Q8)],
            [(Pictures.Get("teddy bear"), E0261_SoundKey.Teddy_2), (Pictures.Get("alarm clock"), E0261_SoundKey.Clock_2), (Pictures.Get("soccer ball"), E0261_SoundKey.Ball_2), (Pictures.Get("closed book"), E0261_SoundKey.Book_2)]);
    }

    private static void LookOn(E0261_QuizStage stage, Vector2 detective, Vector2 bimo)
    {
        stage.Node.Add<NextMark>();
        stage.detective = stage.Node.Figure(PuppyCase.Detective, detective, size: 1.1f, order: 20);
        stage.detective.Hold(Pictures.Get("magnifying glass"));
        stage.bimo = stage.Node.Figure(Cast.Bimo, bimo, size: 1.1f, order: 20);
    }

    /// <summary>Lays out clues and other things, and a notebook with a page for each clue.</summary>
    private static void Scatter(E0261_QuizStage stage, IReadOnlyList<Vector2> places, (Picture Thing, string Tale)[] clues, (Picture Thing, string Reason)[] others)
    {
        var things = clues.Concat(others).Zip(places, (one, at) => stage.Node.Picture(one.Item1, at, ThingSize, order: 30).Node).ToArray();
        foreach (var thing in things)
            thing.Area(new(ThingSize));
        (stage.choices, stage.answers) = ([.. things], [.. things.Take(clues.Length)]);
        stage.tales = things.Zip(clues.Select(static clue => clue.Tale)).ToDictionary();
        stage.reasons = things.Skip(clues.Length).Zip(others.Select(static other => other.Reason)).ToDictionary();
        stage.pages = [.. Arrange.Row(clues.Length, 170).Select(at => stage.Node.Picture(Things.Card("?", Colors.Purple, 130, 120), at + new Vector2(0, -462), order: 25).Node)];
    }
}
