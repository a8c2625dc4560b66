namespace Tovana.Contents.Math.Groups;

/// <summary>A group of things that nobody sees until the child taps what hides it.</summary>
public class HiddenGroup : Component
{
    private const float OpenSeconds = 0.5f;

    public Bundle things = null!;

    /// <summary>A lid, a bird, a machine: what is tapped.</summary>
    public Node cover = null!;

    public bool IsOpen { get; private set; }

    public async Task Open(CancellationToken token)
    {
        IsOpen = true;
        await Uncover(token);
    }

    /// <summary>All groups are counted: whoever hid this one is glad, too. Gives the seconds that this takes.</summary>
    public virtual float Cheer() => 0;

    /// <summary>The cover goes, and the things jump up.</summary>
    protected virtual Task Uncover(CancellationToken token)
    {
        cover.MoveBy(new(0, 130), OpenSeconds).Ease(Ease.OutQuad);
        cover.ExFadeActive(false, OpenSeconds);
        Appear();
        return Wait.Seconds(OpenSeconds, token);
    }

    protected void Appear()
    {
        things.Node.IsSwitchedOn = true;
        foreach (var (i, thing) in things.Items.Index())
            thing.PopUp().After(i * 0.04f);
    }

    protected override void OnCreate() => things.Node.IsSwitchedOn = false;
}
