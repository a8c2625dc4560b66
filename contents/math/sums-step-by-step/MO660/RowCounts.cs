namespace Tovana.Contents.Math.MO660.Scripts;

/// <summary>Plates at the left edge of a shelf that tell how many blocks lie in its two rows.</summary>
public sealed class RowCounts : Component
{
    private const float Width = 116, Height = 92;
    private const float SwellApart = 1;
    private const int Order = 9;

    private readonly List<Node> _plates = [];
    private float _apart;

    public static RowCounts Add(Blocks blocks)
    {
        var row = new Node("counts", blocks.Node) { LocalPosition = new(-6.1f * blocks.Size, 0, 0) };
        return row.Add<RowCounts>(counts => counts._apart = blocks.Size * Blocks.LongRowStep);
    }

    /// <summary>Other numbers take the place of the old ones: one for all blocks, one for each row, or none.</summary>
    public void Show(params ReadOnlySpan<int> numbers)
    {
        foreach (var plate in _plates)
            plate.Destroy();
        _plates.Clear();
        for (var i = 0; i < numbers.Length; i++)
        {
            var place = new Vector2(0, -_apart * (numbers.Length > 1 ? i : 0.5f));
            _plates.Add(Node.Picture(Things.Card($"{numbers[i]}", Colors.Blue, Width, Height), place, order: Order).Node);
            _plates[^1].Pulse(1.2f);
        }
    }

    /// <summary>First one of the numbers is meant, and then the next.</summary>
    public void SwellInTurn()
    {
        foreach (var (i, plate) in _plates.Index())
            plate.Pulse(1.2f).After((i + 1) * SwellApart);
    }
}
