namespace Tovana.Contents.Exp.E1563;

/// <summary>What belongs into the circuit of the sunshade: power, two sensors, and what they let it do.</summary>
public enum E1563CodingType
{
    Battery,
    Hot,
    Wind,
    Open,
    Close,
}
