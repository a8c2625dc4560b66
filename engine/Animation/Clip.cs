namespace Tovana.Engine;

/// <summary>
/// Values that change and methods that are called at their times: a small film for an <see cref="Animator"/>.
/// It names no object of a scene, so many nodes can play the same clip.
/// </summary>
/// <param name="length">Its length in seconds; without one it ends with its last key or call.</param>
public sealed class Clip(float length = 0)
{
    private readonly List<(Curve Curve, Action<Node, float> Set)> _values = [];
    private readonly List<(float Time, Action<Node> Call)> _calls = [];

    public float Length { get; private set; } = length;

    /// <summary>Whether it begins again at its end.</summary>
    public bool Loops { get; init; }

    /// <summary>Gives the node the values of a curve.</summary>
    public Clip Set(Curve curve, Action<Node, float> set)
    {
        _values.Add((curve, set));
        Length = MathF.Max(Length, curve.Keys.Count > 0 ? curve.Keys[^1].Time : 0);
        return this;
    }

    /// <summary>Calls a method of the node's component at a time.</summary>
    public Clip Call<T>(float time, Action<T> call) where T : class
    {
        var place = _calls.FindLastIndex(other => other.Time <= time) + 1;
        _calls.Insert(place, (time, node => call(node.Get<T>() ?? throw new InvalidOperationException($"\"{node.Name}\" has no {typeof(T).Name}."))));
        Length = MathF.Max(Length, time);
        return this;
    }

    internal void Show(Node node, float time)
    {
        foreach (var (curve, set) in _values)
            set(node, curve.Evaluate(time));
    }

    /// <summary>The next call from a place in their order on that is due at a time; null when there is none yet.</summary>
    internal Action<Node>? CallAt(int number, float time) => number < _calls.Count && _calls[number].Time <= time ? _calls[number].Call : null;
}
