using Tovana.Modules.Common.Wendo;

namespace Tovana.Contents.Coding.C1262;

/// <summary>Fruits hang in the air for a moment, and then fall to where the device is tilted.</summary>
public sealed class FallingWorld : ToyWorld
{
    private const float Size = 150, Solid = 60, Power = 100, LeastTilt = 0.1f;

    public Picture fruit = null!;

    private DrissoRigidbodyController _pull = null!;

    protected override void OnCreate()
    {
        _pull = Node.Add<DrissoRigidbodyController>(static pull =>
        {
            (pull.gyroPower, pull.gravityPower, pull.limitGyroVal) = (Power, Power, LeastTilt);
            (pull.minBoundaryPos, pull.maxBoundaryPos) = (new(-HalfWidth - Size, -HalfHeight - Size), new(HalfWidth + Size, HalfHeight + Size));
        });
        _pull.onOutOfBoundary += body => Leave(body.Node);
        base.OnCreate();
    }

    protected override Node Make()
    {
        var toy = Node.Picture(fruit, new(Game.Random.Range(-HalfWidth + Size, HalfWidth - Size), Game.Random.Range(120, 400)), Size, ThingOrder).Node;
        toy.PopUp(from: 0.65f);
        // Only what is solid can fall, and the area that is touched isn't.
        new Node("solid", toy).Add<CircleCollider>(static fruit => fruit.Radius = Solid);
        _pull.targets = [.. Toys.Append(toy).Select(static one => one.GetOrAdd<Body>())];
        foreach (var body in _pull.targets)
            body.IsFree = true;
        return toy;
    }

    private void Leave(Node toy)
    {
        Forget(toy);
        toy.Destroy();
        _pull.targets = [.. Toys.Select(static one => one.Get<Body>()!)];
    }
}
