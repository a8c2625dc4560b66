namespace Tovana.Modules.Pabbo;

/// <summary>
/// What a thing does by itself while it is switched on. It only changes how the thing is drawn, so that it can be carried, pulsed and moved
/// meanwhile, and stands as before when the motion ends. A class only says how the thing is drawn at a time.
/// </summary>
public abstract class Motion : Component
{
    public float fSpeed = 1;

    /// <summary>Seconds before it begins for the first time.</summary>
    public float delay;

    private Posture _posture = null!;
    private float _seconds;

    /// <summary>How long it goes on, at its own speed; it ends by itself then.</summary>
    protected virtual float Length => float.PositiveInfinity;

    /// <summary>Where in its round it begins, from 0 to 1: chance decides, so that things side by side don't all move alike. All motions of a thing share it.</summary>
    protected float Beginning => _posture.Beginning;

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
        if (delay > 0)
        {
            delay -= step;
            return Pose.None;
        }
        _seconds += step;
        var time = _seconds * fSpeed;
        if (time < Length)
            return At(time);
        OFF();
        return Pose.None;
    }

    protected override void OnCreate() => _posture = Node.GetOrAdd<Posture>();
}
