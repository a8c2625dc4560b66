using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>A die with up to nine pips that keeps the side on which it fell.</summary>
public sealed class Die : Component
{
    private SkeletonRenderer _figure = null!;

    public int Value { get; private set; }

    internal static Die Add(Node parent, int value, Vector2 at, float height, Color? color, int order)
    {
        var figure = parent.Figure(Rigs.Die(color, height), at, order: order);
        var die = figure.Node.Add<Die>();
        die._figure = figure;
        die.Show(value);
        return die;
    }

    public void Show(int value)
    {
        Value = value;
        _figure.Skeleton.SetAttachment("body", $"{value}");
    }

    /// <summary>Tumbles, and falls on this side.</summary>
    public async Task Roll(int value)
    {
        var entry = _figure.State.Set(0, $"roll_{value}stop");
        await Wait.Seconds(entry.Duration, Lifetime.Token);
        _figure.State.Set(0, "idle", loop: true);
        Show(value);
    }
}
