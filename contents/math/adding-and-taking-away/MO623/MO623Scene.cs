/*
 * Builds one stage for each garden in s_gardens, with the visitors in a row above and as many
 * flowers below them. Visitor reads its number from the end of the sum's text, and Flower is then
 * made with that same number, so the text alone decides who belongs where. Build fills carried,
 * places and task of each MO623_Stage, which plays the garden.
 */
namespace Tovana.Contents.Math.MO623;

/// <summary>Beetles, butterflies and other visitors look for the flower with the answer to their sum.</summary>
public sealed class MO623Scene : Lecture
{
    private const float FlowerY = -110, FlowerSize = 310, FriendY = 205, Apart = 600, FriendSize = 170, ButterflySize = 120;

    /// <summary>
    /// A sum needs a space before its answer, since Visitor takes what follows the last one.
    /// Answers within a garden have to differ, or two flowers would bear the same number.
    /// </summary>
    private static readonly ((string Sum, string Friend)[] Visitors, string Flower, Backdrop Where)[] s_gardens =
    [
        ([("5 - 1 = 4", "beetle")], "sunflower", Backdrops.Garden),
        ([("4 - 2 = 2", "butterfly"), ("6 - 1 = 5", "ladybug")], "hibiscus", Backdrops.Meadow.In(Season.Spring)),
        ([("5 - 1 = 4", "ladybug"), ("7 - 4 = 3", "beetle")], "cherry blossom", Backdrops.Beach),
        ([("8 - 2 = 6", "beetle"), ("6 - 5 = 1", "butterfly")], "blossom", Backdrops.Park.At(Daytime.Evening)),
        ([("9 - 2 = 7", "butterfly"), ("8 - 6 = 2", "ladybug")], "sunflower", Backdrops.FairyLand),
    ];

    /// <summary>
    /// A sum may come back in another garden, as "5 - 1 = 4" does in the first and the third, and
    /// is listed once: nine visitors give eight sums.
    /// </summary>
    public override IEnumerable<string> Sums => s_gardens.SelectMany(static garden => garden.Visitors).Select(static visitor => visitor.Sum).Distinct();

    protected override void Build()
    {
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(Code);
        scene.CoversChanges(Color.Rgb(0xF9D2E4));
        foreach (var (i, garden) in s_gardens.Index())
            scene.Stage<MO623_Stage>(stage =>
            {
                garden.Where.AddTo(stage.Node);
                // The task is found by position, so the keys in Task have to follow the order of
                // s_gardens, one for each garden.
                stage.task = MO623_SoundKey.Task[i];
                var places = Arrange.Row(garden.Visitors.Length, Apart).ToArray();
                stage.carried = [.. garden.Visitors.Zip(places, (visitor, at) => Visitor(stage.Node, visitor.Sum, visitor.Friend, new(at.X, FriendY)))];
                // The visitors are shuffled but the places are not, so the numbers 2 and 5 may
                // stand as 5 and 2 below them. This has to come after carried is filled, because
                // each flower takes its number from a visitor.
                stage.places = [.. Game.Current.Random.Shuffle(stage.carried).Zip(places, (visitor, at) => Flower(stage.Node, garden.Flower, visitor.number, new(at.X, FlowerY)))];
                stage.clear = stage.Node.Effect(Particles.Clear, order: 70);
            });
    }

    private static DropPlace Flower(Node stage, string flower, int number, Vector2 at)
    {
        var node = new Node($"flower {number}", stage) { LocalPosition = new(at, 0) };
        node.Picture(s_stem, new(0, -230), order: 9);
        node.Picture(Pictures.Get(flower), default, FlowerSize, order: 10);
        var sign = Things.Card("", Color.White, 130, 130);
        node.Picture(sign, new(0, -235), order: 11).Node.Words($"{number}", new(0, 4), 96, Colors.Ink, order: 12);
        // Flowers stand 600 apart, so areas 400 wide leave 200 between neighbours.
        node.Area(new(400, 400));
        var place = CarriedSum.Place(node, number, new(0, 25));
        place.Swelling = 1.1f;
        return place;
    }

    private static CarriedSum Visitor(Node stage, string sum, string friend, Vector2 at)
    {
        var node = new Node($"{friend} {sum}", stage) { LocalPosition = new(at, 0) };
        node.Area(new(330, 220));
        // Figure and board are sorted as one, and MO623_Stage.JumpDown needs this group to lift a
        // visitor above another.
        node.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, 30));
        var look = Animals.Get(friend);
        var board = Things.Card("", Color.White, 350, 96);
        return node.Add<CarriedSum>(one =>
        {
            (one.piece, one.number) = (node.Add<LoosePiece>(), int.Parse(sum.Split(' ')[^1]));
            // The wings of a butterfly rise above its body, and are seen below the board.
            one.figure = node.Figure(look, new(0, -FriendSize / 2), height: friend == "butterfly" ? ButterflySize : FriendSize, order: 30);
            // It flies, or sits on a flower.
            one.figure.Skeleton.SetAttachment("shadow", null);
            one.formula = node.SumOn(board, sum, new(0, 168), 72, order: 31);
            BrightEdge.Add(one.figure, node, isSeenInHand: false);
        });
    }

    /// <summary>
    /// Drawn around its middle, the stem itself from -174 to 186. Flower hangs it 230 lower, so its
    /// top at -44 is hidden behind the blossom.
    /// </summary>
    private static readonly Picture s_stem = Picture.Draw("stem of a flower", 300, 380, static p =>
    {
        var green = Color.Rgb(0x4E9F3D);
        p.Fill(Shape.Ellipse(new(-90, -190, 180, 34)), Colors.Ink.WithAlpha(0.14f));
        p.Fill(Craft.Box(0, 6, 24, 360, 12), green);
        // Only x changes its sign, so one outline gives the left leaf and the right one.
        foreach (var side in new[] { -1, 1 })
            p.Fill(Shape.Draw(o => o.Move(0, -160).Curve(side * 60, -170, side * 140, -60).Curve(side * 40, -50, 0, -120).Close()), green.Lighter(0.12f));
    });
}
