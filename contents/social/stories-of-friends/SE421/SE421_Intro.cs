namespace Tovana.Contents.Social.SE421.Scripts;

/// <summary>A girl has much to tell: what she thinks of pops up around her.</summary>
public sealed class SE421_Intro : StageBase
{
    private const float Apart = 0.45f, SecondsToLook = 1, SecondsToCome = 1, SecondsToDream = 2.7f, FadeSeconds = 0.5f;

    public SkeletonRenderer hero = null!;

    /// <summary>The keys of what she says, each with what she thinks of from then on; without anything she still thinks of the same. Without a line one only looks.</summary>
    public List<(string Line, IReadOnlyList<Node>? Bubbles)> story = [];

    protected override async Task Run()
    {
        // One sees where she is, and then her, before anything pops up.
        if (story[0].Bubbles is not null)
        {
            await Pause(SecondsToLook);
            hero.Node.ExFadeActive(true, SecondsToCome);
            await Pause(SecondsToCome + FadeSeconds);
        }
        hero.State.PlayOnce("greeting");
        IReadOnlyList<Node> seen = [];
        foreach (var (line, bubbles) in story)
        {
            if (bubbles is not null)
            {
                var isFirst = seen.Count == 0;
                foreach (var bubble in seen)
                    bubble.ExFadeActive(false, FadeSeconds);
                foreach (var bubble in seen = bubbles)
                {
                    SoundLoader.PlaySfxFromKey(SE421_SoundKey.mn401_03_number);
                    bubble.PopUp();
                    if (line.Length == 0)
                        hero.State.PlayOnce("curious");
                    await Pause(line.Length == 0 ? SecondsToLook : isFirst ? Apart : 0);
                }
                if (line.Length == 0)
                    await Pause(SecondsToDream);
            }
            await Say(line);
        }
        CompleteStage();
    }

    protected override void OnCreate()
    {
        foreach (var bubble in story.SelectMany(static part => part.Bubbles ?? []))
            bubble.IsSwitchedOn = false;
        hero.Node.IsSwitchedOn = story[0].Bubbles is null;
    }
}
