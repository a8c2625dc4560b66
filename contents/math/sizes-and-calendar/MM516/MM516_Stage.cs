
namespace Tovana.Contents.Math.MM516.Scripts;

/// <summary>Three things to wear that differ in size. The child gives the girl the one that is asked for: it carries it to her, or taps it.</summary>
public sealed class MM516_Stage : AskingStage
{
    private const float FromAfar = 1700, WalkFrom = 1020, RollSeconds = 3, GreetingSeconds = 1.5f, LookSeconds = 3.5f;

    /// <summary>Where the right thing was touched, if it wasn't carried.</summary>
    private Vector3? _touchedAt;

    /// <summary>What she does by turns while she waits.</summary>
    private static readonly string[] s_pastimes = ["idle", "smile"];

    public MM516_Item[] hangObjs = [];

    /// <summary>The girl before and after she puts it on.</summary>
    public SkeletonRenderer player = null!, nextPlayer = null!;

    /// <summary>Takes what is given to her.</summary>
    public DropPlace wardrobe = null!;

    /// <summary>What rolls in with the clothes on it.</summary>
    public Node hanger = null!;

    public ParticleSystem particle = null!;

    /// <summary>The keys of what she says when she wears it, and of why she doesn't want the others.</summary>
    public string thanks = "", why = "";

    protected override IEnumerable<Node> Choices => hangObjs.Select(static item => item.Node);

    protected override bool CountsSlips => true;

    protected override async Task Run()
    {
        wardrobe.Takes = static item => item is MM516_Item { isCorrect: true };
        foreach (var item in hangObjs)
        {
            item.Tapped += _ => _touchedAt = item.isCorrect ? item.Node.ExGetSeenMiddle() : null;
            AnswerWith(item, wardrobe, isRight => Judge(item, isRight));
            item.Settled += () => PlayCorrect().Forget();
        }
        if (IsFirstStage)
            await Arrive();
        else
        {
            player.State.PlayOnce("greeting");
            SoundLoader.PlaySfxFromKey(MM516_SoundKey.c0761_cloth1_4);
            await Pause(GreetingSeconds);
        }
        GiveTask(task);
        PassTime().Forget();
    }

    private async Task PassTime()
    {
        while (player.Node.IsSwitchedOn)
        {
            await Wait.Seconds(1.3f, Visit);
            var next = Game.Random.Pick(s_pastimes);
            if (player.State.Current() is { } now && !now.Is(next) && s_pastimes.Any(now.Is))
                player.State.Set(0, next, loop: true);
        }
    }

    protected override void OnCreate()
    {
        nextPlayer.Node.IsSwitchedOn = false;
        if (IsFirstStage)
            hanger.LocalPosition += new Vector3(FromAfar, 0, 0);
    }

    private async Task Arrive()
    {
        player.Node.LocalPosition -= new Vector3(WalkFrom, 0, 0);
        await player.GoBy(WalkFrom, Gait.Walk, MM516_SoundKey.mm407_07_footsteps, Visit);
        player.State.PlayOnce("greeting");
        SoundLoader.PlaySfxFromKey(MM516_SoundKey.t0003_27_kickboardloop);
        hanger.MoveLocalXTo(hanger.LocalPosition.X - FromAfar, RollSeconds).Ease(Ease.OutQuad);
        await Task.WhenAll(Say(MM516_SoundKey.kr_mm516_na2_01), Pause(RollSeconds));
        await Task.WhenAll(Say(MM516_SoundKey.kr_mm516_na2_03), Pause(LookSeconds));
    }

    private void Judge(MM516_Item item, bool isRight)
    {
        if (isRight)
        {
            CloseTurn();
            Hit();
        }
        else
            MissAndHelp(MM516_SoundKey.c0462_14_boing, player, item.isCorrect ? MM516_SoundKey.HereIAm : why);
    }

    private async Task PlayCorrect()
    {
        (player.Node.IsSwitchedOn, nextPlayer.Node.IsSwitchedOn) = (false, true);
        foreach (var item in hangObjs)
            item.Node.IsSwitchedOn = false;
        nextPlayer.State.PlayOnce("clear");
        particle.PlayOnce(_touchedAt ?? nextPlayer.Node.ExGetSeenMiddle());
        SoundLoader.PlaySfxFromKey(MM516_SoundKey.mn607_07_marimba);
        await Task.WhenAll(Say(thanks), Pause(2));
        CompleteStage();
    }
}
