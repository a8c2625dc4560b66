namespace Tovana.Contents.Math.Launches;

/// <summary>Up to ten ships in two rows of five, and the card with their number.</summary>
public sealed class ShipLine : Component
{
    public Ship[] ships = [];
    public PlaceCard card = null!;

    public IEnumerable<Ship> Here => ships.Where(static ship => ship.Node.IsSwitchedOn);

    public bool IsFly => Here.Any(static ship => ship.IsFlying);

    public Ship? Next => ships.FirstOrDefault(static ship => !ship.Node.IsSwitchedOn);

    /// <summary>All come together, those in the middle first.</summary>
    public void FlyAll()
    {
        foreach (var (i, ship) in ships.Index())
            ship.Fly(System.Math.Abs((i % 5) - 2) * 0.2f, Ease.Linear).Forget();
    }

    public void Solve() => card.Show(card.Number, isSolved: true);

    protected override void OnCreate()
    {
        foreach (var ship in ships)
            ship.Node.IsSwitchedOn = false;
    }
}
