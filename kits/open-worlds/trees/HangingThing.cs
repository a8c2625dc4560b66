namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>A blossom, a leaf or a fruit: it hangs in the tree in whose crown it is let go, or lies on the ground. In the sky it can't stay.</summary>
public sealed class HangingThing : PlavoPlacementObject
{
    private const float LeastToTouch = 100;

    /// <summary>The number by which the lecture keeps it.</summary>
    public int objectType;

    public Picture picture = null!;

    /// <summary>The tree in which it hangs, or null.</summary>
    public PlantedTree? Tree => Node.Parent?.Get<PlantedTree>();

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
        var place = Node.ExGetSeenMiddle();
        // Of trees in one row the last one is drawn over the others, and would hide what hangs in them.
        var tree = Game.Scenes.FindAll<PlantedTree>().Where(tree => tree.Covers(place)).Reverse().MinBy(static tree => (int)tree.Node.Position.Y);
        if (tree is null)
            return base.CheckPlacement();
        Node.SetParent(tree.Node);
        return true;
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
