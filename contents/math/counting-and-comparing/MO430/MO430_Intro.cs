namespace Tovana.Contents.Math.MO430;

/// <summary>The chick sinks with a stone that has no number, and its friend finds out which one belongs there.</summary>
public sealed class MO430_Intro : MO430_Crossing
{
    private const float Outside = 500, GladSeconds = 1.5f;

    private Action? _onBeginCompleteStage;

    public void SetBeginCompleteStageCallback(Action onBeginCompleteStage) => _onBeginCompleteStage = onBeginCompleteStage;

    /// <summary>Ends the story, also in its middle.</summary>
    public void CompleteStageOverride()
    {
        if (IsCompleted)
            return;
        SoundLoader.StopNarration();
        dozo.EndWay();
        _onBeginCompleteStage?.Invoke();
        CompleteStage();
    }

    /// <summary>Who knows the answer comes when somebody needs it.</summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        friend.Node.LocalPosition += new Vector3(Outside, 0, 0);
    }

    protected override async Task Run()
    {
        await dozo.MoveToStartingPoint();
        await Tell(MO430_SoundKey.kr_mo430_ppi_01);
        await Pause(1);
        await dozo.Jump(MO430_QuestionStone.Top(questionStone.Node));
        await Task.WhenAll(questionStone.Sink(), dozo.Sink());
        await Tell(MO430_SoundKey.kr_mo430_ppi_02_1);
        await dozo.GoBack();
        questionStone.GoBack();
        await Tell(MO430_SoundKey.kr_mo430_ppi_03);
        SoundLoader.PlaySfxFromKey(MO430_SoundKey.zerodavi_appear);
        await friend.GoBy(-Outside, Gait.Run, Visit);
        dozo.Play("idle");
        friend.State.PlayOnce("greeting");
        await Tell(MO430_SoundKey.kr_mo430_pong_01, [questionStone.Node]);
        await Tell(MO430_SoundKey.kr_mo430_pong_02, [sign]);
        await Tell(MO430_SoundKey.kr_mo430_pong_03, [firstStone, questionStone.Node]);
        await Tell(MO430_SoundKey.kr_mo430_pong_04, [firstStone], [questionStone.Node], [sign]);
        SoundLoader.PlaySfxFromKey(MO430_SoundKey.mn417_stepclear_2);
        dozo.PlayOnce("correct");
        await Tell(MO430_SoundKey.kr_mo430_ppi_04);
        SoundLoader.PlaySfxFromKey(MO430_SoundKey.mn618_cutobject_1);
        questionStone.ShowNumber();
        friend.State.PlayOnce("clear");
        await dozo.Smile();
        await Cross();
        SoundLoader.PlaySfxFromKey(MO430_SoundKey.mo402_07_clap_02);
        await Pause(GladSeconds);
        CompleteStageOverride();
    }

    /// <summary>While the cover closes over a story that was skipped, nobody goes on talking, and nothing else comes.</summary>
    private async Task Tell(string line, params IEnumerable<Node>[] things)
    {
        if (!IsCompleted)
            await ExplainGroups(line, things);
        if (IsCompleted)
            throw new OperationCanceledException();
    }
}
