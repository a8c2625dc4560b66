namespace Tovana.Contents.Math.Clocks;

/// <summary>The parts of which a child makes its clock. Those with numbers come last, so that their places can be reckoned.</summary>
public enum ClockPart
{
    Frame,
    MinuteHand,
    HourHand,
    Strap,
    Face,
    One,
    Two,
    Three,
    Four,
    Five,
    Six,
    Seven,
    Eight,
    Nine,
    Ten,
    Eleven,
    Twelve,
}
