namespace Tovana.Modules.Pabbo;

/// <summary>
/// What happens to a thing once. A scene says how, and it begins with the thing or when somebody calls it; who has called it can wait for its end.
/// Begun anew, it ends what it did before.
/// </summary>
public abstract class Way : Component
{
    /// <summary>Whether it begins by itself.</summary>
    public bool AutoStart;

    /// <summary>Seconds before it begins for the first time; whoever calls it later is answered at once.</summary>
    public float delay;

    /// <summary>How many seconds it takes.</summary>
    public float fTime = 1;

    /// <summary>The key of what is heard as it begins.</summary>
    public string sound = "";

    private Tween? _way;

    public bool IsActive => _way is { IsActive: true };

    public Tween ON()
    {
        OFF();
        return Begin(Make(), sound);
    }

    /// <summary>Ends it where it is.</summary>
    public void OFF() => _way?.Kill();

    protected abstract Tween Make();

    protected Tween Begin(Tween way, string heard)
    {
        _way = way.After(delay).OnBegin(() => SoundLoader.PlaySfxFromKey(heard));
        delay = 0;
        return _way;
    }

    protected override void OnStart()
    {
        if (AutoStart)
            ON();
    }
}
