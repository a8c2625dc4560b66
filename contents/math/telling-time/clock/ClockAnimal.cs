namespace Tovana.Contents.Math.Clocks;

/// <summary>Who a part of a clock looks like.</summary>
public enum ClockAnimal
{
    Cat,
    Bear,
    Lion,
    Frog,
    Owl,
}
