namespace Tovana.Contents.Exp.E1162;

/// <summary>The child pulls the sloth up along the rope, which has knots: whoever lets go slides back to the last one.</summary>
public sealed class E1162_Stage_4 : ULVITraceStageBase
{
    private const float SecondsDown = 1.8f;

    private float _progress;
    private bool _isSliding;

    public SkeletonRenderer vezezAnim = null!, sloth = null!;

    /// <summary>Sloth, seat and pulley, and how far above the finger's way they hang on the rope.</summary>
    public Node ride = null!;
    public Vector3 grip;

    /// <summary>Comes when the sloth has slid down once more.</summary>
    public FilmButton clearButton = null!;

    public E1162_Stage_4() => cancelSpeed = 3;

    protected override void OnCreate()
    {
        base.OnCreate();
        traceInput.OnGeometryStart += () => Hear(E1162_SoundKey.e1162_ziplineup2_comic);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        ride.Position = traceInput.TracePainter.BrushObject.Position + grip;
        var (wasSliding, progress) = (_isSliding, traceInput.Progress);
        _isSliding = progress < _progress;
        _progress = progress;
        if (_isSliding && !wasSliding)
            Hear(E1162_SoundKey.e1162_ziplinedown2_comic);
    }

    protected override Task Tell()
    {
        vezezAnim.State.PlayOnce("greeting");
        return Say(E1162_SoundKey.kr_E1162_po_07);
    }

    protected override async Task Result()
    {
        traceInput.Enabled = false;
        vezezAnim.State.PlayOnce("clear");
        sloth.State.Set(0, "slide", loop: true);
        var way = Tween.Between(1, 0, SecondsDown, progress => traceInput.Progress = progress).On(this).Ease(Ease.InQuad).Finished(Visit);
        await Task.WhenAll(way, Say(E1162_SoundKey.kr_E1162_po_08));
        sloth.State.Set(0, "sit", loop: true);
        SoundLoader.PlaySfxFromKey(E1162_SoundKey.c0162_02_maptile_02);
        await clearButton.Press(E1162_SoundKey.GoOn, Visit);
        await Pause(0.4f);
    }

    private static void Hear(string sound)
    {
        SoundManager.Instance.StopSfx();
        SoundLoader.PlaySfxFromKey(sound);
    }
}
