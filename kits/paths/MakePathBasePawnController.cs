namespace Tovana.Modules.MakePath;

/// <summary>Who goes along the road.</summary>
public class MakePathBasePawnController : Component
{
    private const float AppearSeconds = 0.5f, SecondsPerCell = 1, VanishSeconds = 0.2f, AwaySeconds = 5;

    /// <summary>Null where it is a picture that was drawn from above.</summary>
    public SkeletonRenderer? figure;

    /// <summary>Goes, and takes others along.</summary>
    public MapWalker walker = null!;

    /// <summary>Where it stands in a cell, seen from its middle.</summary>
    public Vector2 stand;

    /// <summary>The key of what is heard as long as it goes.</summary>
    public string moving = "";

    /// <summary>Whether it goes away when it has cheered: into a house, say.</summary>
    public bool leaves;

    private readonly List<Node> _companions = [];
    private double _reactsUntil;

    /// <summary>Told of each piece that it comes to, from 0.</summary>
    public event Action<int>? Entered;

    /// <summary>Takes somebody along on the same way, so far ahead; below 0 it follows.</summary>
    public void Take(Node companion, float ahead)
    {
        _companions.Add(companion);
        walker.Take(companion, ahead);
        companion.IsSwitchedOn = Node.IsSwitchedOn;
    }

    /// <summary>Appears at the beginning of a way.</summary>
    public virtual async Task Appear(Track way, CancellationToken token)
    {
        SoundLoader.PlaySfxFromKey(Path_SoundKey.PawnAppear);
        foreach (var one in All)
        {
            one.IsSwitchedOn = true;
            one.ScaleTo(1, AppearSeconds).From(new(0.1f)).Ease(Ease.OutExpo);
        }
        walker.Stand(way);
        await Wait.Seconds(AppearSeconds, token);
    }

    public virtual async Task Go(Walk walk, CancellationToken token)
    {
        walker.Passed += Enter;
        try
        {
            await walker.Go(walk.Way, (walk.Cells + 1) * SecondsPerCell, Ease.OutSine, token).Heard(moving);
        }
        finally
        {
            walker.Passed -= Enter;
        }

        void Enter(int point)
        {
            if (point < walk.Cells)
                Entered?.Invoke(point);
        }
    }

    /// <summary>Goes straight on, until it is out of sight with all who come along.</summary>
    public Task GoOn(CancellationToken token) => walker.GoOn(Backdrop.Width, AwaySeconds, Ease.InQuad, token);

    /// <summary>The road stops: it looks around, and can't go on.</summary>
    public virtual void Hesitate()
    {
        SoundLoader.PlaySfxFromKey(Path_SoundKey.PawnFollowingFail1St);
        if (figure is not null)
            figure.State.PlayOnce("wrong");
        else
            Node.ShakePlace(new(14, 0));
    }

    public virtual async Task Vanish(CancellationToken token)
    {
        foreach (var one in All)
            one.ScaleTo(0, VanishSeconds);
        await Wait.Seconds(VanishSeconds, token);
        Hide();
    }

    /// <summary>Isn't there yet, or no longer, and nor is whoever comes along.</summary>
    internal void Hide()
    {
        foreach (var one in All)
            one.IsSwitchedOn = false;
    }

    /// <summary>It has arrived.</summary>
    public virtual void Cheer() => figure?.State.Set(0, "clear", loop: true);

    /// <summary>It was tapped while it waits. Whoever still reacts to the last tap isn't startled anew.</summary>
    public virtual void React()
    {
        if (figure?.State.Current() is { Loop: false } || Game.Clock.Time < _reactsUntil)
            return;
        _reactsUntil = Game.Clock.Time + SoundLoader.PlaySfxFromKey(Path_SoundKey.PawnTouchReaction1St);
        if (figure is not null)
            figure.State.PlayOnce("touch");
        else
            Node.Pulse();
    }

    private IEnumerable<Node> All => [Node, .. _companions];
}
