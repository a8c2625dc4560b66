using Tovana.Contents.Math.MO646.Scripts;

namespace Tovana.Contents.Math.MO646;

/// <summary>Chocolate in boxes of ten: first the child breaks and carries it, and then it tells what is missing and what is left.</summary>
public sealed class MO646Scene : FillTenScene
{
    private const float BlockSize = 80, FrameX = 290, FrameY = 110, LineX = 160, NoteY = -60, AnswersApart = 225, TableHeight = 200, TableBelow = -102;

    private static readonly Color s_box = Color.Rgb(0xE89AB8), s_dark = Color.Rgb(0x8A5433), s_strawberry = Color.Rgb(0xF0709A), s_orange = Color.Rgb(0xF59A3C);

    private static readonly Vector2 s_answers = new(0, -345), s_joined = new(0, -225), s_friend = new(560, -485);

    protected override IReadOnlyList<FillTenRound> Rounds => field ??=
    [
        Round(8, 4, Backdrops.Shop, s_dark, Cast.Veziz, MO646_SoundKey.kr_mo646_na3_01, MO646_SoundKey.Touch4, MO646_SoundKey.Carry8),
        Round(7, 5, Backdrops.Cafe, s_strawberry, Cast.Vovev, MO646_SoundKey.kr_mo646_na3_10, MO646_SoundKey.Touch5, MO646_SoundKey.Carry7),
        Round(6, 6, Backdrops.Kitchen, s_orange, Cast.Vezez, MO646_SoundKey.kr_mo646_na3_19, MO646_SoundKey.Touch6, MO646_SoundKey.Carry6),
    ];

    /// <summary>The sums of the second half, and the lowest numbers to choose from at each of its two questions.</summary>
    private static IReadOnlyList<(FillTenRound Round, int FirstChoice, int SecondChoice)> Questions =>
    [
        (Round(8, 5, Backdrops.Shop, s_dark, Cast.Veziz, MO646_SoundKey.kr_mo646_na3_28), 1, 1),
        (Round(7, 4, Backdrops.Cafe, s_strawberry, Cast.Vovev, MO646_SoundKey.kr_mo646_na3_36), 1, 1),
        (Round(6, 7, Backdrops.Kitchen, s_orange, Cast.Vezez, MO646_SoundKey.kr_mo646_na3_44), 3, 1),
    ];

    public override IEnumerable<int> Numbers => base.Numbers.Concat(Questions.Select(static question => question.Round.First)).Distinct();

    public override IEnumerable<string> Sums => base.Sums.Concat(Questions.SelectMany(static question => question.Round.Sums));

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF9D5E0));
        foreach (var round in Rounds)
            scene.Stage<MO646_Stage1>(stage =>
            {
                stage.Lay(round, s_box);
                // Nobody eats from the floor.
                stage.Node.Picture(Things.Table(), new(stage.waiting.X, stage.waiting.Y + TableBelow), TableHeight, order: 8);
            });
        foreach (var (round, firstChoice, secondChoice) in Questions)
            scene.Stage<MO646_Stage2>(stage => Lay(stage, round, firstChoice, secondChoice));
    }

    private static void Lay(MO646_Stage2 stage, FillTenRound round, int firstChoice, int secondChoice)
    {
        stage.round = round;
        round.Where.AddTo(stage.Node);
        stage.resultCount = stage.Node.SumAbove(round.Sum);
        stage.countObject_1 = stage.Node.Frame(round.First, new(-FrameX, FrameY), BlockSize, s_box, round.Color);
        stage.countObject_4 = stage.Node.Frame(round.Second, new(FrameX, FrameY), BlockSize, s_box, round.Color);
        stage.countMark_2 = Note(stage.Node, round.TenSum, new(-FrameX, NoteY));
        stage.countMark_4 = Note(stage.Node, round.SplitSum, new(FrameX, NoteY));
        stage.countObject_5 = Note(stage.Node, round.RestSum, s_joined);
        (stage.lineObject1, stage.lineObject3) = (Way(0, -LineX), Way(2, LineX));
        stage.lineObject4 = SplitLine.Make(stage.Node, Colors.Yellow, 8, (new(-FrameX, NoteY), s_joined), (new(FrameX, NoteY), s_joined));
        stage.buttonRoot1 = Choices(stage.Node, firstChoice, round.Lacks);
        stage.buttonRoot2 = Choices(stage.Node, secondChoice, round.Rest);
        stage.friend = stage.Node.Figure(round.Friend, s_friend, height: 380, order: 15);
        stage.resultEffect1 = stage.Node.Effect(Particles.Stars, order: 60);
        stage.resultEffect3 = stage.Node.Effect(Particles.Clear, order: 70);

        SplitLine Way(int number, float x) =>
            SplitLine.Make(stage.Node, Colors.Yellow, 8, (stage.Node.ToLocal(stage.resultCount.Parts[number].Position).AsVector2(), new(x, FrameY)));
    }

    private static FillTenRound Round(int first, int second, Backdrop where, Color color, SkeletonData friend, string hello, string touch = "", string carry = "") =>
        new(first, second, SplitsFirst: false, where, color, friend, hello, MO646_SoundKey.kr_mo646_na3_02, touch, carry);

    private static Formula Note(Node stage, string sum, Vector2 at)
    {
        var paper = Things.Card("", s_box, 430, 104);
        return stage.SumOn(paper, sum, at, 72, order: 12);
    }

    private static AnswerRow Choices(Node stage, int lowest, int right)
    {
        var row = new Node("answers", stage) { LocalPosition = new(s_answers, 0) }.Add<AnswerRow>();
        row.Set(Enumerable.Range(lowest, 3).Select(number =>
        {
            var look = Things.Card($"{number}", Colors.Purple, 180, 180);
            var card = row.Node.Picture(look, Vector2.Zero, order: 40).Node;
            card.Name = $"{number}";
            return card;
        }), AnswersApart, answer => answer.Name == $"{right}");
        return row;
    }
}
