/*
 * Names the dance moves; each needs its entry in DancePictures, whose lookup throws without one.
 */
namespace Tovana.Contents.Coding.C1161;

/// <summary>The moves.</summary>
public enum C1161_CommandType
{
    Swing,
    Hop,
    Dash,
}
