namespace Tovana.Contents.Logic.LC607;

/// <summary>What a row sounds like. The numbers stand in the keys of the sounds.</summary>
public enum LC607_VehicleType
{
    Car = 0,
    Ship = 2,
    Airplane = 4,
    HeliCopter = 6,
    Train = 8,
}
