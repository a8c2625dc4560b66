using Tovana.Contents.Math.MO664;

namespace Tovana.Contents.Math.MO677;

/// <summary>Snowballs are used for three things made of snow, and the others come home on a sledge.</summary>
public sealed class MO677Scene : MO664Scene
{
    protected override TakingPlan Plan => field ??= new(
        new(Snow.Ball, Colors.Orange, Snow.Hollow, Snow.Sledge, Cell: 93, Fill: 0.94f),
        [18, 6], [14, 4, 3], [15, 8],
        [
            new(Backdrops.SnowField, Cast.Dozo, "snowman without snow"),
            new(Backdrops.Park.In(Season.Winter), Guests.InWinter("girl"), "rabbit face"),
            new(Backdrops.SnowField.At(Daytime.Night), Animals.Get("penguin"), "castle"),
        ]);
}
