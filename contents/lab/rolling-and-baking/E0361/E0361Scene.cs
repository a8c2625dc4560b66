namespace Tovana.Contents.Exp.E0361;

/// <summary>Brad the baker needs help. The child answers him, chases flies out of his bakery, and puts a torn recipe together.</summary>
[SoundsOf(typeof(Jigsaw))]
public sealed class E0361Scene : MissionScene
{
    private const float TableEdge = -195;
    private const int Columns = 3, Rows = 2, Half = 4, FliesAtOnce = 5, InHand = 1000;

    private static readonly Vector2 s_page = new(70, 90), s_pieces = new(0, -370);

    private static readonly Picture s_light = Picture.Draw("light behind a piece", 480, 480, static p =>
        p.Fill(Shape.Circle(235), Paint.Radial(default, 235, Color.Rgb(0xFFE14D), Color.Rgb(0xFFE14D, 0.8f), Color.Rgb(0xFFE14D, 0))));

    private static readonly string[] s_tasks =
    [
        E0361_SoundKey.First, E0361_SoundKey.Second, E0361_SoundKey.Third, E0361_SoundKey.Fourth,
        E0361_SoundKey.Fifth, E0361_SoundKey.Sixth, E0361_SoundKey.Seventh, E0361_SoundKey.Eighth,
    ];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        BakerStory.IsAlone, BakerStory.Calls, BakerStory.HasFlies, BakerStory.IsRelieved, BakerStory.Wonders, BakerStory.GuessesWrong, BakerStory.FindsTheBook, BakerStory.HoldsTheBook,
        BakerStory.IsBlownAway, BakerStory.SmellsGood, BakerStory.TastesTheFirst, BakerStory.IsGrateful, BakerStory.WaitsForAHighFive, BakerStory.IsHappy, BakerStory.Dance,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xFFD9A0), steps: 6);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(470, 250), new(480, 360)));
        scene.Stage<E0361_1_Manager>(AddTelephone);
        scene.Stage<E0361_2_Manager>(static stage =>
        {
            Bakery.Kitchen.AddTo(stage.Node);
            stage.selectButton = FilmChoice.Add(stage.Node, new(Pictures.Get("thinking face"), Detour: BakerStory.GuessesWrong, MayBeTried: true), Pictures.Get("orange book"));
            stage.selectButton.beginsWithExample = stage.selectButton.keepsTried = true;
            var front = stage.Node.OverFilm();
            stage.recipeButton = FilmButton.Add(front, Pictures.Get("orange book").OnCard(Colors.Orange, 300, 300), new(230, -40), 380, E0361_SoundKey.waterpop);
            // The one in Brad's hand is the same book.
            stage.recipeButton.Node.Area(new(840, 520), new(-230, -50));
            stage.recipeEffect = front.Effect(Particles.Stars, at: new(230, -40), order: 5);
        });
        Film(BakerStory.IsBlownAway, E0361_SoundKey.BGM001);
        foreach (var (i, step) in Recipe.Steps.Index())
        {
            if (i == Half)
                Film(BakerStory.SmellsGood, "");
            scene.Stage<E0361_3_Page>(stage =>
            {
                if (i % Half == 0)
                    stage.Node.Add<NextMark>();
                stage.useFirstGuide = i == 0;
                AddPage(stage, step, s_tasks[i]);
            });
        }
        scene.Stage<E0361_3_Manager>(static stage =>
        {
            Bakery.Kitchen.AddTo(stage.Node);
            var front = stage.Node.OverFilm();
            stage.highFiveButton1 = FilmButton.Add(front, Pictures.Get("raised hand medium light").Sticker(Color.White, 6), new(300, -20), 380, E0361_SoundKey.hifive);
            // His own hands count as well.
            stage.highFiveButton1.Node.Area(new(1100, 600), new(-360, -60));
            stage.highFiveButton2 = FilmButton.HighFive(front, Color.Rgb(0x6EC1F2), new(300, -20), isOnLeft: true);
            stage.highFiveEffect = front.Effect(Particles.Confetti, order: 5);
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Cast.Bimo, Color.Rgb(0xFFD98A));
        });

        void Film(Func<Storyboard> film, string music) => scene.Stage<FilmStage>(stage => (stage.films, stage.music, stage.keepsMusic) = ([film], music, true));
    }

    private static void AddTelephone(E0361_1_Manager stage)
    {
        Backdrops.ToyRoom.AddTo(stage.Node);
        stage.biAnim = stage.Node.Figure(Cast.Bimo, new(370, -270), 1.3f, order: 5);
        stage.messageManager = EXPMessageManager.Add(stage.Node, new(-350, 0));
        (stage.messageManager.recieveKey, stage.messageManager.sendKey) = (E0361_SoundKey.receive, E0361_SoundKey.send);
        stage.buttonRoot = new Node("replies", stage.Node) { LocalPosition = new(375, -395, 0) }.Add<AnswerRow>();
        stage.callRoot = IncomingCall.Add(stage.Node, Bakery.Brad, Color.Rgb(0xCDE8F7));
        var front = stage.Node.OverFilm("flies");
        stage.catcher = front.Add<E0361_1_Catcher>(catcher =>
        {
            (catcher.leftCatcher, catcher.rightCatcher) = (FlySwatter.Add(front, Colors.Orange, -1), FlySwatter.Add(front, Colors.Blue, 1));
            catcher.bugs = [.. Enumerable.Range(0, FliesAtOnce).Select(_ =>
            {
                var fly = front.Picture(Pictures.Get("fly"), default, 130, order: 5).Node;
                fly.Area(new(190));
                return fly.Add<E0361_1_Bug>();
            })];
        });
    }

    private static void AddPage(E0361_3_Page stage, RecipeStep step, string task)
    {
        Bakery.Kitchen.AddTo(stage.Node);
        stage.biAnim = stage.Node.Figure(Cast.Bimo, new(-490, -290), 1.2f, order: 5);
        stage.brad = stage.Node.Figure(Bakery.Brad, new(600, -330), 1.1f, order: 5);
        stage.Node.AddTabletop(Color.Rgb(0x79B8A9), order: 10, TableEdge);
        stage.Node.Picture(Things.Frame(Recipe.Width + 70, Recipe.Height + 70), s_page, order: 11);
        stage.Puzzle(step.Whole, s_page, Jigsaw.Cut(step.Whole.Size, Columns, Rows), step.Loose, s_pieces);
        (stage.step, stage.taskKey, stage.smokeDelayHandle_ShowBlank) = (step, task, 0.5f);
        stage.selectMark = stage.Node.Picture(s_light, default, order: InHand).Node;
        stage.resultAnim = stage.Node.Picture(step.Still, s_page, order: 25).Node;
        stage.moving = stage.resultAnim.Picture(step.Thing, step.At, step.Height, order: 26).Node;
        stage.moving.LocalAngles = new(0, 0, step.Turn);
        stage.clearEffect = stage.Node.Effect(Particles.Clear, order: InHand);
    }
}
