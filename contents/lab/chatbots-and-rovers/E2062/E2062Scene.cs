/*
 * Sets up the five stages of the mission in the order in which they are added: a film, teaching
 * the robot with cards, choosing its answers, the chat and the farewell. For the three in the
 * middle a static method places figures, cards and buttons on the node of the stage and stores
 * them in its public fields, which the stage works with when it runs. The stage for the answers
 * also gets the chat stage, as it writes the chosen answers into it when it is done.
 */
namespace Tovana.Contents.Exp.E2062;

/// <summary>A robot shall take the orders in the café. The child shows it what guests like, chooses its answers, and tries it out in a chat.</summary>
[SoundsOf(typeof(LearningRobot))]
public sealed class E2062Scene : MissionScene
{
    /// <summary>
    /// Sorting orders: the table hides the lower part of the friends, cards lie on the table, and
    /// effects fly above the cards. The gaps leave room for values such as Friends + 1 or Cards +
    /// 2.
    /// </summary>
    private const int Friends = 10, Table = 20, Cards = 30, Marks = 40;
    private const float CardSize = 236, AnswerSize = 290, ButtonSize = 150, TableEdge = -185;

    private static readonly Color s_wall = Color.Rgb(0xBFE6DF);

    protected override IReadOnlyList<Func<Storyboard>> Films => field ??= [RobotStory.OffersAnUmbrella, RobotStory.IsReady, RobotStory.ServesEverybody];

    protected override void Build()
    {
        var scene = Begin(s_wall, steps: 5);
        scene.Stage<FilmStage>(static stage =>
        {
            Cafe.OpenCounter.AddTo(stage.Node);
            (stage.films, stage.music) = ([RobotStory.OffersAnUmbrella], E2062_SoundKey.BGM003);
        });
        scene.Stage<E2062_Stage1>(Teach);
        var answers = scene.Stage<E2062_Stage2>(ChooseAnswers);
        answers.stage3 = scene.Stage<E2062_Stage3>(Chat);
        scene.Stage<FarewellStage>(static stage =>
        {
            stage.Node.Add<NextMark>();
            Cafe.Tables.AddTo(stage.Node);
            stage.films = [RobotStory.ServesEverybody];
            stage.LastWords(Cast.Bimo, s_wall, E2062_SoundKey.kr_E2062_bi_04);
        });
    }

    /// <summary>Five guests, each with the cake that it would like.</summary>
    private static void Teach(E2062_Stage1 stage)
    {
        var node = stage.Node;
        node.Add<NextMark>();
        Cafe.OpenCounter.AddTo(node);
        stage.vezez = node.Figure(Cast.Vezez, new(-430, -310), 1.25f, Friends);
        stage.robot = LearningRobot.Add(node, Cafe.Robot, new(0, -330), 540, Friends);
        node.AddTabletop(Colors.Wood, Table, TableEdge);
        var cards = new Node("cards", node);
        stage.table = cards.Add<CardTable>(table =>
        {
            table.cards =
            [
                Card(Cafe.FirstGuest, CafeCakes.Strawberry, E2062_SoundKey.ro_Cat), Card(Cast.Rudov, CafeCakes.Chocolate, E2062_SoundKey.ro_Bear),
                Card(Cast.Vovev, CafeCakes.Strawberry, E2062_SoundKey.ro_Rabbit), Card(Cast.Veziz, CafeCakes.Chocolate, E2062_SoundKey.ro_Panda),
                Card(Cafe.SecondGuest, CafeCakes.Strawberry, E2062_SoundKey.ro_Bird),
            ];
            // One place for each of the five cards; 252 from one to the next leaves 16 between
            // cards that are 236 wide.
            table.places = Arrange.Row(5, 252).Select(static at => at + new Vector2(0, -380)).ToArray();
            table.secondsApart = 0;
        });
        // Hangs on the robot, so the area that takes the cards grows along when the stage enlarges
        // the robot at the end.
        var scanner = new Node("scanner", stage.robot.Node);
        scanner.Area(new(380, 420), new(0, 290));
        stage.AddPile(scanner, null, 5, static _ => new(0, 230)).BelongsTo(stage.robot.Node);
        stage.remarks = [E2062_SoundKey.kr_E2062_po_02, E2062_SoundKey.kr_E2062_po_03, E2062_SoundKey.kr_E2062_po_04];
        (stage.correctEffect, stage.clearEffect) = (node.Effect(Particles.Stars, order: Marks), node.Effect(Particles.Confetti, order: Marks));

        LessonCard Card(SkeletonData guest, Picture cake, string says) => LessonCard.Add(cards, new StoryPicture(Colors.Yellow, 340, 340).Friend(guest, -75, size: 1.1f).Thing(cake, 85, 165, up: 120).ToPicture().OnCard(Colors.Orange, CardSize, CardSize), LessonKind.Guest, says, "", Cards);
    }

