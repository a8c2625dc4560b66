namespace Tovana.Contents.Social.SE618.Scripts;

/// <summary>Whoever is lost calls loudly.</summary>
public sealed class CallStage : SE618_Stage
{
    protected override Task Act()
    {
        friend.State.Set(0, "shout", loop: true);
        return Task.CompletedTask;
    }
}
