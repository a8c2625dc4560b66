namespace Tovana.Common.Script.BaseFramework.Lecture.Play;

/// <summary>What the pointing hand last showed: places to touch, and ways to drag.</summary>
public sealed class HandMemory
{
    private readonly List<Vector3> _way = [];

    /// <summary>The places of the last gesture: one for a tap, more for a drag. Empty when none was shown.</summary>
    public IReadOnlyList<Vector3> Way => _way;

    public void Begin(Vector3 place)
    {
        _way.Clear();
        _way.Add(place);
    }

    public void MoveTo(Vector3 place)
    {
        if (_way.Count > 0)
            _way.Add(place);
    }

    public void Forget() => _way.Clear();
}
