namespace Tovana.Contents.Social.SE414;

/// <summary>Somebody at the table, with a plate, and a bubble that shows what it would like.</summary>
public sealed class SE414_Guest : Component
{
    private const float PlateWidth = 250, Size = 0.78f, HeadAt = 228, HighestFeet = -90, BubbleHeight = 150, FadeSeconds = 0.3f, Below = 420, MoveSeconds = 1, PieceSize = 0.55f, PlateEdge = 50;

    private Vector3 _seat;

    private string _thanks = "";

    public SkeletonRenderer Figure { get; private set; } = null!;

    /// <summary>One piece lies here; who has one already says so.</summary>
    public DropPlace Plate { get; private set; } = null!;

    public Node Bubble { get; private set; } = null!;

    public bool HasFood => Plate.Pieces.Count > 0;

    /// <param name="plate">On the table, which hides the guest's feet.</param>
    /// <param name="order">Of the figure, behind the table.</param>
    public static SE414_Guest Add(Node parent, SkeletonData who, string thanks, Picture wish, Vector2 plate, int order, int plateOrder)
    {
        var node = new Node(who.Name, parent) { LocalPosition = new(plate.X, 0, 0) };
        var dish = Things.Plate(PlateWidth);
        var place = node.Picture(dish, new(0, plate.Y), order: plateOrder).Node;
        place.Area(new(300, 420), new(0, 110));
        // Who is small stands on a stool.
        var feet = MathF.Min(HighestFeet, HeadAt - (who.Bounds.Height * Size));
        return node.Add<SE414_Guest>(guest =>
        {
            guest._thanks = thanks;
            guest.Figure = node.Figure(who, new(0, feet - Below), Size, order);
            guest._seat = new(0, feet, 0);
            guest.Bubble = node.Picture(wish.On(Things.SpeechBubble(260, 200, 0), new(180, 150)), new(0, feet + (who.Bounds.Height * Size) + (BubbleHeight * 0.65f)), BubbleHeight, order + 1).Node;
            guest.Bubble.IsSwitchedOn = false;
            guest.Plate = place.Add<DropPlace>(place => (place.Room, place.Takes, place.Spot, place.SizeOf) = (1, _ => !guest.HasFood, static _ => new(0, 34), static _ => PieceSize));
            guest.Plate.BelongsTo(guest.Figure.Node);
        });
    }

    /// <summary>Whether a place is at the plate, or at whoever sits there.</summary>
    public bool IsAt(Vector3 place) => MathF.Abs(place.X - Plate.Node.Position.X) < PlateWidth * 0.4f && place.Y > Plate.Node.Position.Y - PlateEdge;

    /// <summary>Comes up from behind the table, with a smile.</summary>
    public void Come()
    {
        Figure.Feel(Mood.Glad);
        Figure.Node.MoveLocalTo(_seat, MoveSeconds).Ease(Ease.OutBack);
    }

    /// <summary>Slips down behind the table.</summary>
    public void Leave() => Figure.Node.MoveLocalTo(_seat - new Vector3(0, Below, 0), MoveSeconds).Ease(Ease.InQuad);

    /// <summary>Shows what it would like.</summary>
    public void Wish()
    {
        Figure.Feel(Mood.Calm);
        Bubble.PopUp();
    }

    /// <summary>Has got its piece.</summary>
    public float Thank()
    {
        Bubble.ExFadeActive(false, FadeSeconds);
        Figure.Feel(Mood.Glad);
        Figure.State.PlayOnce("clear");
        return SoundLoader.PlayFromKey(_thanks);
    }
}
