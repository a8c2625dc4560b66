namespace Tovana.Modules.Pabbo;

/// <summary>Goes where something else is seen, with all that this does by itself. It takes its steps when all else has moved.</summary>
[UpdateOrder(Posture.Order + 100)]
public abstract class Follower : Component
{
    /// <summary>Goes on by a frame.</summary>
    protected abstract void Follow();

    protected sealed override void OnLateUpdate()
    {
        // What it does by itself is no part of its way.
        var posture = Node.Get<Posture>();
        posture?.TakeOff();
        Follow();
        posture?.PutOn();
    }

    /// <summary>Which part of its way it goes in this frame. It slows down as it comes near, and equally on all screens.</summary>
    protected float Share(float pace) => 1 - MathF.Exp(-pace * Game.Clock.Step);
}
