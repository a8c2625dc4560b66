namespace Tovana.Contents.Math.MS413;

/// <summary>What the child paints or wipes away on one half of a folded sheet is seen on the other half, too.</summary>
public sealed class MS413_PaintStage : TryOutStage
{
    public PaintSurface paint = null!;

    /// <summary>For each finger, the one that does the same on the other half.</summary>
    private readonly Dictionary<PointerEvent, PointerEvent> _twins = [];

    protected override bool MayEnd => base.MayEnd && paint.IsPainted;

    protected override string Reminder => MS413_SoundKey.kr_ms413_na4_20;

    protected override Task Run()
    {
        paint.IsPainting.Subscribe(isPainting =>
        {
            if (!isPainting && paint.IsPainted && Interact is { CanInteract: true })
                EndTry();
        }).AddTo(this);
        TellAndAsk(MS413_SoundKey.kr_ms413_na4_09, MS413_SoundKey.kr_ms413_na4_10);
        ShowHow();
        return Task.CompletedTask;
    }

    /// <summary>Both halves are painted on one sheet: so what came last lies on top on both, and an eraser wipes both.</summary>
    protected override void OnCreate()
    {
        paint.Node.GetOrAdd<PointerDownTrigger>().Events.Subscribe(finger =>
        {
            _twins[finger] = new() { Position = Twin(finger.WorldPosition) };
            ((IPointerDown)paint).OnPointerDown(_twins[finger]);
        }).AddTo(this);
        paint.Node.GetOrAdd<DragTrigger>().Events.Subscribe(finger =>
        {
            if (!_twins.TryGetValue(finger, out var twin))
                return;
            foreach (var place in finger.Way)
            {
                twin.Position = Twin(place);
                ((IDrag)paint).OnDrag(twin);
            }
        }).AddTo(this);
        paint.Node.GetOrAdd<PointerUpTrigger>().Events.Subscribe(finger =>
        {
            if (_twins.Remove(finger, out var twin))
                ((IPointerUp)paint).OnPointerUp(twin);
        }).AddTo(this);
    }

    protected override Task Leave() => paint.IsPainted ? Say(MS413_SoundKey.kr_ms413_na4_06) : Task.CompletedTask;

    private Vector2 Twin(Vector3 place) => paint.Node.ToWorld(paint.Node.ToLocal(place) * new Vector3(-1, 1, 1)).AsVector2();
}
