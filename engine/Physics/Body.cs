namespace Tovana.Engine;

/// <summary>Makes the colliders on its node and below it one thing that touches others. It moves with its node.</summary>
public sealed class Body : Component
{
    internal override void OnSwitched(bool isRunning) => Game.Physics.Set(this, isRunning);
}
