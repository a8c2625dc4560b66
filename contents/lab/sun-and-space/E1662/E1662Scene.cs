namespace Tovana.Contents.Exp.E1662;

/// <summary>Junk flies through space. The child steers a station past it, and builds a little robot that cleans up.</summary>
[SoundsOf(typeof(CatchingTool)), SoundsOf(typeof(PartStage))]
public sealed class E1662Scene : MissionScene
{
    private const int Front = 60;

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        JunkStory.SomethingFliesBy, JunkStory.Wonders, JunkStory.IsNoBird, JunkStory.IsNoStar, JunkStory.IsOldRocket, JunkStory.ThereIsMore,
        JunkStory.NeedsACleaner, JunkStory.WaitsForAHighFive, JunkStory.GoesToTheRocket,
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(1, 10);

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0x3A2F78), steps: 7);
        var chosen = scene.Share.Node.Add<ChosenTool>();
        scene.Stage<E1662Stage2>(static stage =>
        {
            stage.records = 4;
            Backdrops.OpenSpace.AddTo(stage.Node);
            stage.select = FilmChoice.Add(stage.Node, Pictures.Get("bird"), Pictures.Get("shooting-star"), SpaceJunk.Rocket(Colors.Red));
            (stage.select.swells, stage.select.secondsToSee) = (1, 0);
        });
        scene.Stage<E1662Game1>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Orbit.AddTo(stage.Node);
            stage.AddStation(Cast.Bimo, Guests.Get("spacewoman"));
            stage.effect = stage.Node.Effect(Particles.Stars, order: Front);
            stage.clearEffect = stage.Node.Effect(Particles.Confetti, order: Front);
        });
        scene.Stage<E1662Game2>(stage => ShowTools(stage, chosen));
        scene.Stage<E1662Game3>(stage => LayOutParts(stage, chosen));
        scene.Stage<E1662Game4>(stage => PrepareTheLaunch(stage, chosen));
    }

    private static void ShowTools(E1662Game2 stage, ChosenTool chosen)
    {
        stage.records = 5;
        const float Apart = 340, TableEdge = -150, StandAt = -60;
        JunkStory.Workshop.AddTo(stage.Node);
        stage.dodu = stage.Node.Figure(Cast.Dodu, new(-570, -300), 1.3f, order: 5);
        stage.Node.AddTabletop(Color.Rgb(0xC9D3EA), order: 8, TableEdge);
        stage.chosen = chosen;
        var front = stage.Node.OverFilm();
        stage.hifiveButton = FilmButton.HighFive(front, Color.Rgb(0xF2CF9B), new(300, -60));
        stage.hifiveEffect = front.Effect(Particles.Confetti, order: 5);
        stage.objectList = [.. Enum.GetValues<SpaceTool>().Select((kind, i) =>
        {
            var stand = new Node($"{kind}", stage.Node) { LocalPosition = new(-200 + (i * Apart), StandAt, 0) };
            stand.Picture(s_stand, default, order: 10);
            stand.Area(new(330, 400));
            CatchingTool.Add(stand, kind, new(-100, 40), 1.1f, order: 12);
            return stand;
        })];
        stage.choice = TellingThings.AddChoice(stage.Node, new(140, -400), order: 20, stage.objectList).TellsFirst();
    }

    private static void LayOutParts(E1662Game3 stage, ChosenTool chosen)
    {
        stage.records = 2;
        const float TableEdge = -150;
        stage.Node.Add<NextMark>();
        JunkStory.Workshop.AddTo(stage.Node);
        stage.dodu = stage.Node.Figure(Cast.Dodu, new(630, -290), 1.15f, order: 5);
        stage.hero = stage.Node.Figure(Rigs.Prop(CleanerParts.Body, CleanerParts.Height), new(-200, -180), E1662Game3.Size, order: 30);
        stage.Node.AddTabletop(Color.Rgb(0xC9D3EA), order: 20, TableEdge);
        SpeakerWindow.Add(stage.Node, Guests.Get("spacewoman"), Color.Rgb(0x4B3A8C), new(590, 250), 230, order: 8);
        stage.clearEffect = stage.Node.Effect(Particles.Confetti);
        (stage.bench, stage.chosen) = (new(60, -500), chosen);
    }

    private static void PrepareTheLaunch(E1662Game4 stage, ChosenTool chosen)
    {
        stage.records = 4;
        var (ground, space) = (stage.step1Root = new("launch pad", stage.Node), stage.step2Root = new("space", stage.Node));
        Backdrops.Bay.AddTo(ground);
        stage.launched = JunkStory.PutUpRocket(ground);
        ground.Figure(Cast.Dodu, new(-560, -430), 1.1f, order: 30);
        ground.Figure(Cast.Dozo, new(590, -430), order: 30);
        stage.countImage = ground.Numeral(10, new(400, 130), 260, Colors.Red, order: 40);
        stage.completeButton = FilmButton.Add(stage.Node, Things.Button(Symbol.Up, Colors.Red, 240), new(330, -330), 240, E1662_SoundKey.SelectTouch, order: Front);
        Orbit.AddTo(space);
        stage.inSpace = CarrierRocket.Add(space, new(0, -760 - Screen.Height), 1100, order: Front);
        stage.cleaner = Cleaner.Add(stage.inSpace.Load, new(0, -34), () => chosen.Kind, 0.38f, order: Front + 2);
        stage.cleaner.Node.LocalAngles = new(0, 0, 90);
        stage.junk = space.Picture(SpaceJunk.Satellite(Colors.Red), new(1200, 160), 110, order: Front + 20).Node;
        stage.ending = FennikLastTalk.Add(stage.Node, Cast.Dodu, Color.Rgb(0x8FD0F0));
        stage.ending.breath = 0.5f;
        stage.chosen = chosen;
    }

    private static readonly Picture s_stand = Picture.Draw("stand of a tool", 320, 390, static p =>
    {
        p.Solid(Craft.Box(0, -164, 210, 40, 12), ToolLooks.Metal, 9);
        p.Fill(Craft.Box(0, 20, 310, 340, 40), Color.Rgb(0x35406B));
        p.Fill(Craft.Box(0, 26, 282, 300, 30), Color.Rgb(0x4A5890));
        p.Solid(Craft.Box(-108, 40, 34, 90, 10), ToolLooks.Metal, 8);
    });
}
