using Tovana.Contents.Math.MO661;

namespace Tovana.Contents.Math.MO674;

/// <summary>Bricks come on pallets, and a tower is built of them.</summary>
public sealed class MO674Scene : MO661Scene
{
    protected override bool HasWeight => true;

    protected override AddingPlan Plan => field ??= new(
        new(Bricks.Brick, Colors.Blue, Bricks.Pallet, Bricks.Tower, Fill: 1), Bricks.Sheet,
        [13, 6], [7, 3, 4], [9, 6],
        [
            new(Backdrops.ConstructionSite, Cast.Vuda, new(-660, -500), new(-660, -500)),
            new(Backdrops.Castle, Guests.Get("princess"), new(-660, -500), new(640, -500)),
            new(Backdrops.SnowField, Cast.Zerodavi, new(-660, -500), new(660, -500)),
        ]);
}
