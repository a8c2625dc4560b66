namespace Tovana.Contents.Logic.LS609;

/// <summary>The forms of wooden blocks.</summary>
public enum BlockForm
{
    Cube,
    Peak,
    Wheel,
    Pillar,
    Brick,
    Roof,
    Arch,
    Beam,
}
