namespace Tovana.Common.Script.BaseFramework.Lecture.Play;

/// <summary>What the pointing hand last showed: places to touch, and ways to drag. Every hand that shows something tells it here.</summary>
public sealed class HandMemory
{
    private readonly List<Func<Vector3>> _way = [];

    /// <summary>The places of the last gesture, as they are now: one for a tap, more for a drag. Empty when none was shown.</summary>
    public IReadOnlyList<Vector3> Way => [.. _way.Select(static place => place())];

    /// <summary>How often the hand has begun to show something.</summary>
    public int Gestures { get; private set; }

    /// <summary>The hand appears at a place.</summary>
    public void Begin(Vector3 place) => Begin(() => place);

    /// <summary>The hand appears at something that may move.</summary>
    public void Begin(Func<Vector3> place)
    {
        Gestures++;
        _way.Clear();
        _way.Add(place);
    }

    /// <summary>The hand takes something on to another place.</summary>
    public void MoveTo(Vector3 place) => MoveTo(() => place);

    public void MoveTo(Func<Vector3> place)
    {
        if (_way.Count > 0)
            _way.Add(place);
    }

    /// <summary>From its last place on the hand stays at something that moves.</summary>
    public void Follow(Func<Vector3> place)
    {
        if (_way.Count > 0)
            _way[^1] = place;
    }

    public void Forget() => _way.Clear();
}
