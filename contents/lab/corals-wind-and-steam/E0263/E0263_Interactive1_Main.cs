namespace Tovana.Contents.Exp.E0263;

/// <summary>The child sorts films by the face that the puppy made, and sees what those are about that he liked.</summary>
public sealed class E0263_Interactive1_Main : SortStage<FennikExpShareData>
{
    private const int Blinks = 3;
    private const float Near = 1.11f, NearY = -55, ZoomSeconds = 0.5f, LookSeconds = 1, LeastJoy = 4;

    /// <summary>The keys of what Bimo says of the first film that is in its box, the third and the fifth.</summary>
    private static readonly string[] s_praises = [E0263_SoundKey.kr_com_bi_01_01, E0263_SoundKey.kr_com_bi_18_01, E0263_SoundKey.kr_com_bi_17_01];

    private int _sorted;

    /// <summary>The box for what he liked.</summary>
    public SortPlace heart = null!;

    /// <summary>Who asks about the films.</summary>
    public SkeletonRenderer bimo = null!;

    protected override bool KeepsMistakes => false;

    protected override SortSounds Sounds { get; } = new(E0263_SoundKey.maptile, E0263_SoundKey.waterpop, E0263_SoundKey.join, E0263_SoundKey.blockfail, E0263_SoundKey.clear);

    public override void ActivateStage()
    {
        (Node.LocalScale, Node.LocalPosition) = (new(Near, Near, 1), new(0, NearY, 0));
        base.ActivateStage();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        bimo.Node.IsSwitchedOn = false;
        foreach (var card in choices)
        {
            var piece = card.Get<LoosePiece>()!;
            piece.Slipped += static _ => SoundLoader.PlaySfxFromKey(E0263_SoundKey.down);
            piece.Dropped += drop =>
            {
                if (drop.IsRight)
                    remarks[card] = _sorted++ % 2 == 0 ? s_praises[_sorted / 2] : "";
            };
        }
    }

    /// <summary>Beside all boxes it is only put down.</summary>
    protected override void OnBeside() { }

    /// <summary>When one has seen the whole room and heard Dodu, Bimo comes, too.</summary>
    protected override async Task Come()
    {
        await Zoom(isNear: false);
        await base.Come();
        SoundLoader.PlaySfxFromKey(Sounds.Choice);
        bimo.Node.IsSwitchedOn = true;
        bimo.Node.PopUp();
        await Pause(LookSeconds);
    }

    protected override void Ask()
    {
        bimo.State.PlayOnce("talk");
        base.Ask();
    }

    protected override async Task Enjoy()
    {
        await Zoom(isNear: true);
        await Task.WhenAll(base.Enjoy(), Pause(LeastJoy));
        Blink().Forget();
        await Say(E0263_SoundKey.kr_E0263_bi_02);
        Act("clear");
        await Say(E0263_SoundKey.kr_E0263_ppi_02);
        await Pause(ZoomSeconds);
        SoundLoader.StopBGM();
    }

    private Task Zoom(bool isNear)
    {
        Node.ScaleTo(isNear ? Near : 1, ZoomSeconds);
        return Node.MoveLocalYTo(isNear ? NearY : 0, ZoomSeconds).Finished(Visit);
    }

    private async Task Blink()
    {
        for (var i = 0; i < Blinks; i++)
        {
            heart.Node.Pulse(1.12f, 1);
            await Pause(2);
        }
    }
}
