namespace Tovana.Contents.Social.SE613;

/// <summary>A ticket for the cup of its colour.</summary>
public sealed class SE613_Ticket : LoosePiece
{
    public Color Color { get; private set; }

    public static SE613_Ticket Add(Node parent, Color color, Vector2 at, int order)
    {
        var look = Cups.Ticket(color);
        var node = parent.Picture(look, at, order: order).Node;
        node.Area(new(Cups.TicketWidth, Cups.TicketHeight));
        return node.Add<SE613_Ticket>(ticket => ticket.Color = color);
    }
}
