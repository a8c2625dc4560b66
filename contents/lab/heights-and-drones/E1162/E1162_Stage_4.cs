namespace Tovana.Contents.Exp.E1162;

/// <summary>The child pulls the sloth up along the rope, which has knots: whoever lets go slides back to the last one.</summary>
public sealed class E1162_Stage_4 : ULVITraceStageBase
{
    private const float SecondsDown = 1.8f, ComeSeconds = 0.5f;

    private static readonly Vector3 s_away = new(0, -560, 0);

    private float _progress;
    private bool _isSliding;
    private Vector3 _stand;

    /// <summary>Vezez comes up from below when he has something to say.</summary>
    public SkeletonRenderer vezezAnim = null!, sloth = null!;

    /// <summary>Sloth, seat and pulley, and how far above the finger's way they hang on the rope.</summary>
    public Node ride = null!;
    public Vector3 grip;

    /// <summary>Comes when the sloth has slid down once more.</summary>
    public FilmButton clearButton = null!;

    public E1162_Stage_4() => cancelSpeed = 3;

    protected override string FollowLine => E1162_SoundKey.NextKnot;

    protected override void OnCreate()
    {
        base.OnCreate();
        _stand = vezezAnim.Node.LocalPosition;
        vezezAnim.Node.LocalPosition += s_away;
        traceInput.OnGeometryStart += () =>
        {
            Hear(E1162_SoundKey.e1162_ziplineup2_comic);
            SoundLoader.PlaySfxFromKey(E1162_SoundKey.c0262_01_waterpop);
        };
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

    protected override async Task Begin()
    {
        await Pause(1);
        Come();
    }

    protected override async Task Tell()
    {
        vezezAnim.State.PlayOnce("greeting");
        await Say(E1162_SoundKey.kr_E1162_po_07);
        await Leave();
    }

    protected override async Task RepeatTask(CancellationToken token)
    {
        Come();
        try
        {
            await base.RepeatTask(token);
        }
        finally
        {
            // Also when the child goes on before he has said it all.
            Leave().Forget();
        }
    }

    protected override async Task Result()
    {
        traceInput.Enabled = false;
        Come();
        vezezAnim.State.PlayOnce("clear");
        sloth.State.Set(0, "slide", loop: true);
        var way = Tween.Between(1, 0, SecondsDown, progress => traceInput.Progress = progress).On(this).Ease(Ease.InQuad).Finished(Visit);
        await Task.WhenAll(way, Say(E1162_SoundKey.kr_E1162_po_08));
        sloth.State.Set(0, "sit", loop: true);
        SoundLoader.PlaySfxFromKey(E1162_SoundKey.c0162_02_maptile_02);
        clearButton.Come();
        SoundLoader.PlayFromKey(E1162_SoundKey.GoOn);
        await Touch(clearButton.Node, E1162_SoundKey.GoOn);
        clearButton.Go();
        await Pause(0.4f);
    }

    private void Come() => vezezAnim.Node.MoveLocalTo(_stand, ComeSeconds).Ease(Ease.OutQuad);

    /// <summary>He goes again, unless the sloth is up already.</summary>
    private async Task Leave()
    {
        await Pause(1);
        if (traceInput.Enabled)
            vezezAnim.Node.MoveLocalTo(_stand + s_away, ComeSeconds).Ease(Ease.InQuad);
    }

    private static void Hear(string sound)
    {
        SoundManager.Instance.StopSfx();
        SoundLoader.PlaySfxFromKey(sound);
    }
}
