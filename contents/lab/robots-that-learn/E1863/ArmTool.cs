namespace Tovana.Contents.Exp.E1863.Scripts;

/// <summary>Two halves that open and close at the end of the arm: a gripper or scissors.</summary>
public sealed class ArmTool : Component
{
    private const float CloseSeconds = 0.15f;

    private Node[] _halves = [];
    private float _open, _closed;

    /// <param name="half">The right half, held by its middle.</param>
    /// <param name="open">How far it is turned out when it is open, and when it is closed, in degrees.</param>
    public static ArmTool Add(Node parent, Picture half, float open, float closed, int order)
    {
        var node = new Node(half.Name, parent);
        node.Picture(ArmPictures.Joint, default, order: order + 2);
        return node.Add<ArmTool>(own => (own._open, own._closed, own._halves) = (open, closed, [.. new[] { 1, -1 }.Select(side =>
        {
            var hinge = new Node("hinge", new Node("half", node) { LocalScale = new(side, 1, 1) });
            hinge.Picture(half, new(0, half.Size.Y / 2), order: order + 1);
            return hinge;
        })]));
    }

    public void Open()
    {
        foreach (var half in _halves)
            half.LocalRotation = Turned(_open);
    }

    public Task Close(CancellationToken token) => Task.WhenAll(_halves.Select(half => half.TurnLocalTo(-_closed, CloseSeconds).Finished(token)));

    private static Quaternion Turned(float degrees) => Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -float.DegreesToRadians(degrees));
}
