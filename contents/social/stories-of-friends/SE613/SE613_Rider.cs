namespace Tovana.Contents.Social.SE613;

/// <summary>A friend who would like to ride, and likes some of the cups.</summary>
public sealed class SE613_Rider : Component
{
    private const float Size = 0.74f, BubbleHeight = 170, TicketSize = 74;

    public SkeletonRenderer Figure { get; private set; } = null!;
    public DropPlace Hand { get; private set; } = null!;

    /// <summary>What it would like.</summary>
    public Node Bubble { get; private set; } = null!;

    /// <summary>The cups in the bubble, in the order in which it names them.</summary>
    public Node[] Wishes { get; private set; } = [];

    /// <summary>The colours of the cups that it likes.</summary>
    public IReadOnlyList<Color> Likes { get; private set; } = [];

    /// <summary>The keys of what it says: what it likes, who needs each of these cups more, and what it doesn't like.</summary>
    public (string Wish, string[] YouFirst, string No) Lines { get; private set; }

    /// <summary>The ticket that it has, or null.</summary>
    public SE613_Ticket? Ticket => Hand.Pieces.OfType<SE613_Ticket>().FirstOrDefault();

    public static SE613_Rider Add(Node parent, SkeletonData who, IReadOnlyList<Color> likes, (string Wish, string[] YouFirst, string No) lines, Vector2 feet, int order)
    {
        var node = new Node(who.Name, parent) { LocalPosition = new(feet, 0) };
        var height = who.Bounds.Height * Size;
        node.Area(new(260, height + 60), new(0, height / 2));
        return node.Add<SE613_Rider>(rider =>
        {
            (rider.Likes, rider.Lines) = (likes, lines);
            rider.Figure = node.Figure(who, default, Size, order);
            var bubble = node.Picture(Cups.Bubble(likes.Count), new(0, height + (BubbleHeight * 0.66f)), BubbleHeight, order + 1);
            (rider.Bubble, rider.Wishes) = (bubble.Node, Cups.AddTo(bubble, likes, BubbleHeight));
            rider.Bubble.IsSwitchedOn = false;
            rider.Hand = node.Add<DropPlace>(hand => hand.Spot = _ => new(0, height * 0.4f));
            rider.Hand.BelongsTo(rider.Figure.Node);
        });
    }

    /// <summary>The key of why it gives this ticket back.</summary>
    public string WhyNot(SE613_Ticket ticket) => Likes.Zip(Lines.YouFirst).Where(like => like.First == ticket.Color).Select(static like => like.Second).FirstOrDefault(Lines.No);

    /// <summary>Is about to say what it would like.</summary>
    public void Wish()
    {
        SoundLoader.PlaySfxFromKey(SE613_SoundKey.wish);
        Bubble.PopUp();
        Figure.State.PlayOnce("greeting");
    }

    /// <summary>Keeps the ticket that it was given, and is happy with it from now on.</summary>
    public void Keep()
    {
        Ticket!.Node.IsSwitchedOn = false;
        Figure.Hold(Cups.Ticket(Ticket.Color), TicketSize);
        Figure.Feel(Mood.Glad);
        Figure.State.Set(0, "clear", loop: true);
    }
}
