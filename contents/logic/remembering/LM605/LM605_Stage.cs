namespace Tovana.Contents.Logic.LM605;

/// <summary>A short film on television, and a question about it.</summary>
public sealed class LM605_Stage : RecallStage
{
    private const float CheerSeconds = 0.8f;
    private const int StageWithOtherMusic = 2;

    public Television television = null!;

    /// <summary>Comes on television when the child knows it.</summary>
    public Picture answer = null!;

    /// <summary>Who watches, too.</summary>
    public SkeletonRenderer rudov = null!;

    /// <summary>What is said before the film, and when the child knows the answer.</summary>
    public string look = "", told = "";

    protected override RecallSounds Sounds { get; } = new(LM605_SoundKey.quizzes, LM605_SoundKey.fail, LM605_SoundKey.success);

    protected override bool IsOnlyTold => true;

    protected override async Task Show(bool isAgain)
    {
        if (Index == StageWithOtherMusic && !isAgain)
            SoundLoader.PlayBgm(LM605_SoundKey.stage2_bgm, CheerSeconds);
        rudov.State.PlayOnce("greeting");
        await Say(isAgain ? LM605_SoundKey.again : look);
        rudov.LookAt(television.Node);
        await television.Play(Visit);
        rudov.LookAt(null);
        television.Show();
    }

    protected override Task Wrong(BaseClickItem choice)
    {
        rudov.State.PlayOnce("wrong");
        return base.Wrong(choice);
    }

    protected override async Task Clear(BaseClickItem choice)
    {
        HideOthers();
        television.Show(answer);
        choice.StrokeActiveOn(true);
        choice.Node.Pulse();
        rudov.State.Set(0, "clear", loop: true);
        await Say(told);
        await Pause(CheerSeconds);
    }
}
