/*
 * Wraps a part and passes on its animations; a null from the part ends one round, which is counted
 * before the part is reset for another. Create gives back the part itself when the count is 1.
 */
namespace Tovana.VaskLab;

/// <summary>Plays a part several times; below 1 for ever.</summary>
public sealed class Repeater : INext
{
    private readonly INext _item;
    private readonly int _repeatCnt;
    private int _playedCnt;

    private Repeater(INext item, int repeatCnt) => (_item, _repeatCnt) = (item, repeatCnt);

    public static INext Create(string name, int repeatCnt = 1, float timeScale = 1, float mixDuration = -1) =>
        Create(new AniName(new AniTrackProps(name, timeScale, mixDuration)), repeatCnt);

    public static INext Create(INext value, int repeatCnt = 1) => repeatCnt == 1 ? value : new Repeater(value, repeatCnt);

    /// <summary>Stops the track where it is.</summary>
    public static INext Empty() => new AniName(new AniTrackProps(null, 1));

    public AniTrackProps? Next()
    {
        // With a count of 2 and a part of one animation, three calls give the animation, the
        // animation again, and null.
        while (_repeatCnt < 1 || _playedCnt < _repeatCnt)
        {
            if (_item.Next() is { } props)
                return props;
            _playedCnt++;
            _item.Reset();
        }
        return null;
    }

    public void Reset()
    {
        _playedCnt = 0;
        _item.Reset();
    }
}
