namespace Tovana.Contents.Exp.E1263;

/// <summary>Gives out blocks of one shape, without end: as soon as one lies in the song, the next is there.</summary>
public sealed class E1263CodingButton : Component
{
    private E1263CodingType _type;
    private int _order;

    /// <summary>The block that lies here, or that the child has just taken from here.</summary>
    public E1263CodingItem Offered { get; private set; } = null!;

    public static E1263CodingButton Add(Node tray, E1263CodingType type, Vector2 at, int order) =>
        new Node($"{type}", tray) { LocalPosition = new(at, 0) }.Add<E1263CodingButton>(button => (button._type, button._order) = (type, order));

    protected override void OnCreate() => Offer();

    private void Offer()
    {
        var item = Offered = E1263CodingItem.Add(Node, _type, _order);
        item.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1263_SoundKey.SelectTouch);
        item.Sounds(E1263_SoundKey.Join, E1263_SoundKey.Paper);
        item.Settled += () =>
        {
            if (Offered != item)
                return;
            Offer();
            Offered.Node.PopUp();
        };
        // One that comes back from the song finds its place taken.
        item.CameHome += () =>
        {
            if (Offered != item)
                item.Node.Destroy();
        };
    }
}
