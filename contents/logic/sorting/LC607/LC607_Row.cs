namespace Tovana.Contents.Logic.LC607;

/// <summary>Vehicles that have something in common, and a place for them.</summary>
/// <param name="Ground">How high they stand, swim or fly.</param>
/// <param name="CardsAt">How high the pictures are from which the child chooses.</param>
/// <param name="Missing">Who comes last.</param>
/// <param name="Wrong">Who doesn't belong to them.</param>
public sealed record LC607_Row(Backdrop Where, LC607_VehicleType Type, float Ground, float CardsAt, LC607_Vehicle[] Vehicles, LC607_Vehicle Missing, LC607_Vehicle Wrong);
