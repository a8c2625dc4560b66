namespace Tovana.Modules.Common.Wendo;

/// <summary>A thing that answers: it swells, gives way under the finger, or shakes its head.</summary>
public class DrissoAnimatableOBJ : Component
{
    private const float Seconds = 0.5f, Dent = -0.2f, Shake = 20;

    protected Tween? currentAnimation;

    /// <summary>Swells to this share of its size and back, so many times.</summary>
    public Tween SizeUpDown(float duration, int count, float size) => Begin(() => Node.Pulse(size, duration, count));

    public Tween SizeUpDown(float time) => SizeUpDown(2 * time, 1, 1.2f);

    /// <summary>Lets what it does end sooner.</summary>
    public void AnimationHurry()
    {
        if (currentAnimation is { } running)
            running.TimeScale = 2;
    }

    public void AnimationCancle() => currentAnimation?.Complete();

    public Task PlayClickAni() => Begin(() => Node.PunchScale(Dent, Seconds, swings: 1, elasticity: 0.5f)).Finished();

    public virtual Tween DoAlpha(float val, float sec) => Node.ExFadeTo(val, sec);

    public void PlayWrongAni() => WrongAni();

    public virtual Tween WrongAni() => Node.ShakePlace(new(Shake, 0), Seconds);

    private Tween Begin(Func<Tween> next)
    {
        AnimationCancle();
        return currentAnimation = next();
    }
}
