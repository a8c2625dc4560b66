/*
 * Gives its props at the first Next, then null until Reset lets it begin again.
 */
namespace Tovana.VaskLab;

/// <summary>One animation, played once.</summary>
public sealed class AniName(AniTrackProps props) : INext
{
    private bool _used;

    public AniTrackProps? Next()
    {
        if (_used)
            return null;
        _used = true;
        return props;
    }

    public void Reset() => _used = false;
}
