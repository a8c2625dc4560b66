namespace Tovana.Contents.Math.Seasons;

/// <summary>
/// A body to which the child gives a part of each kind, in whatever look it likes; a new one takes the place of the old one. With all of them
/// the figure is complete, and dances at each tap.
/// </summary>
public class BuiltFigure : PlavoPlacementObject
{
    private const float Reach = 60, PlaceReach = 120, DanceSeconds = 1;

    private static readonly string[] s_partMatchSounds =
    [
        Building_SoundKey.mm409_04_scarecrowC, Building_SoundKey.mm409_04_scarecrowE, Building_SoundKey.mm409_04_scarecrowG, Building_SoundKey.mm409_04_scarecrowC0,
    ];

    private readonly Dictionary<int, (Vector2 At, SpriteRenderer Shown)> _places = [];
    private readonly Dictionary<int, PartLook> _parts = [];
    private int _note;
    private double _dancesUntil;

    /// <summary>The number by which the lecture keeps it.</summary>
    public int objectType;

    /// <summary>What is heard when it dances.</summary>
    public string danceKey = "";

    /// <summary>Whether it has been celebrated that all parts are there.</summary>
    public bool AllMatchTrigger { get; set; }

    /// <summary>The types of all that it wears.</summary>
    public int[] Parts => [.. _parts.Values.Select(static part => part.Type)];

    public Vector3 Middle => Node.ExGetSeenMiddle();

    public sealed override int GetObjectType() => objectType;

    /// <summary>Says where parts of a kind belong, seen from its feet.</summary>
    /// <param name="order">What is higher is drawn before the rest; the body has 0.</param>
    public void AddPlace(int kind, Vector2 at, int order) =>
        _places[kind] = (at, new Node($"place {kind}", Node).Add<SpriteRenderer>(own => (own.SortingLayer, own.SortingOrder) = (SortingLayers.Object, order)));

    /// <summary>Whether parts of this kind are missing yet.</summary>
    public bool Lacks(int kind) => !_parts.ContainsKey(kind);

    public bool HasAllParts() => _parts.Count == _places.Count;

    /// <summary>Where the child brings parts of a kind.</summary>
    public Vector3 PlaceOf(int kind) => Node.ToWorld(new Vector3(_places[kind].At, 0));

    /// <summary>Whether a part that is let go here is meant for it. A hat often still hangs above the head.</summary>
    public bool IsMeantBy(PartLook look, Vector3 place) =>
        Enabled && (Node.ExGetSeenArea()?.Grow(Reach).Contains(new(place.X, place.Y)) == true || Vector3.Distance(PlaceOf(look.Kind), place) < PlaceReach);

    /// <summary>Takes all parts away.</summary>
    public virtual void Undress()
    {
        _parts.Clear();
        foreach (var (_, shown) in _places.Values)
            shown.Sprite = null;
    }

    /// <summary>Shows a part, without a sound.</summary>
    public virtual void SetPartData(PartLook look)
    {
        var (at, shown) = _places[look.Kind];
        (_parts[look.Kind], shown.Sprite, shown.Node.LocalPosition) = (look, new Sprite(look.Picture), new(at + look.At, 0));
    }

    /// <summary>Gets a part from the child. Each one sounds a little higher, up to the fourth.</summary>
    public virtual void SetPart(PartLook look)
    {
        SetPartData(look);
        SoundLoader.PlaySfxFromKey(s_partMatchSounds[_note++ % s_partMatchSounds.Length]);
        _places[look.Kind].Shown.Node.Pulse(1.3f);
    }

    public void Dance()
    {
        if (Game.Clock.Time < _dancesUntil)
            return;
        _dancesUntil = Game.Clock.Time + DanceSeconds;
        SoundLoader.PlaySfxFromKey(danceKey);
        Node.Get<PabboAnimateJumping>()!.ON();
        Node.Get<PabboAnimateSwing>()!.ON();
    }

    /// <summary>What it does at a tap while parts are missing.</summary>
    protected virtual void Wobble()
    {
        SoundLoader.PlaySfxFromKey(Building_SoundKey.mm404_05_wobble);
        Node.Pulse(1.08f);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Node.Add<PabboAnimateJumping>(static own => own.fSpeed = 2.4f);
        Node.Add<PabboAnimateSwing>(static own => (own.fAngle, own.fSpeed) = (7, 2));
        Tapped += _ =>
        {
            Interact.Above(Node)?.ClickInteraction();
            if (AllMatchTrigger)
                Dance();
            else
                Wobble();
        };
    }
}
