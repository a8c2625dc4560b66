using Tovana.Common.Script.Manager.API;

namespace Tovana.Modules.Common.Wendo;

/// <summary>Lets many loose things fall to where the device is tilted, and straight down when it is held still.</summary>
public class DrissoRigidbodyController : Component
{
    /// <summary>The things; those that are switched off or gone don't count.</summary>
    public IReadOnlyList<Body> targets = [];

    /// <summary>The lower left and the upper right corner of where they may be.</summary>
    public Vector2 minBoundaryPos, maxBoundaryPos;

    public bool isUseGyro = true;

    /// <summary>How strongly a tilt pulls, and how strongly the ground does.</summary>
    public float gyroPower = 20, gravityPower = 1200;

    /// <summary>A weaker tilt doesn't count, in g.</summary>
    public float limitGyroVal = 1;

    /// <summary>Told of each thing that has left its place.</summary>
    public event Action<Body>? onOutOfBoundary;

    protected override void OnFixedUpdate()
    {
        var tilt = APIManager.Instance.Acceleration.CurrentValue.AsVector2();
        var pull = isUseGyro && tilt.Length() > limitGyroVal ? tilt * gyroPower : new(0, -gravityPower);
        var area = Rect.FromEdges(minBoundaryPos.X, minBoundaryPos.Y, maxBoundaryPos.X, maxBoundaryPos.Y);
        foreach (var body in targets.Where(static body => body.Alive() && body.Node.IsActive).ToArray())
        {
            var isInside = area.Contains(body.Node.Position.AsVector2());
            body.Pull = isInside ? pull : default;
            if (!isInside)
                onOutOfBoundary?.Invoke(body);
        }
    }
}
