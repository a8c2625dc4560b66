namespace Tovana.Contents.Exp.E0363;

/// <summary>Fruit, sweets and pretty things to stick on.</summary>
public sealed class E0363_4_ToppingMiddle : E0363_4_Topping
{
    public DecorTray tray = null!;
    public Cupcake cupcake = null!;

    public override bool IsUsed => tray.OnThing.Any();

    /// <summary>From the middle of the shelf.</summary>
    public override IEnumerable<Move> FirstMoves() => tray.Offered.Skip(tray.spots.Count / 2).Take(1).Select(piece => new Move.Drag(piece.Node, () => cupcake.Top));
}
