namespace Tovana.Contents.Social.SE618.Scripts;

/// <summary>Whoever is lost calls loudly.</summary>
public sealed class CallStage : SE618_Stage
{
    // Nobody has come yet, so there is no smile.
    protected override async Task Act()
    {
        friend.State.Set(0, "shout", loop: true);
        await Say(thanks);
        thanks = "";
    }

    protected override Task GoOn()
    {
        friend.Feel(mood);
        return base.GoOn();
    }
}
