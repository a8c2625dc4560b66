namespace Tovana.Stock;

/// <summary>What a head wears on its sides and top.</summary>
public enum Ears
{
    None,
    Round,
    Pointed,
    Long,
    Floppy,
    Tuft,
    Spikes,
    Antenna,
    Horns,
}
