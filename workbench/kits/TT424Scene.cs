/*
 * Lays out three things and three places and lets a pair system judge each drop. Both pieces use
 * the same scene and differ only in the checker: one is given a distance, the other works with
 * colliders.
 */
namespace Tovana.SchoolDebug.Kits;

public sealed class TT424Scene : KitScene
{
    private const float Apart = 320, Near = 100, Seconds = 0.3f;

    private static readonly (string Thing, string Place)[] s_pairs = [("honeybee", "hibiscus"), ("carrot", "rabbit"), ("fish", "bucket")];

    public override string Title => "Pairs: each thing has one place of its own";

    protected override IEnumerable<(string Name, Action<KitStage> Show)> Pieces =>
    [
        ("near enough", static stage => Show(stage, new VaskDragDropPairAnswerCheckerWithDistance(Near))),
        ("touching its place", static stage => Show(stage, new VaskDragDropPairAnswerCheckerWithCollider())),
    ];

    private static void Show(KitStage stage, VaskDragDropPairAnswerCheckerBase checker)
    {
        // Both arrays keep the order of s_pairs, so a thing and its place have the same index.
        var things = s_pairs.Select((pair, i) => Lay(pair.Thing, i, -220)).ToArray();
        // Places stand one column further on, the last in the first column: the bee is in column 0
        // and its hibiscus in column 1, while the bucket goes to column 0. No thing lies straight
        // below its place.
        var places = s_pairs.Select((pair, i) => Lay(pair.Place, (i + 1) % s_pairs.Length, 160)).ToArray();
        var system = new VaskDragDropPairSystem().AddTo(stage.Table);
        system.onDragEndEvent = end =>
        {
            stage.Text = $"{end.PairItem.DragObject.Name}: {(end.Result ? "right" : "wrong")}";
            end.MoveDropItem(Seconds);
        };
        system.onAllDragComplete = () => stage.Text = "All are where they belong.";
        system.Init(things, places, checker);
        stage.Text = "Bring each thing to where it belongs.";

        Node Lay(string name, int column, float y)
        {
            var node = stage.Table.Picture(Pictures.Get(name), new((column - 1) * Apart, y), 180).Node;
            node.Area(new(150));
            return node;
        }
    }
}
