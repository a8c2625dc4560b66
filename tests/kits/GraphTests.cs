using Tovana.Modules.Charts;
using Tovana.Stock;

namespace Tovana.Kits.Tests;

/// <summary>Bars that count things.</summary>
public sealed class GraphTests : RunningApp
{
    public GraphTests() => SceneBasics.Add();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThingsMayArriveInAnyOrderAndTheBarEndsWhereTheyDo(bool lies)
    {
        var graph = Graph.Add(new Node("place"), default, new(Lies: lies), [new(Pictures.Star, Colors.Red, 2), new(Pictures.Star, Colors.Blue, 3)]);
        var bar = graph.Bars[0];
        var (first, second) = (bar.Reserve(), bar.Reserve());
        bar.Fill(second);
        bar.Fill(second);
        Assert.Equal((1, false), (bar.Count, bar.IsFull));
        bar.Fill(first);
        // There is no room for a third one.
        bar.Stamp();
        Assert.Equal((2, true), (bar.Count, bar.IsFull));
        var cell = bar.CellAt(1) - bar.CellAt(0);
        Assert.Equal(lies, cell.X > cell.Y);
        Assert.Equal(bar.CellAt(1) + (cell / 2), bar.Head);
        Assert.Equal(graph.Bars[1], graph.Longest);
    }
}
