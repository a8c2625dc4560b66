/*
 * Gathers the fruits of a plant in rows and gives one away again. Fill makes a new fruit picture
 * where each one was seen on the plant, lets it fly to its spot and keeps it in a list; Give takes
 * from that list, so Fill has to come first.
 */
namespace Tovana.Contents.Math.MM501.Scripts;

/// <summary>A flat basket, seen from above. What a plant bears flies into it.</summary>
public sealed class MM501Basket : Component
{
    private const int InRow = 3, Order = 70;
    private const float FruitHeight = 112, Apart = 110, RowsApart = 100, FlyHeight = 140, FlySeconds = 0.7f, Between = 0.12f, SmallFruit = 0.7f;

    private readonly List<Node> _fruits = [];

    public static MM501Basket Add(Node parent, Vector2 at = default)
    {
        var node = new Node("basket", parent) { LocalPosition = new(at, 0) };
        node.Picture(s_basket, default, order: Order);
        node.Area(new(440, 300));
        return node.Add<MM501Basket>();
    }

    /// <summary>Somebody gets one of them.</summary>
    public async Task Give(Vector3 to, CancellationToken token)
    {
        // The last one that was added; with an empty list this throws.
        var fruit = _fruits[^1];
        fruit.ScaleTo(SmallFruit, FlySeconds);
        await fruit.JumpTo(to, FlyHeight, FlySeconds).Finished(token);
        fruit.Destroy();
    }

    /// <summary>Harvests a plant; ends when all lies in the basket.</summary>
    public async Task Fill(GrowingPlant plant, CancellationToken token)
    {
        // ToArray reads the places now; a lazy query would read them only after Show.
        var places = plant.Fruits.Select(static fruit => fruit.ExGetSeenMiddle()).ToArray();
        plant.Show(plant.Height);
        var flights = places.Select((place, i) =>
        {
            var fruit = Node.Picture(plant.Kind.Fruit!(), default, FruitHeight, Order + 1).Node;
            fruit.Position = place;
            _fruits.Add(fruit);
            // Each starts 0.12 seconds after the one before: of five, the last starts at 0.48 and
            // lands at 1.18.
            return fruit.JumpTo(Node.ToWorld(Spot(i)), FlyHeight, FlySeconds).After(i * Between).Finished(token);
        });
        await Task.WhenAll([.. flights]);
    }

    /// <summary>
    /// Columns at -110, 0 and 110, rows at 50 and -50: number 0 lies at (-110, 50), number 4 at (0,
    /// -50). Six fill both rows.
    /// </summary>
    private static Vector3 Spot(int i) => new(((i % InRow) - 1) * Apart, (0.5f - (i / InRow)) * RowsApart, 0);

    private static readonly Picture s_basket = Picture.Draw("flat basket", 430, 300, static p =>
    {
        var straw = Color.Rgb(0xD9A05B);
        p.Solid(Craft.Box(0, 0, 420, 290, 70), straw, 14);
        p.Fill(Craft.Box(0, 6, 370, 236, 50), straw.Darker(0.3f));
        for (var i = 0; i < 26; i++)
            foreach (var side in new[] { -1, 1 })
                p.Fill(Craft.Box((i * 13.4f) - 168, side * 131, 6, 18, 3), straw.Darker(0.16f));
    });
}
