namespace Tovana.Engine;

/// <summary>Lets pointers reach the colliders that the camera on the same node shows.</summary>
public sealed class ColliderCaster : Component
{
    /// <summary>The mask of the layers whose colliders count.</summary>
    public int Layers { get; set; } = -1;

    internal override void OnSwitched(bool isRunning) => Game.Input.Hits.Set(this, isRunning);
}
