using Tovana.Contents.Logic.LC607;
using static Tovana.Contents.Logic.LC607.LC607_Vehicle;

namespace Tovana.Contents.Logic.LC403;

/// <summary>Five rows of vehicles of one kind each.</summary>
public sealed class LC403Scene : LC607Scene
{
    protected override LC607_Row[] Rows =>
    [
        new(Backdrops.Road, LC607_VehicleType.Car, -330, 180, [Get("car", "red"), Get("taxi"), Get("car", "blue")], Get("car", "green"), Get("ship", "purple")),
        new(Backdrops.Sea, LC607_VehicleType.Ship, -300, 180, [Get("ship"), Get("sailboat"), Get("speedboat")], Get("ship", "green"), Get("bicycle")),
        new(Backdrops.Sky, LC607_VehicleType.Airplane, 20, -330, [Get("airplane"), Get("airplane", "red"), Get("airplane", "yellow")], Get("airplane", "green"), Get("truck", "orange")),
        new(Backdrops.RailwayStation, LC607_VehicleType.Train, -240, 180, [Get("blue train"), Get("tram car"), Get("green train")], Get("train"), Get("rocket")),
        new(Backdrops.Mountainside, LC607_VehicleType.HeliCopter, -20, -370, [Painted("helicopter", Colors.Red), Painted("helicopter", Colors.Blue), Painted("helicopter", Colors.Yellow)], Painted("helicopter", Colors.Green), Get("tractor")),
    ];
}
