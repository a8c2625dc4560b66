using Tovana.Contents.Math.MO511.Scripts;

namespace Tovana.Contents.Math.MO511;

/// <summary>Dice on two shelves, in six rooms. Each die above has a partner below, with which it makes eight, and later nine.</summary>
public sealed class MO511Scene : Lecture
{
    private const float DiceSize = 190, Apart = 290, TopY = 105, BottomY = -285, NumberY = 335, NumberHeight = 124;

    private static readonly Color s_pale = Color.Rgb(0xAEB6CC);
    private static readonly Color[] s_pairs = [Colors.Red, Colors.Blue, Colors.Green, Colors.Purple];

    /// <summary>The dice above, and those below, with one to six dots: no two in a row make the number. Each row has another order in every play.</summary>
    private static readonly (Backdrop Where, Color Shelf, int Whole, int[] Top, int[] Bottom, string Task)[] s_rounds =
    [
        (Backdrops.ToyRoom, Colors.Yellow, 8, [4, 5], [3, 4], MO511_SoundKey.kr_mo511_na3_01),
        (Backdrops.Kitchen, Colors.Pink, 8, [2, 5, 4], [3, 4, 6], MO511_SoundKey.MoreEight),
        (Backdrops.Shop, Colors.Green, 8, [6, 3, 4], [5, 4, 2], MO511_SoundKey.LastEight),
        (Backdrops.Classroom, Colors.Orange, 9, [4, 6, 4], [5, 3, 5], MO511_SoundKey.kr_mo511_na3_02),
        (Backdrops.Cafe, Colors.Blue, 9, [5, 3, 3], [4, 6, 6], MO511_SoundKey.MoreNine),
        (Backdrops.Room, Colors.Purple, 9, [5, 6, 5, 6], [4, 3, 4, 3], MO511_SoundKey.LastNine),
    ];

    public override IEnumerable<int> Numbers => Enumerable.Range(2, 5);

    public override IEnumerable<string> Sums => s_rounds.SelectMany(static round => round.Top.Select(top => $"{top} + {round.Whole - top} = {round.Whole}")).Distinct();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xFFDDB0));
        foreach (var round in s_rounds)
            scene.Stage<MO511_Stage>(stage =>
            {
                round.Where.AddTo(stage.Node);
                (stage.whole, stage.task) = (round.Whole, round.Task);
                stage.Node.Picture(s_sign, new(0, NumberY), order: 10);
                stage.guide = stage.Node.Lines(DigitStrokes.Of($"{round.Whole}", Rect.Around(default, new(NumberHeight))), new(0, NumberY), 22, round.Shelf.Darker(0.3f), order: 11);
                var shelf = Things.Shelf((round.Top.Length * Apart) + 40, round.Shelf);
                foreach (var side in new[] { -1, 1 })
                    stage.Node.Picture(s_post, new(side * ((shelf.Size.X / 2) - 30), -220), order: 9);
                foreach (var y in new[] { TopY, BottomY })
                    stage.Node.Picture(shelf, new(0, y - (DiceSize / 2) - 30), order: 10);
                stage.line = new Node("lines", stage.Node).Add<LiveLine>(static line => line.SortingOrder = 15);
                stage.dice =
                [
                    .. Row(stage.Node, round.Top, TopY, isTop: true, value => Array.IndexOf(round.Top, value)),
                    .. Row(stage.Node, round.Bottom, BottomY, isTop: false, value => Array.IndexOf(round.Top, round.Whole - value)),
                ];
            });
    }

    private static IEnumerable<MO511_Dice> Row(Node stage, int[] values, float y, bool isTop, Func<int, int> pairOf) =>
        values.Zip(Arrange.Row(values.Length, Apart).ExShuffle(), (value, at) =>
        {
            var die = new Node($"{(isTop ? "upper" : "lower")} die {value}", stage) { LocalPosition = new(at.X, y, 0) };
            die.Picture(Things.Die(value, s_pale), default, DiceSize, order: 20);
            var colored = die.Picture(Things.Die(value, s_pairs[pairOf(value)]), default, DiceSize, order: 21).Node;
            die.Area(new(DiceSize));
            return die.Add<MO511_Dice>(own => (own.value, own.isTop, own.colorDice) = (value, isTop, colored));
        });

    /// <summary>Carries both shelves.</summary>
    private static readonly Picture s_post = Picture.Draw("post of a shelf", 30, 540, static p => p.Fill(Shape.Box(Rect.Around(default, new(26, 536)), 8), Color.Rgb(0xB98250)));

    private static readonly Picture s_sign = Picture.Draw("sign of two dice", 260, 190, static p =>
    {
        p.Fill(Shape.Box(Rect.Around(new(0, -5), new(250, 176)), 50), Color.Rgb(0xC9B48D));
        p.Fill(Shape.Box(Rect.Around(new(0, 5), new(250, 176)), 50), Color.White);
    });
}
