namespace Tovana.Engine;

/// <summary>Makes the colliders on its node and below it one thing that touches others. It moves with its node, and by itself when it is free.</summary>
public sealed class Body : Component
{
    /// <summary>Whether it rolls by itself, bounces off what is solid and lets itself be pushed. It counts as round then.</summary>
    [Setting] public bool IsFree { get; set; }

    /// <summary>How far a free one goes in a second.</summary>
    [Setting] public Vector2 Velocity { get; set; }

    /// <summary>The share of its speed that it loses in a second: with 0 it never stops.</summary>
    [Setting] public float Damping { get; set; }

    /// <summary>The share of its speed with which it comes back from a wall.</summary>
    [Setting] public float Bounce { get; set; } = 0.6f;

    internal override void OnSwitched(bool isRunning) => Game.Physics.Set(this, isRunning);
}
