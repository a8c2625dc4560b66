namespace Tovana.SchoolDebug.Pieces;

/// <summary>Turns a thing about its upright axis, 100 degrees a second.</summary>
public sealed class Rotate : Component
{
    private const float Speed = 100;

    private Vector3 _angle;

    protected override void OnStart() => _angle = Node.LocalAngles;

    protected override void OnUpdate()
    {
        _angle.Y += Speed * Game.Clock.Step;
        Node.LocalAngles = _angle;
    }
}
