namespace Tovana.Modules.Common.Plavo.Lecture.Coding.EventScript;

/// <summary>A vehicle on a road. It always looks to the right, as its loop goes.</summary>
public class RoutineVehicle : PlavoEventScript_MainObject
{
    private const float FadeSeconds = 0.1f, LeaveSeconds = 7;

    public SkeletonRenderer figure = null!;

    /// <summary>The keys of what is heard while it drives, and when it leaves the road.</summary>
    public string engine = "", skid = "";

    /// <summary>How it goes: who has wings flies.</summary>
    public string movement = "move";

    private Node? _sound;

    public override Tween Go(Vector2 way, float seconds)
    {
        if (figure.State.Current()?.Is(movement) != true)
            figure.State.Set(0, movement, loop: true);
        if (!_sound.Alive())
            _sound = SoundLoader.PlaySfxLoopFromKey(engine, FadeSeconds);
        return Node.MoveBy(way, seconds).Ease(Ease.Linear);
    }

    /// <summary>Goes on out of the picture, without a sound: somebody speaks.</summary>
    public void Leave()
    {
        Stop();
        figure.State.Set(0, movement, loop: true);
        Node.MoveBy(new(Backdrop.Width, 0), LeaveSeconds).Ease(Ease.InSine);
    }

    public override void Fail()
    {
        Stop("wrong");
        SoundLoader.PlaySfxFromKey(skid);
    }

    /// <summary>Stands still, and does something.</summary>
    public void Stop(string animation = "idle")
    {
        _sound?.Destroy();
        _sound = null;
        figure.State.Set(0, animation);
        figure.State.Add(0, "idle", loop: true);
    }

    public override void ResetObject() => Stop();

    protected override void OnDisable() => _sound?.Destroy();
}
