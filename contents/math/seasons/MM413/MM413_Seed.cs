namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>A bag of seeds that never runs out.</summary>
public sealed class MM413_Seed : LoosePiece
{
    private const float PullOut = 100, MostStretch = 0.5f;

    private Vector3 _start;
    private bool _isOut;

    /// <summary>What grows out of it, by its number in <see cref="GardenPlants.All"/>.</summary>
    public int plantType;

    protected override void OnCreate()
    {
        base.OnCreate();
        Settled += () =>
        {
            var ground = Place!.Node.Get<MM413_Ground>()!;
            GoHome().Forget();
            ground.Sow(plantType);
        };
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        (_start, _isOut) = (Node.Position, false);
        base.OnBeginDragContents(pointer);
    }

    /// <summary>It stretches after the finger before it comes along.</summary>
    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        if (_isOut)
            return;
        var share = MathF.Max(0, pointer.Position.Y - pointer.PressPosition.Y) / PullOut;
        _isOut = share >= 1;
        Node.LocalScale = new(1, _isOut ? 1 : 1 + (share * MostStretch), 1);
        if (_isOut)
            SoundLoader.PlaySfxFromKey(MM413_SoundKey.mo523_03_dragtouch);
        else
            Node.Position = _start;
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        Node.LocalScale = Vector3.One;
        base.OnEndDragContents(pointer);
    }
}
