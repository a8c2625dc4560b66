namespace Tovana.Contents.Social.SE407.Scripts;

/// <summary>The host shows his friends, and what they like.</summary>
public sealed class SE407_Intro : StageBase
{
    public SkeletonRenderer chaSpine = null!;

    /// <summary>The friends, and then the things that they like. They come one after the other while he names them.</summary>
    public List<Node> spineIconList = [], itemIconList = [];

    /// <summary>The keys of the names of both.</summary>
    public List<string> friendNames = [], itemNames = [];

    private const float Apart = 1.5f, FadeSeconds = 0.4f, LookSeconds = 1, SecondsWithAll = 2;

    protected override void OnCreate()
    {
        foreach (var icon in spineIconList.Concat(itemIconList))
            icon.IsSwitchedOn = false;
    }

    protected override async Task Run()
    {
        await Pause(LookSeconds);
        chaSpine.State.PlayOnce("greeting");
        await Say(SE407_SoundKey.introNarr_0);
        await Introduce(spineIconList, friendNames);
        await Pause(LookSeconds);
        // Nobody stands beside a thing: who likes it is still to be found out.
        foreach (var friend in spineIconList)
            friend.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        await Say(SE407_SoundKey.introNarr_5);
        await Introduce(itemIconList, itemNames);
        await Task.WhenAll(Say(SE407_SoundKey.introNarr_6), Pause(SecondsWithAll));
        CompleteStage();
    }

    private async Task Introduce(List<Node> icons, List<string> names)
    {
        foreach (var (icon, name) in icons.Zip(names))
            await Task.WhenAll(PopUp(icon), Say(name));
    }

    private Task PopUp(Node icon)
    {
        SoundLoader.PlaySfxFromKey(SE407_SoundKey.quiz_pop);
        icon.PopUp();
        return Pause(Apart);
    }
}
