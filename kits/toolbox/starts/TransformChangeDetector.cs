namespace Tovana.Common.Script.BaseFramework.Etc;

/// <summary>Tells when its node has moved, turned or changed its size, once a frame when all else has moved.</summary>
public sealed class TransformChangeDetector : Component
{
    private const float Difference = 1e-10f;

    private Vector3 _position, _angles, _scale;

    public event Action<Node>? PositionChangeEvent;
    public event Action<Node>? RotationChangeEvent;
    public event Action<Node>? ScaleChangeEvent;

    protected override void OnCreate() => (_position, _angles, _scale) = (Node.Position, Node.WorldAngles, Node.LocalScale);

    protected override void OnLateUpdate()
    {
        Check(ref _position, static node => node.Position, PositionChangeEvent);
        Check(ref _angles, static node => node.WorldAngles, RotationChangeEvent);
        Check(ref _scale, static node => node.LocalScale, ScaleChangeEvent);
    }

    private void Check(ref Vector3 known, Func<Node, Vector3> read, Action<Node>? changed)
    {
        if (Vector3.DistanceSquared(known, read(Node)) < Difference)
            return;
        changed?.Invoke(Node);
        // Read again: what the listeners change is no news.
        known = read(Node);
    }
}
