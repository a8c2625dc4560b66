using Tovana.Contents.Exp.E1863.Scripts;

namespace Tovana.Contents.Exp.E1863;

/// <summary>Harvest day: a robot finds out from photos where fruit is ripe, and picks apples as the child tells it.</summary>
[SoundsOf(typeof(CodingScene)), SoundsOf(typeof(LearningRobot)), SoundsOf(typeof(ChartScene))]
public sealed class E1863Scene : MissionScene
{
    private const int ReportOrder = 70, OnPage = 75;

    /// <summary>Where each photo was taken, on the map.</summary>
    private static readonly Vector2[] s_trees = [new(-200, 90), new(260, 110), new(-130, -120), new(190, -110)];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        HarvestDay.Begins, HarvestDay.GetsAnArm, HarvestDay.IsDone, HarvestDay.WhatShallWeMake, HarvestDay.Drinks, HarvestDay.Eats, HarvestDay.WaitsForAHighFive,
        HarvestDay.HangsUpThePhoto, HarvestDay.Waves,
    ];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF2C38B), steps: 7, coding: [2, 3, 4, 5]);
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.Orchard.AddTo(stage.Node);
            (stage.films, stage.music) = ([HarvestDay.Begins], E1863_SoundKey.BGM001);
        });
        scene.Stage<E1863_PhotoAnalyzeStage>(Analyze);
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.FarmYard.AddTo(stage.Node);
            (stage.films, stage.music) = ([HarvestDay.GetsAnArm], E1863_SoundKey.Coding);
        });
        foreach (var row in AppleRow.All)
            scene.Stage<E1863_CodingController>(row.Lay);
        scene.Stage<E1863_Feast>(static stage =>
        {
            Backdrops.FarmYard.At(Daytime.Evening).AddTo(stage.Node);
            stage.SelectButtonGrop = FilmChoice.Add(stage.Node, new(Pictures.Get("beverage box")), new(Pictures.Get("pie")));
            stage.SelectButtonGrop.popsUp = true;
            stage.SelectButtonGrop.secondsToSee = 1.5f;
            var front = stage.Node.OverFilm();
            stage.HighfiveObject = FilmButton.HighFive(front, Colors.Steel, new(330, -40));
            stage.HightfiveTouchEffect = front.Effect(Particles.Confetti, order: 5);
        });
        scene.Stage<PlavoExpPhotoStage>(TakePhoto);
        scene.Stage<E1863_Farewell>(static stage =>
        {
            Backdrops.FarmYard.At(Daytime.Evening).AddTo(stage.Node);
            stage.Lay(new(-192, 50), height: 280, hangs: (new(-612, 100), 280 / HarvestDay.Nearness));
            stage.lastTalk = FennikLastTalk.Add(stage.Node, Guests.Get("farmer"), Color.Rgb(0xCFE8A9));
        });
    }

    /// <summary>Four photos for the robot, and the report that comes of them.</summary>
    private static void Analyze(E1863_PhotoAnalyzeStage stage)
    {
        Backdrops.FarmYard.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(Cast.Bimo, new(-600, -330), order: 8, height: 290);
        stage.robot = LearningRobot.Add(stage.Node, Guests.Get("farm robot"), new(420, -300), height: 500, order: 8);
        var screen = stage.Node.Picture(Things.Board(360, 330), new(60, -10), order: 9);
        screen.OnPostsFrom(-310);
        screen.Node.Picture(Things.Slot(290, 260), default, order: 10);
        stage.AddPile(screen.Node, null, room: 4, static i => new(i * 6, i * 5));
        string[] remarks = [E1863_SoundKey.Photo1, E1863_SoundKey.Photo2, E1863_SoundKey.Photo3, E1863_SoundKey.Photo4];
        stage.table = stage.Node.Add<CardTable>(table => (table.keepsOrder, table.isQueue, table.cards, table.places) =
            (true, true, [.. FruitRow.Photos.Zip(remarks, (photo, says) => LessonCard.Add(stage.Node, FruitRow.Photo(photo.Fruit, photo.Ripe), photo.Fruit == Fruit.Apple ? ePopupTap.Apple : ePopupTap.Persimmon, says, "", 40))],
            [.. Enumerable.Range(0, 4).Select(static i => new Vector2((i * 296) - 444, -380))]));
        AddReport(stage);
    }

    private static void AddReport(E1863_PhotoAnalyzeStage stage)
    {
        var report = stage.PopupRoot = TabReport.Add(stage.Node, new(0, -90), ReportOrder, (Fruit.Apple.Ripe, Colors.Red), (Fruit.Persimmon.Ripe, Colors.Orange), (Pictures.Get("world map"), Colors.Blue));
        report.turnsBack = true;
        report.HoldBackTabs();
        stage.AppleGrop = Share(report.Pages[0], Fruit.Apple, GlobalStringKeyDefine.E1863_0);
        stage.PersimmonGrop = Share(report.Pages[1], Fruit.Persimmon, GlobalStringKeyDefine.E1863_1);
        var map = report.Pages[2].Picture(OrchardPictures.Map, new(-200, -20), order: OnPage).Node;
        Headline(report.Pages[2], GlobalStringKeyDefine.E1863_2);
        stage.MapGrop = [.. FruitRow.Photos.Zip(s_trees, (photo, at) => map.Picture(OrchardPictures.Pin(photo.Fruit, 20 + (photo.Ripe * 25)), at, order: OnPage + 2).Node)];
        stage.portraitController = E1863_PortraitController.Add(report.Node, new(400, 70), OnPage + 5);
    }

    /// <summary>A pie of twelve fruits, and beside it what its colours mean.</summary>
    private static Pie Share(Node page, Fruit fruit, string title)
    {
        const int All = 12;
        var ripe = FruitRow.Photos.Where(photo => photo.Fruit == fruit).Sum(static photo => photo.Ripe);
        Headline(page, title);
        foreach (var (i, (picture, text)) in new[] { (fruit.Ripe, GlobalStringKeyDefine.E1863_3), (fruit.Unripe, GlobalStringKeyDefine.E1863_4) }.Index())
        {
            page.Picture(picture, new(40, 60 - (i * 130)), 104 - (i * 18), OnPage);
            var words = page.Words(Game.Current.Locales.Text(text), new(200, 60 - (i * 130)), 46, Colors.Ink, OnPage);
            (words.Area, words.Style) = (new(200, 80), words.Style with { Align = new(0, 0.5f) });
        }
        return Pie.Add(page, new(-290, -20), 440, [new(fruit.Ripe, fruit.Basket, ripe), new(fruit.Unripe, Colors.Green, All - ripe)], OnPage);
    }

    private static void Headline(Node page, string text)
    {
        page.Words(Game.Current.Locales.Text(GlobalStringKeyDefine.E1863_5), new(-230, 285), 42, Colors.Ink, OnPage);
        page.Words(Game.Current.Locales.Text(text), new(400, 270), 56, Colors.Ink, OnPage);
    }

    private static void TakePhoto(PlavoExpPhotoStage stage)
    {
        Backdrops.FarmYard.At(Daytime.Evening).AddTo(stage.Node);
        stage.Node.Add<NextMark>();
        stage.AddPhotoBooth(Cast.Bimo, E1863_SoundKey.kr_E1863_own_05, E1863_SoundKey.kr_E1863_own_06, E1863_SoundKey.PhotoDone, GlobalStringKeyDefine.E1863PhotoText);
        stage.Node.Figure(Guests.Get("farmer"), new(610, -480), order: 5, height: 440);
        var robot = new Node("robot for the photo", stage.Node);
        robot.Figure(Guests.Get("farm robot"), default, height: 430).State.Set(0, "smile", loop: true);
        (stage.work, stage.admireSeconds) = ((robot, new(255, -285), 1), 1);
    }
}
