namespace Tovana.Contents.Exp.E2063;

/// <summary>A kind of cake, and a lying bar with a cell for each that was sold.</summary>
public sealed class CakeRow : Component
{
    private const float GrowSeconds = 1, NumberSize = 68, NumberAt = 640, RiseSeconds = 1, Swollen = 1.5f, SwellSeconds = 0.2f, SettleSeconds = 0.5f;

    public Graph graph = null!;
    public Node cake = null!;

    /// <summary>Whether it can be chosen, or was the right one.</summary>
    public bool IsOutlined { set => Bar.IsOutlined = value; }

    private GraphBar Bar => graph.Bars[0];

    /// <summary>Another order is counted, cake by cake.</summary>
    public async Task Add(int count, CancellationToken token)
    {
        cake.Pulse();
        for (var i = 0; i < count; i++)
        {
            Bar.Stamp();
            await Wait.Seconds(GrowSeconds / count, token);
        }
    }

    /// <summary>Makes one bar of all cakes, and writes beside it how many there are.</summary>
    public Task Sum()
    {
        var number = Node.Words($"{Bar.Count}", new(NumberAt, 2), NumberSize, Colors.Ink, E2063Scene.InFront).Node;
        new Sequence(number)
            .Then(number.ScaleTo(Swollen, SwellSeconds).From(Vector3.Zero).Ease(Ease.OutBack))
            .Then(number.ScaleTo(1, SettleSeconds));
        return Bar.Rise(RiseSeconds);
    }
}
