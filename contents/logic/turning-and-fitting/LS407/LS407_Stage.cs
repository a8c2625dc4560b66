/*
 * Plays one round in which a toy box shakes and opens, and its two blocks turn into the real
 * thing. OnCreate hides whatever is not to be seen yet, and Come shows the open box and the
 * blocks. FitOf sends the chosen answer to the place of the real thing, Accept clears the other
 * answers away, and Celebrate swaps the blocks for the real thing.
 */
namespace Tovana.Contents.Logic.LS407;

/// <summary>Two blocks jump out of a toy box, and the child finds what they make. It comes true.</summary>
public sealed class LS407_Stage : JoiningStage
{
    private const float ShakeSeconds = 1.7f, JumpSeconds = 0.9f, Tiny = 0.05f, RealAfter = 0.3f, SwellSeconds = 1, FadeSeconds = 1;

    public SkeletonRenderer hero = null!;

    /// <summary>Closed, and then open.</summary>
    public Node toyBox = null!, openBox = null!;

    /// <summary>The real thing, where it is seen in the end.</summary>
    public Node mergedPuzzle = null!;

    protected override JoiningSounds Sounds { get; } = new("", LS407_SoundKey.c0162_03_whoosh_01, LS407_SoundKey.c0162_03_whoosh_01, LS407_SoundKey.ld401_03_fail, LS407_SoundKey.c0263_12_success, Chosen: LS407_SoundKey.ld409_02_success_01);

    protected override string WhereTo => JoiningStage_SoundKey.Below;

    protected override bool TriesAll => false;

    protected override void OnCreate()
    {
        base.OnCreate();
        parts.Node.IsSwitchedOn = openBox.IsSwitchedOn = mergedPuzzle.IsSwitchedOn = false;
    }

    protected override async Task Come()
    {
        if (IsFirstStage)
            hero.State.PlayOnce("greeting");
        // The length of the words sets the pause, so that shaking and words end together: words of
        // 5 seconds leave 3.3 before a shake of 1.7.
        var words = SoundLoader.PlayFromKey(hi);
        // It shakes until they jump out.
        await Pause(words - ShakeSeconds);
        hero.State.PlayOnce("curious");
        SoundLoader.PlaySfxFromKey(LS407_SoundKey.mo440_06_shake);
        toyBox.ShakePlace(new(22, 10), ShakeSeconds);
        await Pause(ShakeSeconds);
        (toyBox.IsSwitchedOn, openBox.IsSwitchedOn, parts.Node.IsSwitchedOn) = (false, true, true);
        SoundLoader.PlaySfxFromKey(LS407_SoundKey.ls403_02_inthebasket_03);
        parts.Node.ScaleTo(1, JumpSeconds).From(new(Tiny));
        // Their place on the board has to be kept before they are put into the box, or the jump
        // would have no goal. The growing above takes as long as the jump.
        var home = parts.Node.Position;
        parts.Node.Position = openBox.Position;
        await parts.Node.JumpTo(home, 160, JumpSeconds).Finished(Visit);
    }

    protected override void Enter(Node choice) => RiseFromBelow(choice, 0.5f);

    /// <summary>On their board, where the real thing is seen then.</summary>
    protected override (Vector3 Place, float Size) FitOf(Node choice) => (mergedPuzzle.Position, 1);

    protected override void Accept(Node choice)
    {
        HideOthers(choice, 1);
        Burst(choice);
    }

    protected override Task Regret(string reason)
    {
        hero.State.PlayOnce("wrong");
        return base.Regret(reason);
    }

    protected override async Task Celebrate(Node choice)
    {
        await Pause(RealAfter);
        parts.Node.IsSwitchedOn = false;
        mergedPuzzle.IsSwitchedOn = true;
        mergedPuzzle.Pulse(length: SwellSeconds, times: 2);
        choice.Pulse(length: SwellSeconds, times: 2);
        SoundLoader.PlaySfxFromKey(LS407_SoundKey.dancesuccess02);
        hero.State.PlayOnce("correct");
        await Say(smile);
        hero.State.PlayOnce("clear");
        // At the last stage both stay in view. The pause below comes either way, and otherwise
        // gives the fading its time.
        if (!IsLastStage)
        {
            mergedPuzzle.ExFadeActive(false, FadeSeconds);
            choice.ExFadeActive(false, FadeSeconds);
        }
        await Pause(FadeSeconds);
    }
}
