namespace Tovana.Engine;

/// <summary>Makes the colliders on its node and below it one thing that touches others. It moves with its node, and by itself when it is free.</summary>
public sealed class Body : Component
{
    /// <summary>Told when it runs into something solid.</summary>
    public event Action<Knock>? Knocked;

    /// <summary>Whether it moves by itself: it falls where it is pulled, rolls, tips over, bounces off what is solid and lets itself be pushed.</summary>
    [Setting] public bool IsFree { get; set; }

    /// <summary>How far a free one goes in a second.</summary>
    [Setting] public Vector2 Velocity { get; set; }

    /// <summary>By how much a free one becomes faster in a second, and where to: (0, -1200) lets it fall.</summary>
    [Setting] public Vector2 Pull { get; set; }

    /// <summary>The share of its speed that it loses in a second: with 0 it never stops.</summary>
    [Setting] public float Damping { get; set; }

    /// <summary>The share of its speed with which it comes back from a wall.</summary>
    [Setting] public float Bounce { get; set; } = 0.6f;

    /// <summary>How well it holds on to what it lies on: with 0 it slides down every slope, with 1 hardly any.</summary>
    [Setting] public float Grip { get; set; } = 0.5f;

    internal override void OnSwitched(bool isRunning) => Game.Physics.Set(this, isRunning);

    internal void Tell(Knock knock) => Knocked?.Invoke(knock);
}
