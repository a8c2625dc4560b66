namespace Tovana.Contents.Math.Filling;

/// <summary>Two frames with room for ten blocks each, the sum above them, and a friend below.</summary>
public static class FillTenPieces
{
    private const float BlockSize = 92, FrameX = 290, FrameY = 95, NumberY = -92, NumberHeight = 82, PlateHeight = 112, SumSize = 96, FriendHeight = 410;

    private static readonly Vector2 s_sum = new(0, 362);

    public static void Lay(this FillTenStage stage, FillTenRound round, Color wood)
    {
        stage.round = round;
        round.Where.AddTo(stage.Node);
        stage.upNumber = stage.Node.SumAbove(round.Sum);
        var side = round.SplitsFirst ? -FrameX : FrameX;
        (stage.filled, stage.filledNumber) = Frame(stage.Node, round.Filled, -side);
        stage.splitRoot = new Node("split", stage.Node);
        (stage.split, stage.splitNumber) = Frame(stage.splitRoot, round.Split, side);
        // From the number below them to the upper edge of the blocks.
        var (low, high) = (NumberY - FrameY - (PlateHeight / 2), BlockSize / 2);
        stage.split.Node.Area(new(5 * BlockSize, high - low), new(0, (high + low) / 2));
        stage.blanks = [.. Enumerable.Range(round.Filled, round.Lacks).Select(i => stage.filled.Node.Picture(s_blank, stage.filled.Place(i), BlockSize, order: 13).Node)];
        stage.gap = Gap(stage.filled, round);
        stage.waiting = new(side, -300);
        stage.friend = stage.Node.Figure(round.Friend, new(-side * 1.85f, -485), height: FriendHeight, order: 15);
        stage.friend.DressFor(round.Where);
        stage.particle = stage.Node.Effect(Particles.Clear, order: 70);
        stage.correctParticle = stage.Node.Effect(Particles.Stars, order: 60);

        (Blocks, Numeral) Frame(Node root, int number, float x)
        {
            var plate = Things.Card("", wood, 150, PlateHeight);
            root.Picture(plate, new(x, NumberY), order: 9);
            return (root.Frame(number, new(x, FrameY), BlockSize, wood, round.Color), root.Numeral(number, new(x, NumberY), NumberHeight, Colors.Ink, order: 12));
        }
    }

    /// <summary>A sum on a board above all else.</summary>
    public static Formula SumAbove(this Node stage, string sum)
    {
        var board = Things.Board(620, 130);
        return stage.SumOn(board, sum, s_sum, SumSize, order: 10);
    }

    /// <summary>What is carried belongs to the empty places, and slips into their middle.</summary>
    private static DropPlace Gap(Blocks filled, FillTenRound round)
    {
        var places = Enumerable.Range(round.Filled, round.Lacks).Select(filled.Place).ToArray();
        var middle = places.Aggregate(Vector2.Zero, static (sum, place) => sum + place) / places.Length;
        var gap = new Node("gap", filled.Node) { LocalPosition = new(middle, 0) };
        gap.Area(new(places.Max(static place => place.X) - places.Min(static place => place.X) + BlockSize, places.Max(static place => place.Y) - places.Min(static place => place.Y) + BlockSize));
        return gap.Add<DropPlace>();
    }

    private static readonly Picture s_blank = Picture.Draw("blank for a block", 100, 100, static p =>
    {
        p.Fill(Craft.Box(0, 0, 88, 88, 20), Colors.Yellow.WithAlpha(0.35f));
        p.Stroke(Craft.Box(0, 0, 84, 84, 20), Colors.Yellow, 8);
    });
}
