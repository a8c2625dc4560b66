namespace Tovana.Contents.Exp.E1563;

/// <summary>A storm takes the frogs' sunshade. The child builds a clever one, which opens in the heat and folds in the wind all by itself.</summary>
[SoundsOf(typeof(PartStage))]
public sealed class E1563Scene : MissionScene
{
    private const int Behind = 5, Shade = 20, Frog = 30, InFront = 40;
    private const float Ground = -350, CardSize = 200;

    private static readonly (ShadeShape Shape, string Line)[] s_shapes =
    [
        (ShadeShape.Butterfly, E1563_SoundKey.Butterfly), (ShadeShape.Flower, E1563_SoundKey.Flower),
        (ShadeShape.Leaf, E1563_SoundKey.Leaf), (ShadeShape.Pizza, E1563_SoundKey.Pizza),
    ];

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
        [CleverShadeStory.WindTakesTheShade, CleverShadeStory.LookAtThePhoto, CleverShadeStory.WaitForAHighFive, CleverShadeStory.SayGoodbye];

    protected override void Build()
    {
        var scene = Begin(Color.Rgb(0xF3DDA0), steps: 5);
        var choice = scene.Share.Node.Add<ShadeChoice>();
        scene.Stage<FilmStage>(static stage =>
        {
            Backdrops.DryPond.At(Daytime.Night).AddTo(stage.Node);
            (stage.films, stage.music) = ([CleverShadeStory.WindTakesTheShade], E1563_SoundKey.BGM003);
        });
        scene.Stage<E1563_DesignStage>(stage => ChooseRoof(stage, choice));
        scene.Stage<E1563Game1>(BuildMachine);
        scene.Stage<E1563Game2>(stage =>
        {
            stage.records = 2;
            stage.Node.Add<NextMark>();
            stage.choice = choice;
        });
        var work = ChosenRoof.Add(scene.Share.Node, default, 1, Shade).Node;
        work.IsSwitchedOn = false;
        scene.Stage<PlavoExpPhotoStage>(stage =>
        {
            stage.Node.Add<NextMark>();
            Backdrops.DryPond.AddTo(stage.Node);
            stage.AddPhotoBooth(Frogs.Little(), E1563_SoundKey.Chuck2, E1563_SoundKey.Chuck3, E1563_SoundKey.Clear, GlobalStringKeyDefine.E1563PhotoText);
            (stage.work, stage.admireSeconds) = ((work, new(265, -268), 0.34f), 1);
        });
        scene.Stage<E1563_EndStage>(static stage =>
        {
            stage.records = 5;
            CleverShadeStory.Pond.AddTo(stage.Node);
            stage.Node.Add<NextMark>();
            stage.Lay(new(-330, 130), (Frogs.Green, new(-260, -40)), faces: (["smiling-face-with-hearts", "star-struck", "relieved-face"], new(0, -405)), isOnLeft: true);
        });
    }

    private static void ChooseRoof(E1563_DesignStage stage, ShadeChoice choice)
    {
        stage.Node.Add<NextMark>();
        Backdrops.DryPond.AddTo(stage.Node);
        const float ShadeX = 270;
        stage.choice = choice;
        stage.dodu = stage.Node.Figure(Cast.Dodu, new(-470, Ground - 20), 0.95f, InFront);
        stage.mast = stage.Node.Picture(Sunshade.MastAlone, new(ShadeX, Ground + (Sunshade.Height / 2)), order: Shade).Node;
        stage.shade = stage.Node.Figure(Sunshade.Figure, new(ShadeX, Ground - 10), order: Shade);
        stage.shade.Node.IsSwitchedOn = false;
        stage.Node.Figure(Frogs.Little(FrogSkin.Damp), new(ShadeX - 170, Ground - 20), 0.95f, Frog);
        stage.Node.Figure(Frogs.Grandmother(FrogSkin.Damp), new(ShadeX + 170, Ground - 20), 0.95f, Frog);
        var cards = s_shapes.Zip(Arrange.Rows(s_shapes.Length, 2, new(CardSize + 20)), (one, at) =>
        {
            var roof = Sunshade.RoofOf(one.Shape);
            var card = stage.Node.Picture(roof.OnCard(Colors.Orange, CardSize, CardSize), at + new Vector2(-470, 200), order: InFront).Node;
            card.Name = $"{one.Shape}";
            card.Area(new(CardSize));
            return (card, one);
        }).ToDictionary();
        stage.shapes = cards;
        stage.buttonList = TellingThings.AddChoice(stage.Node, new(-300, -450), InFront + 1, [.. cards.Keys]);
    }

    private static void BuildMachine(E1563Game1 stage)
    {
        const float ShadeX = -60;
        Backdrops.DryPond.AddTo(stage.Node);
        stage.hero = stage.Node.Figure(Cast.Dodu, new(-560, Ground - 30), 1, InFront);
        stage.bimo = stage.Node.Figure(Cast.Bimo, new(-405, Ground + 20), 0.9f, Behind);
        stage.dozo = stage.Node.Figure(Cast.Dozo, new(335, Ground + 30), 0.85f, Behind);
        var shade = ChosenRoof.Add(stage.Node, new(ShadeX, Ground - 30), 1, Shade);
        stage.frogs = [stage.Node.Figure(Frogs.Little(), new(ShadeX - 200, Ground - 60), 0.95f, Frog), stage.Node.Figure(Frogs.Grandmother(), new(ShadeX + 220, Ground - 50), 0.95f, Frog)];
        var bench = Bench.Add(stage.Node, new(560, Ground - 60), new(270, 130), Colors.Wood, InFront);
        (string Part, Picture Look, string Question)[] parts =
        [
            ("battery", ShadeMachine.Battery, E1563_SoundKey.Pong4), ("thermometer", ShadeMachine.Thermometer, E1563_SoundKey.Pong5),
            ("motor", ShadeMachine.Motor, E1563_SoundKey.Pong6), ("vane", ShadeMachine.Vane, E1563_SoundKey.Pong7),
        ];
        foreach (var (part, look, question) in parts)
            stage.Offer(new(PartPlace.Of(shade, part, Shade + 1), question, ""), bench, 0, (look, null));
        stage.smile = E1563_SoundKey.Pong8;
    }
}
