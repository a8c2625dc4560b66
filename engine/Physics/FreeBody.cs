using nkast.Aether.Physics2D.Dynamics;

namespace Tovana.Engine;

/// <summary>A body that moves by itself.</summary>
internal sealed class FreeBody : SimulatedThing
{
    private Vector2 _velocity, _pull;

    public FreeBody(World world, Body body, Collider[] parts, List<(Body Body, Knock Knock)> knocks)
        : base(world, body.Node, parts, BodyType.Dynamic)
    {
        Body = body;
        Twin.OnCollision += (own, other, contact) =>
        {
            contact.GetWorldManifold(out var normal, out _);
            var approach = own.Body.LinearVelocity - other.Body.LinearVelocity;
            knocks.Add((body, new((Collider)other.Tag, MathF.Abs((approach.X * normal.X) + (approach.Y * normal.Y)) * Metre)));
            return true;
        };
    }

    public Body Body { get; }

    protected override bool IsOver => !Body.IsAlive || Body is not { IsRunning: true, IsFree: true };

    protected override (float Grip, float Bounce) Surface => (Body.Grip, Body.Bounce);

    public void Wake() => Twin.Awake = true;

    /// <summary>Takes over what the scene has changed.</summary>
    public void Follow(bool wakes)
    {
        var (isReshaped, isMoved) = Compare();
        if (isMoved)
            Jump();
        if (Body.Velocity != _velocity)
            Twin.LinearVelocity = ToTwin(Body.Velocity);
        if (wakes || isReshaped || isMoved || Body.Pull != _pull)
            Wake();
        _pull = Body.Pull;
        // What is lost in a second is given as a share, what is lost in a moment as a rate.
        Twin.LinearDamping = Twin.AngularDamping = -MathF.Log(1 - Math.Clamp(Body.Damping, 0, 0.999f));
        // What sleeps would wake up by it.
        if (Twin.Awake)
            Twin.ApplyForce(ToTwin(_pull) * Twin.Mass);
    }

    /// <summary>Takes the node along.</summary>
    public void Lead()
    {
        Body.Velocity = _velocity = FromTwin(Twin.LinearVelocity);
        if (Twin.Awake)
            MoveNode();
    }
}
