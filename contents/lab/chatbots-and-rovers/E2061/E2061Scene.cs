namespace Tovana.Contents.Exp.E2061;

/// <summary>Vezez's café is full, and the telephone rings, too. The child looks after the guests, brings the telephone, and orders a cake.</summary>
public sealed class E2061Scene : MissionScene
{
    private const int OnCounter = 10, Friends = 20, InFront = 30;
    private const float CardSize = 280, CakeInHand = 130;

    private static readonly Color s_wall = Color.Rgb(0xFFD3A8);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??=
    [
        CafeStory.VezezCalls, CafeStory.Wonders, CafeStory.LetsItRing, CafeStory.Runs, CafeStory.IsSad, CafeStory.SitsBesideTheCake, CafeStory.RingsAgain, CafeStory.Answers,
        CafeStory.IsHungry, CafeStory.BringsStrawberry, CafeStory.BringsChocolate, CafeStory.NeedsHelp,
    ];

    protected override void Build()
    {
        var scene = Begin(s_wall, steps: 6);
        scene.Share.camUI = CameraFrame.Add(Rect.Around(new(560, 260), new(480, 360)));
        scene.Stage<E2061_Stage1>(static stage =>
        {
            Backdrops.Garden.In(Season.Autumn).AddTo(stage.Node);
            stage.bimo = stage.Node.Figure(Cast.Bimo, new(430, -400), 1.5f, OnCounter);
            stage.messageManager = EXPMessageManager.Add(stage.Node, new(-240, 0));
            stage.clickObj = FilmButton.Add(stage.Node, CafePhoto.Full(Cafe.Counter.AsSeenFrom(stage.Node)), new(-240, -170), 330, E2061_SoundKey.c0262_01_waterpop, InFront);
        });
        scene.Stage<E2061_Stage2>(CafeRoom.Fill);
        scene.Stage<E2061_Stage3>(static stage =>
        {
            stage.Node.Add<NextMark>();
            CallFromTheCounter(stage);
        });
        scene.Stage<E2061_Stage4>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Order(stage);
        });
        scene.Stage<FarewellStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Cafe.OpenCounter.AddTo(stage.Node);
            stage.films = [CafeStory.NeedsHelp];
            stage.LastWords(Cast.Bimo, s_wall, E2061_SoundKey.kr_E2061_bi_05);
        });
    }

    private static void CallFromTheCounter(E2061_Stage3 stage)
    {
        var node = stage.behindFilms = new("room", stage.Node);
        Cafe.OpenCounter.AddTo(node);
        stage.clickButtons = FilmChoice.Add(stage.Node, CafePhoto.Ringing, CafePhoto.Running);
        // Whoever can't read takes the first picture for what is named first.
        stage.clickButtons.comesOneByOne = stage.clickButtons.popsUp = true;
        stage.selectButton = FilmButton.Add(stage.Node.OverFilm(), Pictures.Get("light bulb").OnCard(Colors.Yellow, 260, 260), new(400, -60), 300, E2061_SoundKey.d0262_04_smalldown);
        stage.guest = node.Figure(Cafe.FirstGuest, new(-590, -400), order: Friends);
        node.Figure(Cast.Bimo, new(-830, -385), order: Friends);
        node.Figure(Cafe.ThirdGuest, new(840, -385), order: Friends);
        node.Figure(Cafe.SecondGuest, new(610, -400), order: Friends);
        stage.vezez = node.Figure(Cast.Vezez, new(-330, -400), 1.25f, InFront);
        stage.vezez.Hold(CafeCakes.Chocolate, CakeInHand);
        var hands = new Node("hands", stage.vezez.Node) { LocalPosition = new(0, 190, 0) };
        hands.Area(new(300, 400));
        stage.colTrigger = hands.Add<DropPlace>();
        stage.colTrigger.BelongsTo(stage.vezez.Node);
        var phone = node.Picture(Pictures.Get("telephone"), Cafe.TelephoneAt, 150, InFront + 5).Node;
        phone.Area(new(200));
        stage.callDrag = phone.Add<LoosePiece>();
    }

    private static void Order(E2061_Stage4 stage)
    {
        var node = stage.Node;
        Backdrops.Garden.In(Season.Autumn).AddTo(node);
        node.Figure(Cast.Bimo, new(-330, -230), 1.25f, Friends).Hold(Pictures.Get("telephone receiver"), 90);
        stage.callAnim = SpeakerWindow.Add(node, Cast.Vezez, s_wall, new(330, 95), 450, Friends).Find<SkeletonRenderer>()!;
        var (strawberry, chocolate) = E2061_Stage4.Cards;
        var places = Game.Current.Random.Shuffle(new[] { 60f, 400 });
        stage.record = SpokenChoice.Add(node, new(-560, -400), E2061_Stage4.Orders, Card(strawberry, CafeCakes.Strawberry, places[0]), Card(chocolate, CafeCakes.Chocolate, places[1]));

        (string Phrase, Node Card) Card(string phrase, Picture cake, float x) => (phrase, node.Picture(cake.OnCard(Colors.Orange, CardSize, CardSize), new(x, -360), order: InFront).Node);
    }
}
