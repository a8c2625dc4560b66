namespace Tovana.Contents.Social.SE407.Scripts;

/// <summary>The host shows his friends, and what they like.</summary>
public sealed class SE407_Intro : StageBase
{
    public SkeletonRenderer chaSpine = null!;

    /// <summary>The friends, and then the things that they like. They come one after the other while he speaks.</summary>
    public List<Node> spineIconList = [], itemIconList = [];

    /// <summary>The keys of the friends' names.</summary>
    public List<string> names = [];

    private const float Apart = 1.5f, FadeSeconds = 0.4f, LookSeconds = 1, SecondsWithAll = 2;

    public SE407_Intro() => hasStar = false;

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
        foreach (var (friend, name) in spineIconList.Zip(names))
            await Task.WhenAll(PopUp(friend), Say(name));
        await Pause(LookSeconds);
        // Nobody stands beside a thing: who likes it is still to be found out.
        foreach (var friend in spineIconList)
            friend.ExFadeActive(false, FadeSeconds);
        await Pause(FadeSeconds);
        await Task.WhenAll(Say(SE407_SoundKey.introNarr_5), ShowThings());
        await Pause(SecondsWithAll);
        CompleteStage();
    }

    private async Task ShowThings()
    {
        foreach (var thing in itemIconList)
            await PopUp(thing);
    }

    private Task PopUp(Node icon)
    {
        SoundLoader.PlaySfxFromKey(SE407_SoundKey.quiz_pop);
        icon.PopUp();
        return Pause(Apart);
    }
}
