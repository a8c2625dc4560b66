/*
 * Stays with one part until it gives null, then moves on within the same call; the index outlives
 * the call and only Reset takes it back.
 */
namespace Tovana.VaskLab;

/// <summary>One part after another.</summary>
public sealed class Sequential : AniItemListBase
{
    private int _index;

    public override AniTrackProps? Next()
    {
        for (; _index < Items.Count; _index++)
            if (Items[_index].Next() is { } props)
                return props;
        return null;
    }

    public override void Reset()
    {
        _index = 0;
        base.Reset();
    }
}
