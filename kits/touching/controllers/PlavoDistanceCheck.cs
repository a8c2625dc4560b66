namespace Tovana.Modules.Common.Plavo.TouchDetector;

/// <summary>Tells once that another thing has come near.</summary>
public sealed class PlavoDistanceCheck : Component
{
    public Node? target;
    public float checkDistance;
    public Action? onInRange;

    protected override void OnUpdate()
    {
        if (!target.Alive() || Vector3.Distance(target.Position, Node.Position) >= checkDistance)
            return;
        Enabled = false;
        onInRange?.Invoke();
    }
}
