namespace Tovana.Contents.Exp.E1061;

/// <summary>Something for the trip. When it is packed, or has fallen beside the bag, there is another one in a different colour.</summary>
public sealed class E1061_BagInItem : LoosePiece
{
    private const float HomeSeconds = 0.05f, PopSeconds = 0.4f, HopHeight = 150, HopSeconds = 0.45f;

    private SpriteRenderer _look = null!;
    private int _shown;

    /// <summary>What it looks like, in all its colours.</summary>
    public IReadOnlyList<Picture> ItemImage { get; private set; } = [];

    /// <summary>Its name, which is said whenever it is taken.</summary>
    public string Name { get; private set; } = "";

    /// <summary>What is said when it is packed for the first time.</summary>
    public string Line { get; private set; } = "";

    public bool FirstDragInSlotCheck { get; set; }

    public Picture GetItemImage => ItemImage[_shown];

    internal static E1061_BagInItem Add(Node stage, PackedThing thing, Vector2 at, int order)
    {
        var look = stage.Picture(thing.Looks[0], at, E1061_BagReady.ThingHeight, order);
        look.Node.Area(new(E1061_BagReady.ThingHeight + 10));
        return look.Node.Add<E1061_BagInItem>(item => (item._look, item.ItemImage, item.Name, item.Line) = (look, thing.Looks, thing.Name, thing.Line));
    }

    /// <summary>It hops over the rim.</summary>
    protected override Tween Enter(DropPlace place, Vector3 spot) => Node.JumpTo(place.Node.ToWorld(spot), HopHeight, HopSeconds);

    /// <summary>Another one lies where this one lay.</summary>
    public async Task RandomItemImageSet()
    {
        _look.Enabled = false;
        await GoHome(HomeSeconds);
        _shown = (_shown + Game.Random.Range(1, ItemImage.Count)) % ItemImage.Count;
        _look.Sprite = new Sprite(GetItemImage) { PixelsPerUnit = GetItemImage.Size.Y / E1061_BagReady.ThingHeight };
        (_look.Enabled, Node.LocalScale) = (true, Vector3.One);
        Node.PopUp(PopSeconds);
    }
}
