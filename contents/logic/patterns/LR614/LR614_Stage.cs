namespace Tovana.Contents.Logic.LR614;

/// <summary>The card shows what the machine does to a thing. The child finds the colour and the pattern that it gives to somebody.</summary>
public sealed class LR614_Stage : VaskStageBase<ShareData>
{
    private const float PanelWay = 300, PanelSeconds = 0.3f, LookSeconds = 0.5f, DanceSeconds = 1.3f, FadeSeconds = 1, SeenSeconds = 0.3f;

    /// <summary>The lamp, from the feet of who is in the cabin.</summary>
    private static readonly Vector3 s_above = new(0, 560, 0);

    public LR614_Machine currentMachine = null!;
    public Node quizItemPanel = null!;
    public ParticleSystem danceParticle = null!;

    /// <summary>The keys of what the child is asked, and of what is said at the end.</summary>
    public string task = "", ending = "";

    protected override void OnCreate()
    {
        base.OnCreate();
        quizItemPanel.LocalPosition -= new Vector3(0, PanelWay, 0);
    }

    protected override async Task Appear()
    {
        await Say(IsFirstStage ? LR614_SoundKey.narr_0 : "");
        await currentMachine.Open();
        currentMachine.Friend.State.PlayOnce("greeting");
        await currentMachine.Print();
        SoundLoader.PlaySfxFromKey(LR614_SoundKey.quizOn);
        foreach (var choice in choices)
            choice.IsSwitchedOn = true;
        await quizItemPanel.MoveBy(new(0, PanelWay), PanelSeconds).Ease(Ease.Linear).Finished(Visit);
        await Pause(LookSeconds);
        GiveTask(task);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR614_SoundKey.fail);
        choice.SayNo();
        currentMachine.Friend.State.PlayOnce("wrong");
        SoundLoader.PlaySfxFromKey(LR614_SoundKey.failCha);
        currentMachine.PointAtCard();
        await Say(choice.Get<LR614_IconBtn>()!.isColor ? LR614_SoundKey.OtherColour : LR614_SoundKey.OtherPattern);
    }

    protected override async Task Correct(Node choice)
    {
        Find(choice);
        await Say(choice.Get<LR614_IconBtn>()!.isColor ? LR614_SoundKey.NowPattern : LR614_SoundKey.NowColour);
    }

    protected override async Task StageClear(Node choice)
    {
        Find(choice);
        await currentMachine.Close();
        await currentMachine.Change();
        await currentMachine.Open();
        await Pause(SeenSeconds);
        SoundLoader.PlaySfxFromKey(LR614_SoundKey.dance);
        currentMachine.Friend.State.Set(0, "dance", loop: true);
        SoundLoader.PlaySfxFromKey(LR614_SoundKey.danceCha);
        danceParticle.PlayOnce(currentMachine.Friend.Node.Position + s_above);
        await Task.WhenAll(Say(ending), Pause(DanceSeconds));
    }

    /// <summary>Whoever has found one of two is asked for the other one.</summary>
    protected override Task RepeatTask(CancellationToken token) => !IsBegun ? base.RepeatTask(token)
        : Remind(Missing.First().Get<LR614_IconBtn>()!.isColor ? LR614_SoundKey.WhichColour : LR614_SoundKey.WhichPattern, token);

    /// <summary>Of its kind only the right one stays.</summary>
    private void Find(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR614_SoundKey.success);
        choice.Pulse(1.2f);
        Burst(choice);
        var isColor = choice.Get<LR614_IconBtn>()!.isColor;
        foreach (var other in choices.Where(other => other != choice && other.Get<LR614_IconBtn>()!.isColor == isColor))
        {
            // While it still fades it is no answer any more.
            other.Get<ClickableObject>()!.Enabled = false;
            other.ExFadeActive(false, FadeSeconds);
        }
    }
}
