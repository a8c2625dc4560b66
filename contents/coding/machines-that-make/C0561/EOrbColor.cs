/*
 * Names the colours of crystals, which Crystals turns into paint and places.
 */
namespace Tovana.Contents.Coding.C0561;

public enum EOrbColor
{
    None,
    Blue,
    Red,
    Green,
    Violet,
}
