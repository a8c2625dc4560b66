namespace Tovana.Contents.Social.SE421.Scripts;

/// <summary>A girl has much to tell: what she thinks of pops up around her.</summary>
public sealed class SE421_Intro : StageBase
{
    private const float Apart = 0.45f, FadeSeconds = 0.3f, FadesApart = 0.15f;

    public SkeletonRenderer hero = null!;

    /// <summary>What she is full of.</summary>
    public List<Node> bubbles = [];

    public string hello = "";

    public SE421_Intro() => hasStar = false;

    protected override async Task Run()
    {
        hero.State.PlayOnce("greeting");
        var words = Say(hello);
        foreach (var bubble in bubbles)
        {
            await Pause(Apart);
            SoundLoader.PlaySfxFromKey(SE421_SoundKey.mn401_03_number);
            bubble.PopUp();
        }
        await words;
        foreach (var bubble in bubbles)
        {
            bubble.ExFadeActive(false, FadeSeconds);
            await Pause(FadesApart);
        }
        CompleteStage();
    }

    protected override void OnCreate() => bubbles.ForEach(static bubble => bubble.IsSwitchedOn = false);
}
