namespace Tovana.Contents.Math.MN618.Scripts;

/// <summary>A finished vehicle to play with: it greets when it is touched.</summary>
public sealed class MN618_Vehicle : DragObject
{
    public SkeletonRenderer figure = null!;

    public void PlayGreeting() => figure.State.PlayOnce("greeting", then: "move");
}
