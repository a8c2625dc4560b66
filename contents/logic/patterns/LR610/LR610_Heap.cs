namespace Tovana.Contents.Logic.LR610;

/// <summary>Equal things side by side, held by the middle of what they stand on.</summary>
public sealed class LR610_Heap : Component
{
    /// <summary>Pictures have a thin edge of air, by which they would hover.</summary>
    private const float Sunk = 0.06f;

    private Vector3[] _places = [];

    public Node[] Things { get; private set; } = [];

    /// <param name="isMissing">Then it has no things yet: they come from the answer.</param>
    public static LR610_Heap Add(Node parent, Vector2 at, Picture look, Heap heap, int order, bool isMissing = false)
    {
        var node = new Node($"{heap.Count} {look.Name}", parent) { LocalPosition = new(at, 0) };
        return node.Add<LR610_Heap>(it =>
        {
            var apart = heap.Height * MathF.Min(1, look.Size.X / look.Size.Y) * 1.02f;
            it._places = [.. Arrange.Row(heap.Count, apart).Select(place => new Vector3(place.X, heap.Height * (0.5f - Sunk), 0))];
            it.Things = isMissing ? [] : [.. it._places.Select(place => node.Picture(look, new(place.X, place.Y), heap.Height, order).Node)];
        });
    }

    /// <summary>Throws the things of this heap about.</summary>
    public void Scatter(IEnumerable<Vector2> spots)
    {
        foreach (var (i, (thing, spot)) in Things.Zip(spots).Index())
            (thing.Position, thing.LocalAngles) = (new(spot, 0), new(0, 0, i % 2 == 0 ? 28 : -40));
    }

    /// <summary>Lets one of the things jump to its place.</summary>
    public void Tidy(int thing, float height, float seconds)
    {
        Things[thing].JumpTo(Node.Position + _places[thing], height, seconds);
        Things[thing].TurnTo(default, seconds);
    }

    /// <summary>Takes over what lies in another heap of the same size.</summary>
    public void Take(LR610_Heap other, float seconds)
    {
        Things = other.Things;
        foreach (var (i, thing) in Things.Index())
        {
            thing.SetParent(Node);
            Tidy(i, 0, seconds);
        }
    }
}
