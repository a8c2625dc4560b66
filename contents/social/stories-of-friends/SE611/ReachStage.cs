namespace Tovana.Contents.Social.SE611.Scripts;

/// <summary>Something is too high, until there is a step stool.</summary>
public sealed class ReachStage : SE611_Stage
{
    private const float ClimbSeconds = 0.5f, ThingHeight = 150;

    /// <summary>The upper step of the stool, seen from its middle.</summary>
    private static readonly Vector3 s_top = new(32, 86, 0);

    /// <summary>What is up there, and what one can stand on.</summary>
    public SpriteRenderer thing = null!, stool = null!;

    protected override void Init()
    {
        base.Init();
        stool.Node.IsSwitchedOn = false;
    }

    protected override async Task Act()
    {
        stool.Node.IsSwitchedOn = true;
        Appear(stool.Node);
        await Pause(ClimbSeconds);
        friend.State.PlayOnce("jump");
        await friend.Node.MoveTo(stool.Node.Position + s_top, ClimbSeconds).Ease(Ease.OutQuad).Finished(Visit);
        thing.Node.IsSwitchedOn = false;
        friend.Hold(thing.Sprite!.Picture, ThingHeight);
        friend.State.Set(0, "greeting", loop: true);
    }
}
