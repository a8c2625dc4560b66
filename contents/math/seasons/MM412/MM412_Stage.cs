namespace Tovana.Contents.Math.MM412;

/// <summary>The child puts the picture that was the middle of the film into the frame; then its beginning and its end come beside it.</summary>
public sealed class MM412_Stage : SequenceStage<VideoShareData>
{
    private const float SlideSeconds = 0.5f, Above = 700, SecondsToLook = 1;

    /// <summary>Has the gap.</summary>
    public Node answerFrame = null!;

    /// <summary>The beginning at the left, the end at the right.</summary>
    public Node[] sides = [];

    /// <summary>Comes out of the film when the picture is right.</summary>
    public SkeletonRenderer friend = null!;

    public ParticleSystem clear = null!;

    /// <summary>What is asked, why the other picture is wrong, and the whole story once more.</summary>
    public string question = "", reason = "", tale = "";

    protected override bool CountsSlips => true;

    protected override float SecondsAfterMistake => 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var later in (Node[])[friend.Node, .. sides])
            later.IsSwitchedOn = false;
    }

    protected override async Task Appear()
    {
        BeginTask(question);
        await ShowChoices(MM412_SoundKey.example);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(MM412_SoundKey.fail);
        choice.ShakeTurn();
        // The right picture was only let go beside the frame.
        await Say(answers.Contains(choice) ? question : reason);
    }

    protected override async Task StageClear(Node choice)
    {
        HideOthers(choice);
        SoundLoader.PlaySfxFromKey(MM412_SoundKey.complete);
        await Pause(SlideSeconds);
        choice.SetParent(answerFrame);
        foreach (var side in sides)
        {
            SoundLoader.PlaySfxFromKey(MM412_SoundKey.slide);
            side.IsSwitchedOn = true;
            side.MoveLocalTo(side.LocalPosition, SlideSeconds).From(side.LocalPosition + new Vector3(0, Above, 0)).Ease(Ease.OutBack);
            await Pause(SlideSeconds);
        }
        SoundLoader.PlaySfxFromKey(MM412_SoundKey.stageClear);
        clear.PlayOnce();
        friend.Node.IsSwitchedOn = true;
        friend.State.PlayOnce("appear", "clear");
        await Explain(tale, sides[0], answerFrame, sides[1]);
        await Pause(SecondsToLook);
    }
}