    private static void ChooseAnswers(E2062_Stage2 stage)
    {
        var node = stage.Node;
        node.Add<NextMark>();
        Cafe.Tables.AddTo(node);
        stage.robot = node.Figure(Cafe.Robot, new(-420, -400), order: Friends, height: 520);
        stage.vezez = node.Figure(Cast.Vezez, new(-630, -480), order: Friends + 1, height: 400);
        stage.buttons = node.Add<FilmButtons>();
        stage.selectEffect = node.Effect(Particles.Stars, order: Marks);
        // One panel for each group, in the order of AnswerGroup.All. This order has to stay, since
        // the chat looks up the choice for a moment by its position. The shift by 200 leaves the
        // left to the two figures.
        stage.categories = [.. AnswerGroup.All.Zip(Arrange.Row(AnswerGroup.All.Count, 225), (group, at) => Panel(node, group, at + new Vector2(200, 235)))];
        stage.clearClick = node.Picture(Things.Button(Symbol.Check, Colors.Green, ButtonSize), new(620, -440), order: Cards).Node;
        stage.clearClick.Area(new(ButtonSize));
    }

    private static AnswerPanel Panel(Node stage, AnswerGroup group, Vector2 at)
    {
        var button = stage.Picture(group.Icon.OnCard(Colors.Blue, 190, 190), at, order: Cards).Node;
        button.Area(new(190));
        // The fields are filled inside Add because OnCreate of the panel already switches off the
        // mark and the cards.
        return button.Add<AnswerPanel>(panel =>
        {
            panel.cover = button.Picture(Things.Card("?", Colors.Steel, 190, 190), default, order: Cards + 1).Node;
            panel.mark = button.Picture(Things.Button(Symbol.Check, Colors.Green, 74), new(78, -78), order: Cards + 2).Node;
            (panel.prompt, panel.lines) = (group.Prompt, [.. group.Answers.Select(static answer => answer.Line)]);
            // Only the places are shuffled: the answers are taken in their own order, so the
            // position of a card is also that of its line and of the answer in the group, which
            // the chat uses later. Shuffling the answers here would make the robot say something
            // else than was chosen.
            panel.cards = [.. group.Answers.Zip(Arrange.Row(group.Answers.Count, AnswerSize + 30).ExShuffle(), (answer, place) =>
            {
                var card = stage.Picture(answer.ToCard(Colors.Orange, AnswerSize), place + new Vector2(200, -110), order: Cards).Node;
                card.Area(new(AnswerSize));
                return card;
            })];
        });
    }

    private static void Chat(E2062_Stage3 stage)
    {
        var node = stage.Node;
        node.Add<NextMark>();
        Cafe.OpenCounter.AddTo(node);
        stage.messageManager = EXPMessageManager.Add(node, new(-390, 0));
        SpeakerWindow.Add(node, Cafe.Robot, Color.Rgb(0xCDE7F7), new(120, 235), 305, Friends);
        SpeakerWindow.Add(node, Cafe.FirstGuest, Color.Rgb(0xFFD98A), new(470, 235), 305, Friends);
        stage.startClick = node.Picture(Things.Button(Symbol.Play, Colors.Green, 260), new(295, -190), order: Cards).Node;
        stage.startClick.Area(new(260));
        stage.buttons = node.Add<FilmButtons>();
        // The two cakes change sides at random; the counts below keep their order, three above and
        // two beneath.
        stage.selectCakeClick = Lay(Game.Current.Random.Shuffle(Arrange.Row(2, 330)));
        stage.selectCountClick = Lay([.. Arrange.Row(3, 226).Select(static at => at + new Vector2(0, 115)), .. Arrange.Row(2, 226).Select(static at => at + new Vector2(0, -115))]);
        // The tick has to come first: the stage ends the chat when position 0 is chosen, and
        // otherwise starts anew.
        stage.resultClicks = [Button(Symbol.Check, Colors.Green, -130), Button(Symbol.Again, Colors.Blue, 130)];
        stage.clearEffect = node.Effect(Particles.Confetti, order: Marks);

        // The stage paints them, since what is on them depends on the chat.
        Node[] Lay(IReadOnlyList<Vector2> places) => [.. places.Select(at =>
        {
            var card = new Node("answer", node) { LocalPosition = new(at + new Vector2(295, -210), 0) };
            // Has no sprite yet, but must be there, as the stage sets one on it before the cards
            // are shown.
            card.Add<SpriteRenderer>(static look => (look.SortingLayer, look.SortingOrder) = (SortingLayers.Object, Cards));
            // The stage paints with the same CardSize for the number of answers, so touch area and
            // picture agree only with as many places as answers.
            card.Area(new(GuestAnswers.CardSize(places.Count)));
            return card;
        })];

        Node Button(Symbol symbol, Color color, float x)
        {
            var button = node.Picture(Things.Button(symbol, color, 190), new(295 + x, -200), order: Cards).Node;
            button.Area(new(190));
            return button;
        }
    }

    /// <summary>All cards go to the same place: there is nothing to tell apart.</summary>
    private enum LessonKind
    {
        Guest,
    }
}
