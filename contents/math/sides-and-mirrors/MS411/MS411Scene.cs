namespace Tovana.Contents.Math.MS411;

/// <summary>See-through cards to lay on equal shapes, cards that a lever turns over, and cards to compare.</summary>
[SoundsOf(typeof(Lever))]
public sealed class MS411Scene : Lecture
{
    private const float TableY = -310, BoardBottom = -100, Apart = 200, LeverApart = 270, LeverCard = 220, LeverX = 400;

    private static readonly CardShape
        s_triangle = new(new(0, 56), new(-58, -48), new(58, -48)),
        s_leaning = new(new(-56, 46), new(12, 46), new(60, -46), new(-56, -46)),
        s_house = new(new(0, 62), new(50, 14), new(50, -50), new(-50, -50), new(-50, 14)),
        s_diamond = new(new(0, 60), new(44, 0), new(0, -60), new(-44, 0)),
        s_hook = new(new(-50, 64), new(-8, 64), new(-8, -18), new(52, -18), new(52, -62), new(-50, -62));

    private static readonly Color s_printed = Color.Rgb(0xA99BC9);

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFD9A8));
        scene.Stage<MS411_SlotStage>(static stage => AddSlots(stage, s_triangle, Colors.Orange, [3, 1, 5, 2, 0, 6, 4], MS411_SoundKey.kr_ms411_na4_01, MS411_SoundKey.kr_ms411_na4_03));
        scene.Stage<MS411_SlotStage>(static stage => AddSlots(stage, s_leaning, Colors.Blue, [1, 6, 0, 4, 5, 3, 2], MS411_SoundKey.LeaningTask, MS411_SoundKey.LeaningDone));
        scene.Stage<MS411_Stage3N4>(static stage => AddLever(stage, s_triangle, Colors.Green, MS411_SoundKey.kr_ms411_na4_06, MS411_SoundKey.TriangleDone,
            (s_triangle, MS411_SoundKey.NotTurned), (s_triangle.Sized(0.5f, -1), MS411_SoundKey.TooSlim), (s_triangle.Sized(1, -1), "")));
        scene.Stage<MS411_Stage3N4>(static stage => AddLever(stage, s_hook, Colors.Pink, MS411_SoundKey.kr_ms411_na4_08, MS411_SoundKey.HookDone,
            (s_hook.Sized(-1, -1), MS411_SoundKey.OtherWay), (s_hook.Sized(1, -1), ""), (s_hook, MS411_SoundKey.NotTurned)));
        scene.Stage<MS411_TapStage>(static stage => AddCards(stage, s_house, [Colors.Blue], [1, 0, 4, 2, 5, 0, 3, 0], MS411_SoundKey.kr_ms411_na4_11, MS411_SoundKey.kr_ms416_na4_12));
        scene.Stage<MS411_TapStage>(static stage => AddCards(stage, s_diamond, [Colors.Red, Colors.Green, Colors.Purple, Colors.Orange], [0, 3, 5, 1, 2, 0, 4, 0], MS411_SoundKey.OtherColours, MS411_SoundKey.kr_ms416_na4_11));
    }

    /// <summary>A shape, and then others that are nearly the same, each with the reason why it isn't.</summary>
    private static (CardShape Shape, string Reason)[] Variants(CardShape shape) =>
    [
        (shape, ""),
        (shape.Sized(1.36f, 1.36f), MS411_SoundKey.TooBig),
        (shape.Sized(0.6f, 0.6f), MS411_SoundKey.TooSmall),
        (shape.Sized(0.5f, 1), MS411_SoundKey.TooSlim),
        (shape.Sized(1, 0.5f), MS411_SoundKey.TooFlat),
        (CardShape.Regular(shape.Corners.Length + 1), MS411_SoundKey.MoreCorners),
        (CardShape.Regular(shape.Corners.Length + 2), MS411_SoundKey.MoreCorners),
    ];

    private static void Furnish(MS411_Stage stage, Backdrop place, SkeletonData friend, Vector2 board, Color color)
    {
        place.AddTo(stage.Node);
        stage.friend = stage.Node.Figure(friend, new(-585, -190), 1.2f, order: 5);
        stage.Node.AddTabletop(Colors.Wood, order: 10);
        stage.Node.Picture(Workbench.Mat(color), new(0, TableY), 300, order: 12);
        stage.desk = new Node("desk", stage.Node);
        stage.desk.Picture(Workbench.Board(board, color), new(0, BoardBottom + (board.Y / 2)), board.Y, order: 20);
        stage.stepParticle = stage.Node.Effect(Particles.Stars);
    }

    private static void AddSlots(MS411_SlotStage stage, CardShape shape, Color color, int[] order, string task, string ending)
    {
        Furnish(stage, Backdrops.ToyRoom, Cast.Dozo, new(880, 500), Color.Rgb(0x5DB7C4));
        var variants = Variants(shape);
        order = [.. order.ExShuffle()];
        stage.slots = [.. Arrange.Rows(order.Length, 2, new(Apart, Apart)).Select((at, i) => Slot(stage.desk, variants[order[i]], at + new Vector2(0, 161), CardShape.CardSize))];
        stage.card = Card(stage.Node, shape, color, CardShape.CardSize);
        (stage.task, stage.ending) = (task, ending);
    }

    private static void AddLever(MS411_Stage3N4 stage, CardShape shape, Color color, string task, string ending, params (CardShape Shape, string Reason)[] shapes)
    {
        Furnish(stage, Backdrops.ConveyorHall, Guests.Get("robot"), new(880, 330), Color.Rgb(0xF2A65A));
        Vector2[] places = [.. Arrange.Row(shapes.Length, LeverApart).ExShuffle().Select(static at => at + new Vector2(0, 76))];
        stage.slots = [.. shapes.Select((shape, i) => Slot(stage.desk, shape, places[i], LeverCard))];
        stage.hides = [.. places.Select(at => stage.desk.Picture(CardShape.Back, at, LeverCard, order: 26).Node)];
        stage.lever = Lever.Add(stage.Node, new(LeverX, TableY), LeverX - (LeverCard / 2), order: 22);
        stage.card = Card(stage.Node, shape, color, LeverCard);
        (stage.task, stage.ending) = (task, ending);
    }

    private static void AddCards(MS411_TapStage stage, CardShape shape, Color[] colors, int[] order, string hint, string ending)
    {
        Furnish(stage, Backdrops.FairyLand, Guests.Get("fairy"), new(880, 500), Color.Rgb(0xE88BB5));
        var variants = Variants(shape);
        order = [.. order.ExShuffle()];
        stage.clickObjs = [.. Arrange.Rows(order.Length, 2, new(Apart, Apart)).Select((at, i) =>
        {
            var (form, reason) = variants[order[i]];
            // The first colour is that of the card on the table.
            var color = colors.Length == 1 ? colors[0] : colors[1 + (i % (colors.Length - 1))];
            var card = stage.desk.Picture(form.ToCard(color), at + new Vector2(0, 161), CardShape.CardSize, order: 22).Node;
            card.Area(new(CardShape.CardSize));
            return card.Add<MS411_ClickObject>(own =>
            {
                (own.isCorrect, own.reason) = (order[i] == 0, reason);
                own.obj = card.Picture(Pictures.Get("check mark button"), new(62, 62), 56, order: 24).Node;
            });
        })];
        stage.first = stage.Node.Picture(shape.ToCard(colors[0]), new(0, TableY), CardShape.CardSize, order: 30).Node;
        stage.cover = stage.Node.Picture(CardShape.Back, new(0, TableY), CardShape.CardSize, order: 30).Node;
        stage.cover.Area(new(CardShape.CardSize));
        (stage.hint, stage.ending) = (hint, ending);
    }

    private static MS411_Slot Slot(Node desk, (CardShape Shape, string Reason) look, Vector2 at, float size)
    {
        var node = desk.Picture(look.Shape.ToCard(s_printed), at, size, order: 22).Node;
        node.Area(new(size));
        return node.Add<MS411_Slot>(slot => (slot.isAnswer, slot.reason, slot.TakesAlong) = (look.Reason.Length == 0, look.Reason, true));
    }

    private static LoosePiece Card(Node stage, CardShape shape, Color color, float size)
    {
        var node = stage.Picture(shape.ToFoil(color), new(0, TableY), size, order: 40).Node;
        node.Area(new(size));
        return node.Add<LoosePiece>();
    }
}
