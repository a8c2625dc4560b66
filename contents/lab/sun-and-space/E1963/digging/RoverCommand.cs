namespace Tovana.Contents.Exp.E1963;

/// <summary>What a rover can do besides driving.</summary>
internal enum RoverCommand
{
    /// <summary>Digs for moon dust.</summary>
    Dig,

    /// <summary>Prints a stone, which falls into the wall below.</summary>
    Print,
}
