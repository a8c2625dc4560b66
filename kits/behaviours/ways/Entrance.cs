namespace Tovana.Modules.Pabbo;

/// <summary>Lets a thing come, and go again. What is gone is switched off.</summary>
public abstract class Entrance : Way
{
    /// <summary>The key of what is heard as it goes.</summary>
    public string soundOut = "";

    public Tween In(float? seconds = null)
    {
        var wasGoing = IsActive;
        OFF();
        Node.IsSwitchedOn = true;
        return Begin(Come(seconds ?? fTime, wasGoing), sound);
    }

    /// <summary>What is gone already stays so, without a sound.</summary>
    public Tween Out(float? seconds = null)
    {
        if (!Node.IsSwitchedOn)
            return Tween.Between(0, 0, 0, static _ => { });
        OFF();
        return Begin(Go(seconds ?? fTime), soundOut).OnComplete(() => Node.IsSwitchedOn = false);
    }

    /// <param name="isThere">Whether some of it is still seen: then it comes back from there.</param>
    protected abstract Tween Come(float seconds, bool isThere);

    protected abstract Tween Go(float seconds);

    protected sealed override Tween Make()
    {
        Node.IsSwitchedOn = true;
        return Come(fTime, isThere: false);
    }
}
