namespace Tovana.Modules.Pabbo;

/// <summary>
/// What a thing does by itself while it is switched on. It only changes how the thing is drawn, so that it can be carried, pulsed and moved
/// meanwhile, and stands as before when the motion ends. A class only says how the thing is drawn at a time.
/// </summary>
public abstract class Motion : Component
{
    public float fSpeed = 1;

    /// <summary>Seconds before it begins.</summary>
    public float delay;

    private float _seconds;

    /// <summary>How long it goes on, at its own speed; it ends by itself then.</summary>
    protected virtual float Length => float.PositiveInfinity;

    /// <summary>Begins, or begins anew.</summary>
    public virtual void ON()
    {
        _seconds = 0;
        Enabled = true;
    }

    public void OFF() => Enabled = false;

    /// <param name="time">Seconds since it began, at its own speed.</param>
    protected abstract Pose At(float time);

    /// <summary>Goes on by a frame.</summary>
    internal Pose Next(float step)
    {
        _seconds += step;
        var time = (_seconds - delay) * fSpeed;
        if (time < Length)
            return time < 0 ? Pose.None : At(time);
        OFF();
        return Pose.None;
    }

    protected override void OnCreate() => Node.GetOrAdd<Posture>();
}
