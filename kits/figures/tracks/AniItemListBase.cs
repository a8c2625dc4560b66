/*
 * Collects parts in Items and returns itself from the Add methods, so that calls chain; derived
 * classes decide in Next which part gives the next animation.
 */
namespace Tovana.VaskLab;

/// <summary>Several parts; built as one expression: <c>new Sequential().Add("look").Add("wave", 2).Add(PlayBell)</c>.</summary>
public abstract class AniItemListBase : INext
{
    protected List<INext> Items { get; } = [];

    /// <summary>
    /// The repeats are already inside the created part, so the other Add gets it with a count of 1.
    /// </summary>
    public virtual AniItemListBase Add(string name, int repeatCnt = 1, float timeScale = 1, float mixDuration = -1) =>
        Add(Repeater.Create(name, repeatCnt, timeScale, mixDuration));

    public virtual AniItemListBase Add(INext item, int repeatCnt = 1)
    {
        Items.Add(Repeater.Create(item, repeatCnt));
        return this;
    }

    public AniItemListBase Add(Action action) => Add(new ActionKeyFrame(action));

    public abstract AniTrackProps? Next();

    public virtual void Reset() => Items.ForEach(static item => item.Reset());
}
