namespace Tovana.Contents.Logic.LR404;

/// <summary>Somebody in the band. Its node is the middle of its place.</summary>
public sealed class LR404_Animal : Component
{
    private const float Belly = 100;

    private SkeletonRenderer _figure = null!;
    private Musician _musician;

    internal static Node Add(Node parent, Musician musician, Vector2 at, Vector2 room, int order)
    {
        var node = parent.FigureInRoom(Guests.Get(musician.Animal), at, room, order);
        node.Add<LR404_Animal>(animal =>
        {
            (animal._figure, animal._musician) = (node.Find<SkeletonRenderer>()!, musician);
            var instrument = Pictures.Get(musician.Instrument);
            if (musician.IsBlown)
                animal._figure.Hold(instrument, musician.Height);
            else
                animal._figure.Put(Fit.Before, instrument, musician.Height, new(musician.Aside, Belly));
        });
        return node;
    }

    public void LookAt(Node? place) => _figure.LookAt(place);

    /// <summary>One note.</summary>
    public void Play()
    {
        SoundLoader.PlaySfxFromKey(_musician.Sound);
        _figure.State.PlayOnce(_musician.Playing);
        Node.Pulse(1.12f);
    }

    /// <summary>It floats for as long as the child carries it.</summary>
    public void FloatsIn(RowPiece hand)
    {
        hand.OnBeginDragEvent += (_, _) => Act("float", loop: true);
        hand.OnEndDragEvent += (_, _) => Act("idle", loop: true);
    }

    public void Act(string animation, bool loop = false)
    {
        if (loop)
            _figure.State.Set(0, animation, loop: true);
        else
            _figure.State.PlayOnce(animation);
    }
}
