namespace Tovana.Contents.Social.SE407.Scripts;

/// <summary>The host shows his friends, and what they like.</summary>
public sealed class SE407_Intro : StageBase
{
    public SkeletonRenderer chaSpine = null!;

    /// <summary>The friends, and then the things that they like. They come one after the other while he speaks.</summary>
    public List<Node> spineIconList = [], itemIconList = [];

    private const float Apart = 0.5f, FadeSeconds = 0.4f;

    public SE407_Intro() => hasStar = false;

    protected override void OnCreate()
    {
        foreach (var icon in spineIconList.Concat(itemIconList))
            icon.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        chaSpine.State.PlayOnce("greeting");
        await Task.WhenAll(Say(SE407_SoundKey.introNarr_0), Show());
        CompleteStage();
    }

    private async Task Show()
    {
        await PopUp(spineIconList);
        // Nobody stands beside a thing: who likes it is still to be found out.
        foreach (var friend in spineIconList)
            friend.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        await PopUp(itemIconList);
    }

    private async Task PopUp(IEnumerable<Node> icons)
    {
        foreach (var icon in icons)
        {
            SoundLoader.PlaySfxFromKey(SE407_SoundKey.quiz_pop);
            icon.PopUp();
            await Pause(Apart);
        }
    }
}
