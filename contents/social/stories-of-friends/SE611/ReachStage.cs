namespace Tovana.Contents.Social.SE611.Scripts;

/// <summary>Something is too high, until there is a chair to stand on.</summary>
public sealed class ReachStage : SE611_Stage
{
    private const float ClimbSeconds = 0.5f, ThingHeight = 150;

    /// <summary>What is up there, and what one can stand on.</summary>
    public SpriteRenderer thing = null!, chair = null!;

    protected override void Init()
    {
        base.Init();
        chair.Node.IsSwitchedOn = false;
    }

    protected override async Task Act()
    {
        chair.Node.IsSwitchedOn = true;
        Appear(chair.Node);
        await Pause(ClimbSeconds);
        friend.State.PlayOnce("jump");
        await friend.Node.MoveTo(chair.Node.Position, ClimbSeconds).Ease(Ease.OutQuad).Finished(Visit);
        thing.Node.IsSwitchedOn = false;
        friend.Hold(thing.Sprite!.Picture, ThingHeight);
        friend.State.Set(0, "greeting", loop: true);
    }
}
