using System.Collections;

namespace Tovana.Modules.Common.Plavo.Spine;

/// <summary>One of several sequences, chosen anew each time.</summary>
public sealed class RandomlyEnumerator<T> : IEnumerable<T>
{
    private readonly List<IEnumerable<T>> _sequences = [];
    private float[]? _probabilities;

    public RandomlyEnumerator<T> Add(IEnumerable<T> sequence)
    {
        _sequences.Add(sequence);
        return this;
    }

    /// <summary>A weight for each, in their order; without them all are as likely.</summary>
    public RandomlyEnumerator<T> SetProbabilities(params float[] weights)
    {
        _probabilities = weights;
        return this;
    }

    public IEnumerator<T> GetEnumerator() =>
        (_probabilities is null ? _sequences.ExPick() : _sequences[RandomUtil.ChooseWithProbabilities(_probabilities)]).GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
