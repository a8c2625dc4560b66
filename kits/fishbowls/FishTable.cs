namespace Tovana.Modules.Fishbowls;

/// <summary>A table with an empty bowl, a bag of fish on each side of it, and somebody who looks on.</summary>
/// <param name="Kinds">The names of the fish among the animals, bag by bag.</param>
/// <param name="Counts">How many are in each bag.</param>
public sealed record FishTable(Backdrop Where, Color Wood, SkeletonData Friend, string[] Kinds, int[] Counts)
{
    private const float Top = -180, BagX = 480, BagY = -250;

    /// <summary>"3 + 1 = 4", for the lecture's sums.</summary>
    public string Sum => $"{Counts[0]} + {Counts[1]} = {Counts.Sum()}";

    public void AddTo(FishbowlStage stage)
    {
        Where.AddTo(stage.Node);
        (stage.sum, stage.kinds) = (Sum, Kinds);
        stage.friend = stage.Node.Figure(Friend, new(-330, -230), 1.25f, order: 5);
        stage.Node.AddTabletop(Wood, order: 10, Top);
        stage.vessel = MO403_Vessel.Add(stage.Node, new(0, -70), order: 20);
        stage.dragUnits = [.. Counts.Select((count, i) => MO403_DragUnit.Add(stage.Node, Kinds[i], count, i, new(i == 0 ? -BagX : BagX, BagY), order: 30))];
        stage.conversation = new Node("total", stage.Node) { LocalPosition = new(-570, 230, 0) };
        var bubble = Things.SpeechBubble(230, 210, tail: 0.5f);
        stage.conversation.Picture(bubble, default, order: 40);
        stage.numberTotal = stage.conversation.Words("0", new(0, 4), 160, Colors.Ink, order: 41);
    }
}
