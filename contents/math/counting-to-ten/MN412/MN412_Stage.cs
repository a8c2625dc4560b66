namespace Tovana.Contents.Math.MN412.Scripts;

/// <summary>A box to fill: the child puts one thing after the other into its hollows, and each is counted.</summary>
public sealed class MN412_Stage : StageBase
{
    /// <summary>After so many things in a row that were let go beside the box, the hand shows the way, sooner than elsewhere.</summary>
    private const int SlipsBeforeHand = 3;

    private const float LidFalls = 950, LidSeconds = 0.6f;

    private static readonly string[] s_counts =
    [
        MN412_SoundKey.kr_m_na_84_10_01, MN412_SoundKey.kr_m_na_85_11_02, MN412_SoundKey.kr_m_na_86_12_02, MN412_SoundKey.kr_m_na_87_13_03,
        MN412_SoundKey.kr_m_na_88_14_02, MN412_SoundKey.kr_m_na_89_15_02, MN412_SoundKey.kr_m_na_90_16_03,
    ];

    public SkeletonRenderer hero = null!;
    public LoosePiece[] items = [];
    public DropPlace box = null!;

    /// <summary>Closes the box when it is full.</summary>
    public Node lid = null!;

    /// <summary>The number of all things; it lights up when the box is full.</summary>
    public TextRenderer number = null!;
    public Color numberColor;
    public ParticleSystem clearParticle = null!;

    /// <summary>How many lie in the box from the beginning.</summary>
    public int placed;

    /// <summary>The keys of the task, and of the hero's joy.</summary>
    public string task = "", joy = "";

    private int _inBox;
    private bool _isTakenOut;

    protected override bool CountsSlips => true;

    protected override void OnCreate() => lid.LocalPosition += new Vector3(0, LidFalls, 0);

    protected override Task Run()
    {
        foreach (var item in items)
        {
            item.OnBeginDragEvent += (_, _) =>
            {
                SoundLoader.PlaySfxFromKey(MN412_SoundKey.MN412_object_tap_3);
                item.Node.PunchScale(-0.2f, 0.5f, 1);
            };
            item.Dropped += Judge;
        }
        foreach (var item in items.Take(placed))
            item.Settle(box);
        _inBox = placed;
        box.Changed += Watch;
        GiveTask(task);
        return Task.CompletedTask;
    }

    private void Watch()
    {
        var (before, now) = (_inBox, _inBox = box.Pieces.Count);
        _isTakenOut |= now < before;
    }

    private void Judge(Drop drop)
    {
        var isTakenOut = _isTakenOut;
        _isTakenOut = false;
        SoundLoader.PlaySfxFromKey(MN412_SoundKey.mn509_02_objectdrop);
        if (!drop.IsRight)
        {
            // Who takes something out again changes its mind, and hears how many are left.
            if (isTakenOut)
            {
                SoundLoader.PlaySfxFromKey(MN412_SoundKey.MN412_object_detach_22_7);
                if (_inBox > 0)
                    SoundLoader.PlayFromKey(s_counts[_inBox - 1]);
                return;
            }
            SoundLoader.PlaySfxFromKey(MN412_SoundKey.lc401_01_fail);
            MissAndReply(MN412_SoundKey.BesideBox).Forget();
            if (StageResult!.consecutiveWrongCount.Value == SlipsBeforeHand)
                ShowNextMove(Visit).Forget();
            return;
        }
        // What only goes from hollow to hollow has been counted before.
        if (isTakenOut)
        {
            SoundLoader.PlayFromKeyIfNonePlaying(MN412_SoundKey.InBox);
            return;
        }
        Hit();
        hero.State.PlayOnce("correct");
        Count(box.Pieces.Count).Forget();
    }

    private async Task Count(int count)
    {
        var isFull = count == items.Length;
        Interact!.CanInteract = !isFull;
        await Say(s_counts[count - 1]);
        if (isFull)
            await Finish();
    }

    private async Task Finish()
    {
        SoundLoader.PlaySfxFromKey(MN412_SoundKey.MN412_step_clear_22_4);
        SoundLoader.PlaySfxFromKey(MN412_SoundKey.mn413_boxclose_03);
        await lid.MoveBy(new(0, -LidFalls), LidSeconds).Ease(Ease.OutBounce).Finished(Visit);
        clearParticle.PlayOnce();
        hero.State.Set(0, "smile", loop: true);
        number.Style = number.Style with { Color = numberColor };
        number.Node.Parent!.Pulse(1.25f, 0.5f);
        await Say(items.Length == 6 ? MN412_SoundKey.kr_m_na_91_17_01 : MN412_SoundKey.kr_m_na_17_01_02);
        SoundLoader.PlaySfxFromKey(joy);
        hero.State.Set(0, "clear", loop: true);
        await Pause(IsLastStage ? 0 : 2);
        await CompleteStage(MN412_SoundKey.mn401_02_stageclear);
    }
}
