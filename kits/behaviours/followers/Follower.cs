namespace Tovana.Modules.Pabbo;

/// <summary>Goes where something else goes. It takes its steps when all else has moved.</summary>
[UpdateOrder(1000)]
public abstract class Follower : Component
{
    /// <summary>Which part of its way it goes in this frame. It slows down as it comes near, and equally on all screens.</summary>
    protected float Share(float pace) => 1 - MathF.Exp(-pace * Game.Clock.Step);
}
