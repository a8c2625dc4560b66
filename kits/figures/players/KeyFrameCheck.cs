namespace Tovana.Modules.Common.Krunet;

/// <summary>Tells whenever the figure on its node comes to one of these moments: the place for the sound of steps.</summary>
public sealed class KeyFrameCheck : Component
{
    public List<EventKeyData> data = [];
    public Action<EventKeyData> eventOn = static _ => { };

    private AnimationState _figure = null!;
    private int _tenth = -1;

    protected override void OnCreate() => _figure = Node.Find<ISkeletonView>()!.State;

    protected override void OnUpdate()
    {
        var playing = _figure.Current();
        var tenth = playing is null ? -1 : (int)(playing.AnimationTime * 10);
        if (tenth == _tenth)
            return;
        _tenth = tenth;
        if (data.Find(key => playing?.Is(key.animName) == true && (int)MathF.Round(key.keyFrame * 10) == tenth) is { } now)
            eventOn(now);
    }
}
