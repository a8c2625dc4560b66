namespace Tovana.Modules.Common.Krunet;

/// <summary>Tells whenever the figure on its node comes to one of these moments: the place for the sound of steps.</summary>
public sealed class KeyFrameCheck : Component
{
    public List<EventKeyData> data = [];
    public Action<EventKeyData> eventOn = static _ => { };

    protected override void OnCreate()
    {
        var handler = SpineEventHandler.Create(Node, Node.Find<ISkeletonView>()!.State);
        foreach (var key in data)
            handler.AddEventData(new(key.animName, key.keyFrame, loop: true, () => eventOn(key)));
    }
}
