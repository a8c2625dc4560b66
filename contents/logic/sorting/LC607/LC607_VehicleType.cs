namespace Tovana.Contents.Logic.LC607;

/// <summary>What a row sounds like.</summary>
public enum LC607_VehicleType
{
    Car,
    Ship,
    Airplane,
    HeliCopter,
    Train,
}
