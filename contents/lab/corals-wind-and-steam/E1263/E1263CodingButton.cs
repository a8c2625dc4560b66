using Tovana.Common.Utils.Lecture;

namespace Tovana.Contents.Exp.E1263;

/// <summary>Gives out blocks of one shape, without end: as soon as one lies in the song, the next is there.</summary>
public sealed class E1263CodingButton : Component
{
    private const float ComeSeconds = 1;

    private E1263CodingType _type;
    private int _order;
    private ParticleSystem _puff = null!;

    /// <summary>The block that lies here, or that the child has just taken from here.</summary>
    public E1263CodingItem Offered { get; private set; } = null!;

    public static E1263CodingButton Add(Node tray, E1263CodingType type, Vector2 at, int order) =>
        new Node($"{type}", tray) { LocalPosition = new(at, 0) }.Add<E1263CodingButton>(button => (button._type, button._order) = (type, order));

    protected override void OnCreate()
    {
        _puff = Node.Effect(Particles.Puff, order: _order + 10);
        Offer();
    }

    private void Offer()
    {
        var item = Offered = E1263CodingItem.Add(Node, _type, _order);
        item.OnBeginDragEvent += static (_, _) => SoundLoader.PlaySfxFromKey(E1263_SoundKey.SelectTouch);
        item.Sounds(E1263_SoundKey.Join, E1263_SoundKey.Paper);
        item.SpeaksWhenTapped(AskToPull);
        item.Slipped += _ => Vanish(item);
        item.Dropped += drop =>
        {
            if (!drop.IsRight)
                Vanish(item);
        };
        item.Settled += () =>
        {
            if (Offered != item)
                return;
            Offer();
            Offered.Node.Appear(0.7f, duration: ComeSeconds);
        };
        // One that comes back from the song finds its place taken.
        item.CameHome += () =>
        {
            if (Offered != item)
                item.Node.Destroy();
        };
    }

    /// <summary>Whoever only touches a block waits for its sound.</summary>
    private void AskToPull()
    {
        if (!SoundManager.Instance.IsPlayingNar)
            Node.FindAbove<StageBase>()?.AskAgain();
    }

    /// <summary>What finds no box is gone in a puff, though it still goes home unseen. The button has a block again at once.</summary>
    private void Vanish(E1263CodingItem item)
    {
        _puff.PlayOnce(item.Node.Position);
        item.Node.ExSetAlpha(0);
        item.Node.Get<Collider>()!.Enabled = false;
        if (Offered != item)
            return;
        Offer();
        Offered.Node.Appear(0.7f, duration: ComeSeconds);
    }
}
