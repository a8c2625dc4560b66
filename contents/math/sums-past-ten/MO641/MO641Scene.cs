namespace Tovana.Contents.Math.MO641;

/// <summary>Fish in bubbles: two bubbles make ten, and a third one brings some more.</summary>
public sealed class MO641Scene : Lecture
{
    private const float BubblesApart = 450, BubblesY = -85, LineY = 385, LineApart = 128, AnswersY = -430, BoardY = -110, SumSize = 96, SlideSeconds = 1.5f;

    /// <summary>How many fish are in the three bubbles, which of them has too many or too few for ten, and how many come later.</summary>
    private static readonly (int[] Bubbles, int Other, int More, string Fish, Backdrop Where)[] s_rounds =
    [
        ([4, 6, 3], 2, 2, "tropical-fish", Backdrops.UnderWater),
        ([7, 5, 3], 1, 4, "blowfish", Backdrops.UnderWater),
        ([6, 8, 2], 0, 3, "tropical-fish", Backdrops.UnderWater.At(Daytime.Evening)),
        ([9, 1, 5], 2, 5, "blowfish", Backdrops.UnderWater.At(Daytime.Night)),
        ([5, 7, 5], 1, 6, "tropical-fish", Backdrops.UnderWater),
    ];

    public override IEnumerable<int> Numbers => s_rounds.Select(static round => 10 + round.More);

    public override IEnumerable<string> Sums => s_rounds.SelectMany(static round =>
    {
        var ten = round.Bubbles.Where((_, i) => i != round.Other).ToArray();
        return new[] { $"{ten[0]} + {ten[1]} = 10", $"10 + {round.More} = ?", $"10 + {round.More} = {10 + round.More}" };
    });

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.Slides(SlideSeconds);
        foreach (var (round, (counts, other, more, fish, where)) in s_rounds.Index())
            scene.Stage<MO641_Stage>(stage =>
            {
                stage.Node.LocalPosition = new(round * Backdrop.Width, 0, 0);
                where.AddTo(stage.Node);
                stage.bubbles = [.. counts.Zip(Arrange.Row(counts.Length, BubblesApart).ExShuffle(), (count, at) => MO641_TaskBubble.Add(stage.Node, fish, count, at + new Vector2(0, BubblesY)))];
                stage.correctBubbles = [.. stage.bubbles.Where((_, i) => i != other)];
                stage.bubbleTask_2 = MO641_TaskBubble.Add(stage.Node, fish, more, new(0, BubblesY));
                stage.bubbleTask_2.isQuiet = true;
                stage.linePos = [.. Arrange.Row(10, LineApart).Select(static place => place + new Vector2(0, LineY - 120)), .. Arrange.Row(more, LineApart).Select(static place => place + new Vector2(0, LineY - 240))];
                stage.answers = new Node("answers", stage.Node) { LocalPosition = new(0, AnswersY, 0) }.Add<AnswerRow>();
                var sum = 10 + more;
                var board = Things.Board(620, 130);
                stage.resultCount = stage.Node.SumOn(board, $"10 + {more} = {sum}", new(0, BoardY), SumSize, order: 10);
                var lowest = sum - (round % 3);
                stage.answers.Set(Enumerable.Range(lowest, 3).Select(number => Card(stage.answers.Node, number)), 260, answer => answer.Name == $"{sum}");
            });
    }

    private static Node Card(Node row, int number)
    {
        var look = Things.Card($"{number}", Colors.Orange, 190, 170);
        var card = row.Picture(look, Vector2.Zero, order: 60).Node;
        card.Name = $"{number}";
        return card;
    }
}
