namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>
/// A blossom, a leaf or a fruit: it hangs in the tree in whose crown it is let go, or lies on the ground. In the sky it can't stay. Given to whoever
/// wishes for it in a tree, it flies there.
/// </summary>
public sealed class HangingThing : PlavoPlacementObject
{
    private const float LeastToTouch = 100, FlySeconds = 0.5f;

    /// <summary>The number by which the lecture keeps it.</summary>
    public int objectType;

    public Picture picture = null!;

    /// <summary>Whether somebody takes it where it is let go, and keeps it.</summary>
    public Func<HangingThing, bool> isTaken = static _ => false;

    /// <summary>The tree in which it hangs, or null.</summary>
    public PlantedTree? Tree => Node.Parent?.Get<PlantedTree>();

    /// <summary>Of trees in one row the last one is drawn over the others, and would hide what hangs in them.</summary>
    private PlantedTree? TreeHere
    {
        get
        {
            var place = Node.ExGetSeenMiddle();
            return Game.Scenes.FindAll<PlantedTree>().Where(tree => tree.Covers(place)).Reverse().MinBy(static tree => (int)tree.Node.Position.Y);
        }
    }

    protected override bool StaysOnGround => false;

    /// <summary>It is drawn just before its tree, however high it hangs.</summary>
    protected override int Depth => Tree is null ? base.Depth : 1;

    /// <summary>Hangs something in a tree, or makes it for the tray.</summary>
    /// <param name="parent">The tree, or the landscape.</param>
    /// <param name="picture">How it looks.</param>
    /// <param name="type">The number by which the lecture keeps it.</param>
    /// <param name="at">Its middle.</param>
    /// <param name="height">Its height, if it isn't the picture's own.</param>
    public static HangingThing Add(Node parent, Picture picture, int type, Vector2 at = default, float? height = null)
    {
        var shown = parent.Picture(picture, at, height ?? picture.Size.Y);
        var thing = shown.Node;
        thing.Area(Vector2.Max(shown.Size, new(LeastToTouch)));
        return thing.Add<HangingThing>(own => (own.objectType, own.picture) = (type, picture));
    }

    public override int GetObjectType() => objectType;

    public override bool CheckPlacement()
    {
        if (isTaken(this))
        {
            Node.Destroy();
            return true;
        }
        if (TreeHere is not { } tree)
            return base.CheckPlacement();
        Node.SetParent(tree.Node);
        return true;
    }

    internal override void StandBeside(Vector3 place)
    {
        if (TreeHere is not null || PlantedTree.Emptiest() is not { } tree)
            return;
        var start = Node.Position;
        Node.Position = tree.FreePlace();
        FlyFrom(start).Forget();
    }

    /// <summary>It is kept where it will hang.</summary>
    private async Task FlyFrom(Vector3 start)
    {
        IsBusy = true;
        await Wait.EndOfFrame(Lifetime.Token);
        await Node.MoveTo(Node.Position, FlySeconds).From(start).Ease(Ease.OutQuad).Finished(Lifetime.Token);
        IsBusy = false;
    }

    /// <summary>Whoever taps it taps its tree.</summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        Tapped += _ =>
        {
            Node.Pulse(1.2f);
            if (Tree is { } tree)
                tree.Shake();
            else
                Rustle();
        };
    }

    /// <summary>Out of its tree it comes into the open, before all that stands there.</summary>
    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        if (Tree is { } tree)
            Node.SetParent(tree.Node.Parent);
    }

    private void Rustle()
    {
        Interact.Above(Node)?.ClickInteraction();
        SoundLoader.PlaySfxFromKey(PlavoOpenWorldSoundKey.mm401_03_smalldrop);
    }
}
