namespace Tovana.Contents.Math.MO507;

/// <summary>Four friends with a number each wait at a table with dice, on earth and in space.</summary>
public sealed class MO507Scene : Lecture
{
    private const float DiceSize = 260, TrayY = -130, SmallSize = 190, Apart = 250, SmallY = -385;

    private static readonly Vector2 s_dice = new(50, TrayY), s_slot = new(410, TrayY);

    private static readonly (Backdrop Where, SkeletonData Friend, Color Color, int Whole, int[] Rolls, string Task, string TooMany, string Question, string Thanks)[] s_rounds =
    [
        (Backdrops.ToyRoom, Cast.Vovev, Colors.Red, 5, [3], MO507_SoundKey.kr_mo507_ch_fe_02, "", MO507_SoundKey.kr_mo507_na2_03, MO507_SoundKey.ThanksRabbit),
        (Backdrops.Cave, Cast.Dozo, Colors.Green, 4, [1], MO507_SoundKey.kr_mo507_ch_ma_01_3, "", MO507_SoundKey.kr_mo507_na2_05, MO507_SoundKey.ThanksDinosaur),
        (Backdrops.SnowField, Cast.Vezo, Colors.Blue, 3, [5, 2], MO507_SoundKey.Third, MO507_SoundKey.kr_mo507_na2_08, MO507_SoundKey.kr_mo507_na2_09, MO507_SoundKey.ThanksChick),
        (Backdrops.Space, Cast.Zerodavi, Colors.Purple, 5, [6, 4], MO507_SoundKey.Fourth, MO507_SoundKey.kr_mo507_na2_12, MO507_SoundKey.kr_mo507_na2_13, MO507_SoundKey.ThanksInSpace),
    ];

    public override IEnumerable<int> Numbers => s_rounds.SelectMany(static round => round.Rolls).Distinct();

    public override IEnumerable<string> Sums => s_rounds.Select(static round => $"{round.Rolls[^1]} + {round.Whole - round.Rolls[^1]} = {round.Whole}");

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFC9B8));
        foreach (var round in s_rounds)
            scene.Stage<MO507_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                // Each roll is a step of its own.
                stage.records = round.Rolls.Length;
                (stage.whole, stage.rolls, stage.task, stage.tooMany, stage.question, stage.thanks) = (round.Whole, round.Rolls, round.Task, round.TooMany, round.Question, round.Thanks);
                stage.hint = stage.Node.Figure(round.Friend, new(-480, -430), 1.3f, order: 10);
                stage.board = Board(stage.Node, round.Whole, round.Color);
                stage.Node.Picture(Tray(round.Color), new(230, TrayY + 10), 560, order: 12);
                stage.dice = stage.Node.Die(1, s_dice, DiceSize, round.Color, order: 20);
                stage.dice.Node.Name = "die";
                stage.dice.Node.Area(new(DiceSize), new(0, DiceSize / 2));
                AddSlot(stage);
                stage.selections = [.. Arrange.Row(3, Apart).ExShuffle().Select((at, i) => Selection(stage.Node, i + 1, at + new Vector2(230, SmallY)))];
            });
    }

    /// <summary>What a friend holds in its hands.</summary>
    private static Node Board(Node stage, int number, Color color)
    {
        var board = new Node("number", stage) { LocalPosition = new(-480, -345, 0) };
        var card = Things.Card($"{number}", color, 150, 150);
        board.Picture(card, default, order: 15);
        return board;
    }

    private static void AddSlot(MO507_Stage stage)
    {
        var slot = new Node("slot", stage.Node) { LocalPosition = new(s_slot + new Vector2(0, DiceSize / 2), 0) };
        slot.Picture(Things.Slot(230, 230), default, 230, order: 14);
        slot.Area(new(300, 330));
        stage.blankMarking = slot.Words("?", new(0, 4), 170, Color.White, order: 15).Node;
        stage.slot = slot.Add<DropPlace>();
    }

    private static LoosePiece Selection(Node stage, int pips, Vector2 at)
    {
        var piece = new Node($"die with {pips}", stage) { LocalPosition = new(at, 0) };
        piece.Picture(Things.Die(pips, Colors.Yellow), default, SmallSize, order: 30);
        piece.Area(new(SmallSize));
        return piece.Add<LoosePiece>();
    }

    private static Picture Tray(Color color) => Picture.Draw($"dice tray {color}", 830, 560, p => p.At(0, 100, p =>
    {
        foreach (var x in new[] { -370, 370 })
            p.Fill(Shape.Box(Rect.Around(new(x, -230), new(34, 170)), 12), color.Darker(0.45f));
        p.Fill(Shape.Box(Rect.Around(new(0, -8), new(820, 340)), 60), color.Darker(0.3f));
        p.Fill(Shape.Box(Rect.Around(new(0, 6), new(820, 340)), 60), color.Lighter(0.35f));
        p.Fill(Shape.Box(Rect.Around(new(0, 2), new(764, 284)), 40), color.Lighter(0.6f));
        p.Fill(Shape.Box(Rect.Around(default, new(70, 18)), 8), color.Darker(0.1f));
        p.Fill(Shape.Box(Rect.Around(default, new(18, 70)), 8), color.Darker(0.1f));
    }));
}
