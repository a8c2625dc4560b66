namespace Tovana.Contents.Math.MN529.Scripts;

/// <summary>A crayon that can't keep still as long as it waits for the child.</summary>
public sealed class MN529_Crayon : Component
{
    private const float Tilt = 3, SecondsOfASway = 1.6f;

    private float _time;

    private PaintTool Tool => Node.Get<PaintTool>()!;

    private bool IsWaiting => Interact.Above(Node) is { CanInteract: true } && Tool is { IsPicked: false, piece.IsDragging: false };

    protected override void OnUpdate()
    {
        _time = IsWaiting ? _time + Game.Clock.Step : 0;
        Tool.look.LocalAngles = new(0, 0, Tilt * MathF.Sin(MathF.Tau * _time / SecondsOfASway));
    }
}
