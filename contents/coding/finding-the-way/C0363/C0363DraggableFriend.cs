using Tovana.Modules.Programming;

namespace Tovana.Contents.Coding.C0363;

/// <summary>A friend whom the child may carry about. The further away it is put down, the smaller it looks.</summary>
public sealed class C0363DraggableFriend : ProgrammingPawnController
{
    private const float TopLimit = -60, BottomLimit = -190, MinScale = 0.55f, MaxScale = 1.1f, FallSeconds = 0.3f;

    public override void Reset()
    {
        base.Reset();
        UpdateScaleWithPosY();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        UpdateScaleWithPosY();
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        UpdateScaleWithPosY();
    }

    /// <summary>It can't stay in the air, nor below the blocks.</summary>
    protected override void OnEndDragContents(PointerEvent pointer)
    {
        base.OnEndDragContents(pointer);
        Node.MoveYTo(System.Math.Clamp(Node.Position.Y, BottomLimit, TopLimit), FallSeconds).Ease(Ease.InQuad);
    }

    private void UpdateScaleWithPosY()
    {
        var height = System.Math.Clamp((Node.Position.Y - BottomLimit) / (TopLimit - BottomLimit), 0, 1);
        Node.LocalScale = new(MaxScale + ((MinScale - MaxScale) * height));
    }
}
