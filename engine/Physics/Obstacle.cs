using nkast.Aether.Physics2D.Dynamics;

namespace Tovana.Engine;

/// <summary>Something solid that doesn't move by itself. What belongs to a body pushes away what lies in its way.</summary>
internal sealed class Obstacle(World world, Collider collider)
    : SimulatedThing(world, collider.Node, [collider], collider.Body is null ? BodyType.Static : BodyType.Kinematic)
{
    /// <summary>The most speed that something gives to what it pushes.</summary>
    private const float MostPush = 1500;

    public Collider Collider => collider;

    protected override bool IsOver => !collider.IsAlive || !Is(collider);

    protected override (float Grip, float Bounce) Surface => (0.7f, 0);

    public static bool Is(Collider collider) => collider is { IsRunning: true, IsTrigger: false, Body: not { IsFree: true } };

    /// <summary>Goes where its node has gone, and answers whether anything has changed.</summary>
    public bool Follow(float seconds)
    {
        var (before, angleBefore) = (Place, Angle);
        var (isReshaped, isMoved) = Compare();
        var velocity = (Place - before) / seconds;
        var isPushing = isMoved && !isReshaped && Twin.BodyType == BodyType.Kinematic && velocity.Length() <= MostPush;
        if (isMoved && !isPushing)
            Jump();
        Twin.LinearVelocity = isPushing ? ToTwin(velocity) : default;
        Twin.AngularVelocity = isPushing ? MathF.IEEERemainder(Angle - angleBefore, MathF.Tau) / seconds : 0;
        return isReshaped || isMoved;
    }
}
