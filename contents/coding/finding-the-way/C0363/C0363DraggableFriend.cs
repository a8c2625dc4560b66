using Tovana.Modules.Programming;

namespace Tovana.Contents.Coding.C0363;

/// <summary>A friend whom the child may carry about. The further away it is put down, the smaller it looks.</summary>
public sealed class C0363DraggableFriend : ProgrammingPawnController
{
    private const float MinScale = 0.55f, MaxScale = 1.1f;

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

    private void UpdateScaleWithPosY()
    {
        var height = System.Math.Clamp((Node.Position.Y - ground.Lowest) / (ground.Highest - ground.Lowest), 0, 1);
        Node.LocalScale = new(MaxScale + ((MinScale - MaxScale) * height));
    }
}
