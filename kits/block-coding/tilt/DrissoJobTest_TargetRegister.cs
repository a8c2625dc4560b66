namespace Tovana.Modules.Common.Wendo;

/// <summary>Brings what a <see cref="DrissoRigidbodyController"/> has lost back into the game, each at another place.</summary>
public sealed class DrissoJobTest_TargetRegister : Component
{
    /// <summary>All bodies below it take part. Those that sleep at first are brought in one after the other.</summary>
    public Node targetsParent = null!;

    public DrissoRigidbodyController controller = null!;

    /// <summary>The lower left and the upper right corner of where they may come.</summary>
    public Vector2 minSpawnPos, maxSpawnPos;

    /// <summary>How many there may be at once; -1 for all.</summary>
    public int maxCount = -1;

    public int currentCount => controller.targets.Count(static body => body.Alive() && body.Node.IsActive);

    protected override void OnCreate()
    {
        controller.targets = [.. targetsParent.FindAll<Body>()];
        controller.onOutOfBoundary += static body => body.Node.IsSwitchedOn = false;
    }

    protected override void OnUpdate()
    {
        var room = maxCount < 0 ? int.MaxValue : maxCount - currentCount;
        foreach (var body in controller.targets.Where(static body => body.Alive() && !body.Node.IsActive).Take(Math.Max(0, room)))
        {
            body.Node.Position = new(Game.Random.Range(minSpawnPos.X, maxSpawnPos.X), Game.Random.Range(minSpawnPos.Y, maxSpawnPos.Y), 0);
            body.Node.IsSwitchedOn = true;
            body.Velocity = default;
        }
    }
}
