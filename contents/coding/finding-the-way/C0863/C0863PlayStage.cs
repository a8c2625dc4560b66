namespace Tovana.Contents.Coding.C0863;

/// <summary>The child lays the dog's way. Then one sees from near what it can do, and hears what the announcer says about it.</summary>
public sealed class C0863PlayStage : MakePathPlayStage
{
    private const float FadeSeconds = 0.5f, DelayOnCutsceneStop = 1;

    public C0863StageOutroCutScene cutScene = null!;

    protected override async Task Arrive()
    {
        pawn.Cheer();
        await goal.Welcome(Visit);
        await Pause(FadeSeconds);
        VaskScreenshotFadeout.From(Node).StartFade(() =>
        {
            foreach (var one in Node.Children)
                if (one.Get<VaskScreenshotFadeout>() is null)
                    one.IsSwitchedOn = one == cutScene.Node;
        }, fadeDuration: FadeSeconds);
        await Pause(FadeSeconds);
        await cutScene.RunUp(Visit);
        await Task.WhenAll(Say(clear), cutScene.Show(Visit));
        SoundLoader.PlaySfxFromKey(C0863_SoundKey.C0863Noise2Nd);
        await Pause(DelayOnCutsceneStop);
    }
}
