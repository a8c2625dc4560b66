namespace Tovana.Contents.Social.Faces;

/// <summary>Eyes or a mouth on a card. Over the face that lacks them they are tried on at once, so that one sees how the whole face changes.</summary>
public sealed class FaceCard : LoosePiece
{
    private const float Width = 250, Height = 138, Border = 14;

    private OpenFace _face = null!;
    private SpriteRenderer _look = null!;

    public FacePart Part { get; private set; }

    public Mood Mood { get; private set; }

    /// <summary>Whether the face wears it, and not the hand.</summary>
    public bool IsTriedOn
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            _look.Color = Color.White.WithAlpha(value ? 0 : 1);
            _face.Set(Part, value ? Mood : null);
            if (value)
                SoundLoader.PlaySfxFromKey(Faces_SoundKey.tried);
        }
    }

    public static FaceCard Add(Node parent, OpenFace face, FacePart part, Mood mood, Vector2 at, int order)
    {
        var picture = Card(face.Friend.Data!.ToPicture(part, mood, Width));
        var look = parent.Picture(picture, at, order: order);
        look.Node.Area(picture.Size);
        var card = look.Node.Add<FaceCard>(card => (card._face, card._look, card.Part, card.Mood, card.StaysWhenWrong) = (face, look, part, mood, true));
        card.KeepHome();
        // Also what was let go beside the face, and has arrived there nevertheless.
        card.Dropped += drop => card.IsTriedOn = drop.Place == face.Place;
        return card;
    }

    /// <summary>Flies to the face by itself, and is tried on there.</summary>
    public async Task Fly(float seconds, CancellationToken token)
    {
        await Node.MoveTo(_face.Place.Node.ToWorld(new Vector3(_face.SpotOf(Part), 0)), seconds).Finished(token);
        IsTriedOn = true;
    }

    /// <summary>Leaves the face, and lies where it lay before.</summary>
    public Task Return()
    {
        IsTriedOn = false;
        return GoHome();
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        base.OnDragContents(pointer);
        IsTriedOn = _face.Covers(pointer.WorldPosition) || _face.Covers(Node.Position);
    }

    private static Picture Card(Picture part) => Picture.Draw($"card with {part.Name}", Width + (2 * (Border + Things.ShadowMargin)), Height + (2 * (Border + Things.ShadowMargin)), p =>
    {
        var card = Craft.Box(0, 0, Width + (2 * Border), Height + (2 * Border), 34);
        p.Lift(card);
        p.Solid(card, Color.White, 6);
        p.Draw(part, Rect.Around(Vector2.Zero, part.Size));
    });
}
