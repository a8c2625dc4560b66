namespace Tovana.Contents.Exp.E1261;

/// <summary>Bars side by side, one for every twenty litres.</summary>
public sealed class FuelGauge : Component
{
    private Node[] _lit = [];

    /// <param name="places">Where the feet of the bars are, from the first to the last.</param>
    /// <param name="height">That of a bar, counted from 0.</param>
    internal static FuelGauge Add(Node parent, IEnumerable<Vector2> places, Func<int, float> height, int order)
    {
        var node = new Node("gauge", parent);
        return node.Add<FuelGauge>(gauge => gauge._lit = [.. places.Select((foot, i) =>
        {
            var middle = foot + new Vector2(0, height(i) / 2);
            node.Picture(PetrolStation.Bar(height(i), isLit: false), middle, order: order);
            return node.Picture(PetrolStation.Bar(height(i), isLit: true), middle, order: order + 1).Node;
        })]);
    }

    /// <summary>Lights so many bars, from the first one on.</summary>
    public void Show(int count)
    {
        foreach (var (i, bar) in _lit.Index())
        {
            var isNew = i < count && !bar.IsSwitchedOn;
            bar.IsSwitchedOn = i < count;
            if (isNew)
                bar.PopUp();
        }
    }

    protected override void OnCreate() => Show(0);
}
