namespace Tovana.Contents.Social.SE407.Scripts;

/// <summary>The host shows his friends, and what they like.</summary>
public sealed class SE407_Intro : StageBase
{
    public SkeletonRenderer chaSpine = null!;

    /// <summary>The friends, and then the things that they like. They come one after the other while he speaks.</summary>
    public List<Node> spineIconList = [], itemIconList = [];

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
        const float Apart = 0.3f;
        foreach (var icon in spineIconList.Concat(itemIconList))
        {
            SoundLoader.PlaySfxFromKey(SE407_SoundKey.quiz_pop);
            icon.PopUp();
            await Pause(Apart);
        }
    }
}
