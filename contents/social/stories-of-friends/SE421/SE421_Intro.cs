namespace Tovana.Contents.Social.SE421.Scripts;

/// <summary>A girl has much to tell: what she thinks of pops up around her.</summary>
public sealed class SE421_Intro : StageBase
{
    private const float Apart = 0.45f, FadeSeconds = 0.5f;

    public SkeletonRenderer hero = null!;

    /// <summary>The keys of what she says, each with what she thinks of from then on; without anything she still thinks of the same.</summary>
    public List<(string Line, IReadOnlyList<Node>? Bubbles)> story = [];

    public SE421_Intro() => hasStar = false;

    protected override async Task Run()
    {
        hero.State.PlayOnce("greeting");
        IReadOnlyList<Node> seen = [];
        foreach (var (line, bubbles) in story)
        {
            if (bubbles is not null)
            {
                foreach (var bubble in seen)
                    bubble.ExFadeActive(false, FadeSeconds);
                foreach (var bubble in seen = bubbles)
                {
                    SoundLoader.PlaySfxFromKey(SE421_SoundKey.mn401_03_number);
                    bubble.PopUp();
                    await Pause(Apart);
                }
            }
            await Say(line);
        }
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var bubble in story.SelectMany(static part => part.Bubbles ?? []))
            bubble.IsSwitchedOn = false;
    }
}
