namespace Tovana.Contents.Math.MN529.Scripts;

/// <summary>A crayon that can't keep still as long as it waits for the child. Another one like it goes along with the finger.</summary>
public sealed class MN529_Crayon : BrushInHand
{
    private const float Tilt = 3, SecondsOfASway = 1.6f, TextSize = 42, TextTurn = 51;

    private float _time;

    private bool IsWaiting => Interact.Above(Node) is { CanInteract: true } && Tool is { IsPicked: false, piece.IsDragging: false };

    protected override void SetUp(PaintTool tool)
    {
        base.SetUp(tool);
        // Its numbers go along, too.
        Brush.Words($"{tool.startNumber}-{tool.endNumber}", new(10, 12), TextSize, Colors.Ink).Node.LocalAngles = new(0, 0, TextTurn);
        // Wherever the crayon was taken.
        tool.piece.OnDragEvent += (pointer, _) => Brush.Position = pointer.WorldPosition;
    }

    protected override void OnUpdate()
    {
        _time = IsWaiting ? _time + Game.Clock.Step : 0;
        Tool.look.LocalAngles = new(0, 0, Tilt * MathF.Sin(MathF.Tau * _time / SecondsOfASway));
    }
}
