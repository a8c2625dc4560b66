namespace Tovana.Contents.Logic.LM607;

/// <summary>A friend who plays, goes, and comes back without the toy.</summary>
public sealed class LM607_Cha : Component
{
    private const float Away = 1000, SlideSeconds = 0.6f, HeldShare = 0.9f, StandingAt = 40, Before = 45;

    private Vector3 _stand;
    private Node? _standing;

    public Player player = null!;

    public SkeletonRenderer anim = null!;

    /// <summary>Where the child brings a toy.</summary>
    public DropPlace place = null!;

    /// <summary>Comes up where it is to stand.</summary>
    public Task Come(float x, bool withToy, CancellationToken token)
    {
        Node.IsSwitchedOn = true;
        GiveToy(withToy);
        anim.State.Set(0, withToy ? player.Toy.Play : "idle", loop: true);
        Node.LocalPosition = _stand with { X = x, Y = _stand.Y - Away };
        return Slide(_stand with { X = x }, Ease.OutBack, token);
    }

    /// <summary>Goes down out of the picture, where nobody can bring it anything.</summary>
    public async Task Go(CancellationToken token)
    {
        await Slide(Node.LocalPosition with { Y = _stand.Y - Away }, Ease.InQuad, token);
        Node.IsSwitchedOn = false;
    }

    /// <summary>Plays on with what the child has brought.</summary>
    public void Play()
    {
        GiveToy(isThere: true);
        anim.State.Set(0, player.Toy.Play, loop: true);
    }

    protected override void OnCreate()
    {
        _stand = Node.LocalPosition;
        if (!player.Toy.IsHeld)
            _standing = Node.Picture(player.Toy.Part?.Standing ?? player.Toy.Picture, new(StandingAt, (player.Toy.Height / 2) - Before), player.Toy.Height, anim.SortingOrder + 1).Node;
        GiveToy(isThere: false);
        Node.IsSwitchedOn = false;
    }

    private void GiveToy(bool isThere)
    {
        var toy = player.Toy;
        if (_standing is not null)
            _standing.IsSwitchedOn = isThere;
        else
            anim.Hold(isThere ? toy.Picture : null, toy.Height * HeldShare);
        if (toy.Part is { } part)
            anim.Hold(isThere ? part.InHand : null, part.Height);
    }

    private Task Slide(Vector3 to, Ease ease, CancellationToken token) => Node.MoveLocalTo(to, SlideSeconds).Ease(ease).Finished(token);
}
