namespace Tovana.Contents.Math.MO420;

/// <summary>A group that is carried to the seats as a whole.</summary>
public sealed class MO420Peoples : Component
{
    private const float BelowSeats = 170;

    public MO420People[] people = [];

    /// <summary>Shows how many they are.</summary>
    public Node count = null!;

    /// <summary>Whether it fills the row together with another group.</summary>
    public bool correct;

    /// <summary>Whether it takes the free seats from the right.</summary>
    public bool fromRight;

    public LoosePiece Piece => Node.Get<LoosePiece>()!;

    /// <summary>Each takes a seat, and their number comes to lie below them.</summary>
    public void Sit(IReadOnlyList<Node> seats)
    {
        foreach (var (person, seat) in people.Zip(seats))
            person.Sit(seat);
        count.MoveTo(new Vector2(seats.Average(static seat => seat.Position.X), seats[0].Position.Y - BelowSeats), 0.4f).Ease(Ease.OutQuad);
    }

    /// <summary>Shows that it is meant.</summary>
    public void Remind()
    {
        foreach (var thing in people.Select(static person => person.Node).Append(count))
            thing.Pulse(1.2f);
    }
}
