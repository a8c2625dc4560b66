using Tovana.Contents.Math.MN487;

namespace Tovana.Contents.Math.MN490;

/// <summary>Only every ninth dot is seen; on the others a swimmer leaves shells. At the end of the way lies a treasure in a bubble.</summary>
public sealed class MN490_HiddenStage : TreasureStage
{
    private const float ShellHeight = 88;

    private int _prompts;

    protected override string Opening => MN490_SoundKey.mm609_transform_4;

    protected override string TaskKey => MN490_SoundKey.kr_mn490_na7_11;

    /// <summary>Nothing else would tell where to go.</summary>
    protected override bool ShowsGoals => true;

    protected override bool ShowsAll => false;

    protected override void OnCreate()
    {
        foreach (var dot in dotController.Dots)
            dot.Hide(Pictures.Get("shell"), ShellHeight);
    }

    protected override async Task Intro()
    {
        await base.Intro();
        BeginTask(MN490_SoundKey.kr_mn490_na7_11);
    }

    /// <summary>The swimmer looks round first; only then comes the hand.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (++_prompts % 2 == 0)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        character.State.PlayOnce("curious");
        await Wait.Seconds(character.Call(Cry.Wonder), token);
        SoundLoader.PlayFromKey(lines.Hint);
        dotController.Dots[dotController.targetNumberIndex].Node.Pulse(1.3f, 0.8f, 2);
    }

    protected override void Disappoint() => character.State.PlayOnce("wrong");
}
